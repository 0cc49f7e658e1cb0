import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {ComposerArea} from './ComposerArea'

/** Says why there is nothing to write in. */
export function ComposerNotice({text}: {text: string}) {
  const styles = useStyles()
  return (
    <ComposerArea>
      <View style={styles.line}>
        <Text style={styles.text}>{text}</Text>
      </View>
    </ComposerArea>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  line: {minHeight: 40, justifyContent: 'center', paddingHorizontal: spacing.md},
  text: {...typography.regular, textAlign: 'center', color: colors.tertiary},
}))
