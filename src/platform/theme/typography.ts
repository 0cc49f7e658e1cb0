import {Platform} from 'react-native'

const family = {
  fontFamily: 'Vanto Oracle',
  // Android would make a fifth more of a line, most of it above the letters. Without that room, it
  // cuts the accents off capitals, unless they may stand out.
  ...Platform.select({android: {includeFontPadding: false, overflow: 'visible'} as const}),
}

const book = {...family, fontWeight: '300'} as const
const regular = {...family, fontWeight: '400'} as const
const medium = {...family, fontWeight: '500'} as const
const bold = {...family, fontWeight: '700'} as const

const largeInput = {...regular, fontSize: 32, lineHeight: 32, letterSpacing: -0.5} as const

function bodySteps<Weight extends object>(weight: Weight) {
  return {
    xxs: {...weight, fontSize: 10},
    xs: {...weight, fontSize: 12, lineHeight: 14},
    sm: {...weight, fontSize: 14},
    md: {...weight, fontSize: 16},
    lg: {...weight, fontSize: 18},
    xl: {...weight, fontSize: 20},
    xxl: {...weight, fontSize: 24},
    xxxl: {...weight, fontSize: 28},
  }
}

function subtitleSteps<Weight extends object>(weight: Weight) {
  return {
    xxs: {...weight, fontSize: 10},
    xs: {...weight, fontSize: 12},
    sm: {...weight, fontSize: 14, lineHeight: 18},
    md: {...weight, fontSize: 16, lineHeight: 20},
    lg: {...weight, fontSize: 18},
    xl: {...weight, fontSize: 20},
    xxl: {...weight, fontSize: 28},
  }
}

export const typography = {
  fonts: {vantoOracle: {book, regular, medium, bold}},

  headingLarge: {...regular, fontSize: 26},
  headingMedium: {...medium, fontSize: 18},
  buttonLarge: {...medium, fontSize: 16},
  buttonMedium: {...medium, fontSize: 14, lineHeight: 18},
  buttonSmall: {...medium, fontSize: 12},
  regularPlus: {...medium, fontSize: 14, lineHeight: 18},
  regularInput: largeInput,
  regular: {...regular, fontSize: 14},
  large: {...regular, fontSize: 16},
  largePlus: {...medium, fontSize: 16, lineHeight: 20},
  caption: {...regular, fontSize: 12, lineHeight: 14},
  captionPlus: {...medium, fontSize: 12},
  largeInputField: {...book, fontSize: 32},
  regularInputField: {...book, fontSize: 16},
  textElementHeading: {...medium, fontSize: 24},
  textElementBody: {...book, fontSize: 16},
  textElementFeedHeading: {...medium, fontSize: 16},
  textElementFeedBody: {...book, fontSize: 14},
  input: {large: largeInput},

  body: bodySteps(regular),
  bodyBook: bodySteps(book),
  heading: {
    xs: {...bold, fontSize: 12},
    sm: {...bold, fontSize: 14},
    md: {...bold, fontSize: 16},
    lg: {...bold, fontSize: 18},
    xl: {...bold, fontSize: 20},
    xxl: {...bold, fontSize: 22, lineHeight: 22},
  },
  subtitle: subtitleSteps(medium),
  subtitleBook: subtitleSteps(book),
} as const
