import type {Texts} from '../texts'

export const element: Texts['element'] = {
  authorProfile: 'Perfil do autor',
  mediaPages: 'Páginas de mídia',
  mediaPagePosition: 'Página {{page}} de {{count}}',
  shareVia: 'Compartilhar via',
  saveToCameraRoll: 'Salvar no rolo da câmera',
  authorBadge: 'Autor',
  savedBy: 'Salvo por',
  video: 'Vídeo',
  videoSound: 'Som do vídeo',
  videoNoAudio: 'Este vídeo não tem áudio',
  viewExplicitContent: 'Ver conteúdo explícito',
  saved: 'Salvo',
  saveAction: 'Salvar',
}
