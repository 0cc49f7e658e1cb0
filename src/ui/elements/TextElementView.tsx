import {Text, View} from 'react-native'
import type {ElementText} from '@/data/repositories/records/elements'
import {createStyles} from '@/platform/theme'

type TextElementViewProps = {text: ElementText; large?: boolean}

/** Any text that is neither a note nor a link card, such as the address of a post. */
export function TextElementView({text: {kind, body}, large = false}: TextElementViewProps) {
  const styles = useStyles()
  const bodyStyle = large ? styles.largeBody : styles.body

  return (
    <View style={large ? styles.page : styles.tile}>
      {kind === 'url' && (
        <Text style={large ? styles.largeHeading : styles.heading} numberOfLines={2}>
          {siteOf(body)}
        </Text>
      )}
      <Text style={bodyStyle} numberOfLines={maxLines(kind, large)}>
        {body}
      </Text>
    </View>
  )
}

function siteOf(address: string) {
  return address
    .replace(/^https?:\/\//i, '')
    .replace(/^www\./i, '')
    .replace(/\/.*$/s, '')
}

function maxLines(kind: ElementText['kind'], large: boolean) {
  if (kind === 'url') return large ? 4 : 2
  return large ? undefined : 8
}

const useStyles = createStyles(({typography, colors}) => ({
  tile: {flex: 1, justifyContent: 'center', gap: 4, padding: 16, backgroundColor: colors.elevated},
  heading: {...typography.textElementFeedHeading, color: colors.primary},
  body: {...typography.textElementFeedBody, color: colors.tertiary},
  page: {alignItems: 'center', gap: 4, paddingHorizontal: 24},
  largeHeading: {...typography.headingMedium, textAlign: 'center', color: colors.primary},
  largeBody: {...typography.textElementBody, textAlign: 'center', color: colors.primary},
}))
