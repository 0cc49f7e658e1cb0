import type {ReactNode} from 'react'
import {StyleSheet, Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {LinkIcon} from '@/ui/icons'
import {LINK_ELEMENT_FOOTER_HEIGHT} from './links'

/** A picture with the place it comes from written below. */
export function LinkElement({label, children}: {label: string; children: ReactNode}) {
  const styles = useStyles()
  const {colors} = useTheme()

  return (
    <View style={styles.card}>
      <View style={styles.media}>{children}</View>
      <View style={styles.footer}>
        <LinkIcon size={12} color={colors.tertiary} />
        <Text style={styles.label} numberOfLines={1} maxFontSizeMultiplier={1.5}>
          {label}
        </Text>
      </View>
    </View>
  )
}

const useStyles = createStyles(theme => ({
  card: {
    flex: 1,
    backgroundColor: theme.colors.background,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: theme.colors.surfaceBorder,
  },
  media: {flex: 1, overflow: 'hidden', backgroundColor: theme.colors.elevated},
  footer: {
    height: LINK_ELEMENT_FOOTER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: theme.spacing.xxs,
  },
  label: {...theme.typography.caption, flexShrink: 1, color: theme.colors.primary},
}))
