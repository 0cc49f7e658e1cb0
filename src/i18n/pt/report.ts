import type {Texts} from '../texts'

export const report: Texts['report'] = {
  title: 'Denunciar elemento',
  reportButton: 'Denunciar',
  captionTitle: 'Denunciar legenda',
  captionPlaceholder: 'O que está errado nesta legenda?',
  reasons: {
    caption: {
      title: 'Legenda imprecisa',
      description: 'Crédito errado, tags incorretas',
    },
    offensive: {
      title: 'Ofensivo',
      description: 'Assédio, insultos, bullying',
    },
    spam: {
      title: 'Spam',
      description: 'Conteúdo de baixa qualidade ou spam',
    },
    violence: {
      title: 'Violência',
      description: 'Conteúdo de ódio, chocante ou ameaçador',
    },
    nudity: {
      title: 'Nudez',
      description: 'Conteúdo explícito',
    },
  },
  confirm: {
    caption: {
      title: 'Denunciar legenda?',
      description: 'Vamos analisar a legenda e agir se for preciso',
    },
    offensive: {
      title: 'Denunciar como ofensivo?',
      description: 'O conteúdo impróprio será removido',
    },
    spam: {
      title: 'Denunciar como spam?',
      description: 'Ajude a manter a qualidade do conteúdo',
    },
    violence: {
      title: 'Denunciar como violência?',
      description: 'O conteúdo violento será removido',
    },
    nudity: {
      title: 'Denunciar como impróprio?',
      descriptionPrefix: 'Conteúdo sugestivo e explícito é permitido no Tavik. Para ocultar,',
      descriptionLink: 'ajuste suas Configurações',
    },
    default: {
      title: 'Denunciar conteúdo?',
      description: 'Vamos analisar este conteúdo',
    },
  },
  success: {
    title: 'Denúncia recebida',
    description: 'Agradecemos o aviso.',
  },
}
