import {useWindowDimensions} from 'react-native'

export const useNoteTextScale = () => useWindowDimensions().fontScale
