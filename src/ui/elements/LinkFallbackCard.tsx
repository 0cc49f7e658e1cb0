import {useState} from 'react'
import {Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {getDomainFontSize} from './links'
import {SourceButton} from './SourceButton'

type LinkFallbackCardProps = {
  domain: string
  address: string
  showsSourceButton?: boolean
}

/** A link without a picture: its domain, as large as the card allows. */
export function LinkFallbackCard({
  domain,
  address,
  showsSourceButton = false,
}: LinkFallbackCardProps) {
  const styles = useStyles()
  const [width, setWidth] = useState(0)

  return (
    <View style={styles.card} onLayout={event => setWidth(event.nativeEvent.layout.width)}>
      {width > 0 && (
        <Text
          style={[styles.domain, {fontSize: getDomainFontSize(domain, width)}]}
          numberOfLines={1}
          // Its size follows the card's.
          allowFontScaling={false}
        >
          {domain.toUpperCase()}
        </Text>
      )}
      {showsSourceButton && (
        <View style={styles.source}>
          <SourceButton domain={domain} address={address} />
        </View>
      )}
    </View>
  )
}

const useStyles = createStyles(theme => ({
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    backgroundColor: theme.colors.lightElevation,
  },
  domain: {
    ...theme.typography.headingMedium,
    width: '90%',
    textAlign: 'center',
    color: theme.colors.primary,
  },
  source: {
    position: 'absolute',
    top: 12,
    left: 12,
    right: 12,
    alignItems: 'flex-end',
    pointerEvents: 'box-none',
  },
}))
