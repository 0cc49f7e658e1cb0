import {Image} from 'expo-image'
import {useState} from 'react'
import {Text, View} from 'react-native'
import {openInAppBrowser} from '@/platform/outside/openInAppBrowser'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {createLucideIcon, LinkIcon} from '@/ui/icons'

const ArrowUpRight = createLucideIcon('ArrowUpRight', [['path', {d: 'M7 7h10v10M7 17 17 7'}]])

const FAVICON_PATHS = ['/apple-touch-icon.png', '/favicon.ico']

/** Leads to the page that the element was saved from. */
export function SourceButton({domain, address}: {domain: string; address: string}) {
  const styles = useStyles()
  const {colors} = useTheme()

  return (
    <CustomPressable
      role="link"
      accessibilityLabel={domain}
      style={styles.pill}
      onPress={() => void openInAppBrowser(address)}
    >
      <Favicon key={domain} domain={domain} />
      <Text style={styles.domain} numberOfLines={1} ellipsizeMode="middle">
        {domain}
      </Text>
      <ArrowUpRight size={18} color={colors.secondary} />
    </CustomPressable>
  )
}

/** Not every site has every kind of icon. */
function Favicon({domain}: {domain: string}) {
  const styles = useStyles()
  const {colors} = useTheme()
  const [failures, setFailures] = useState(0)
  const path = FAVICON_PATHS[failures]

  return (
    <View style={styles.favicon}>
      {path ? (
        <Image
          source={{uri: `https://${domain}${path}`}}
          style={styles.picture}
          onError={() => setFailures(failures + 1)}
        />
      ) : (
        <LinkIcon size={14} color={colors.secondary} />
      )}
    </View>
  )
}

const useStyles = createStyles(theme => ({
  pill: {
    maxWidth: '100%',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 12,
    paddingRight: 10,
    borderWidth: 1,
    borderColor: theme.colors.surfaceBorder,
    borderRadius: theme.borderRadius.full,
    backgroundColor: theme.colors.background,
    boxShadow: theme.shadows.small,
  },
  domain: {...theme.typography.regularPlus, flexShrink: 1, color: theme.colors.primary},
  favicon: {
    width: 16,
    height: 16,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    overflow: 'hidden',
  },
  picture: {width: '100%', height: '100%'},
}))
