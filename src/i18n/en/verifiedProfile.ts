export const verifiedProfile = {
  bioSeeMoreSuffix: '.... See more',
}
