import type {Texts} from '../texts'

export const element: Texts['element'] = {
  authorProfile: 'Perfil del autor',
  mediaPages: 'Páginas de contenido',
  mediaPagePosition: 'Página {{page}} de {{count}}',
  shareVia: 'Compartir por',
  saveToCameraRoll: 'Guardar en la galería',
  authorBadge: 'Autor',
  savedBy: 'Guardado por',
  video: 'Vídeo',
  videoSound: 'Sonido del vídeo',
  videoNoAudio: 'Este vídeo no tiene sonido',
  viewExplicitContent: 'Ver contenido explícito',
  saved: 'Guardado',
  saveAction: 'Guardar',
}
