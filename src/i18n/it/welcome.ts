import type {Texts} from '../texts'

export const welcome: Texts['welcome'] = {
  title: 'Ti diamo il benvenuto, {{name}}',
  subtitle: 'Scopriamo cosa ti piace',
  guestName: 'Amico',
}
