const CLUSTER_NAMES = {
  Art: ['Painting', 'Sculpture', 'Illustration', 'Collage', 'Ceramics'],
  Design: ['Graphic design', 'Typography', 'Branding', 'Posters', 'Packaging', 'UI design'],
  Photography: ['Film photography', 'Portraits', 'Street', 'Landscape', 'Still life'],
  Fashion: ['Streetwear', 'Menswear', 'Womenswear', 'Accessories', 'Vintage'],
  Architecture: ['Interiors', 'Brutalism', 'Furniture', 'Lighting', 'Landscape design'],
  Culture: ['Film', 'Music', 'Books', 'Food', 'Travel'],
}

export const ONBOARDING_TOPICS = Object.entries(CLUSTER_NAMES).map(([name, clusterNames]) => {
  const id = name.toLowerCase()
  return {id, name, clusters: clusterNames.map((cluster, i) => ({id: `${id}-${i}`, name: cluster}))}
})
