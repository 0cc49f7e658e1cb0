export function communityIdOf(number: number): string {
  return `c0000000-0000-4000-8000-${String(number).padStart(12, '0')}`
}

export const FILM_COMMUNITY = communityIdOf(1)
export const CAMPING_COMMUNITY = communityIdOf(2)
export const OUTFIT_COMMUNITY = communityIdOf(3)
