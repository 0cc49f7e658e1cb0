import type {Texts} from '../texts'

export const home: Texts['home'] = {
  forYou: 'Para ti',
  following: 'Siguiendo',
  feedEmptyStateTitle: 'Tu feed está tomando forma',
  feedEmptyStateSubtitleForYou: 'Estamos preparando tu feed «Para ti».\nVuelve dentro de un rato',
  feedEmptyStateSubtitleFollowing:
    'Estamos preparando tu feed «Siguiendo».\nVuelve dentro de un rato',
  forYouLoadingTitle: 'Preparando tu feed',
  forYouLoadingSubtitle: 'Comprobando «Para ti».',
  forYouRepairingTitle: 'Actualizando tu feed',
  forYouRepairingSubtitle: 'Poniendo al día «Para ti».',
  forYouErrorTitle: 'No se ha podido cargar «Para ti»',
  forYouErrorSubtitle: 'Inténtalo de nuevo.',
  discover: 'Descubrir',
  channelEmpty: 'Aún no hay nada en este canal',
  channels: {
    outfit: 'Outfits',
    outdoors: 'Aire libre',
    campus: 'Vida universitaria',
    art: 'Arte',
    photography: 'Fotografía',
    film: 'Cine y TV',
  },
  channelPanel: {
    title: 'Canales',
    pinned: 'Fijados',
    edit: 'Editar',
    finishEdit: 'Listo',
    recommended: 'Más canales',
    tapToAdd: 'Toca para añadir',
    minReached: 'No puedes quitar más canales',
    communities: 'Comunidades',
    discoverCommunities: 'Descubrir comunidades',
  },
}
