import type {Texts} from '../texts'

export const report: Texts['report'] = {
  title: 'Denunciar elemento',
  reportButton: 'Denunciar',
  captionTitle: 'Denunciar descripción',
  captionPlaceholder: '¿Qué es incorrecto en esta descripción?',
  reasons: {
    caption: {
      title: 'Descripción inexacta',
      description: 'Autoría errónea, etiquetas incorrectas',
    },
    offensive: {
      title: 'Ofensivo',
      description: 'Acoso, insultos, intimidación',
    },
    spam: {
      title: 'Spam',
      description: 'Contenido de baja calidad o spam',
    },
    violence: {
      title: 'Violencia',
      description: 'Contenido de odio, sangriento o amenazante',
    },
    nudity: {
      title: 'Desnudez',
      description: 'Contenido explícito',
    },
  },
  confirm: {
    caption: {
      title: '¿Denunciar descripción?',
      description: 'Revisaremos la descripción y actuaremos si hace falta',
    },
    offensive: {
      title: '¿Denunciar como ofensivo?',
      description: 'El contenido inapropiado se retirará',
    },
    spam: {
      title: '¿Denunciar como spam?',
      description: 'Ayúdanos a mantener un contenido de calidad',
    },
    violence: {
      title: '¿Denunciar como violencia?',
      description: 'El contenido violento se retirará',
    },
    nudity: {
      title: '¿Denunciar como inapropiado?',
      descriptionPrefix: 'En Tavik se permite el contenido sugerente y explícito. Para ocultarlo,',
      descriptionLink: 'cambia tus Ajustes',
    },
    default: {
      title: '¿Denunciar contenido?',
      description: 'Revisaremos este contenido',
    },
  },
  success: {
    title: 'Denuncia recibida',
    description: 'Gracias por avisarnos.',
  },
}
