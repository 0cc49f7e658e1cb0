import {type PropsWithChildren, useEffect} from 'react'
import {ScrollView, Text, useWindowDimensions, View} from 'react-native'
import {dismissKeyboard} from '@/platform/device'
import {createStyles} from '@/platform/theme'
import {Logo} from '@/ui/buttons'
import {MaintenanceOrbit} from '@/ui/orbit'

type GateScreenLayoutProps = PropsWithChildren<{
  page: 'maintenance' | 'update'
  title: string
  subtitle: string
  titleNumberOfLines?: number
}>

/** What both pages share that keep the user out of the app for a while. */
export function GateScreenLayout({
  page,
  title,
  subtitle,
  titleNumberOfLines,
  children,
}: GateScreenLayoutProps) {
  const styles = useStyles()
  const isUpdate = page === 'update'
  const {width, height, fontScale} = useWindowDimensions()
  // The ring of pictures leaves room for a few small words.
  const hasRing = fontScale < 1.2
  useEffect(dismissKeyboard, [])

  return (
    <View style={styles.screen}>
      {hasRing ? <MaintenanceOrbit /> : null}
      <ScrollView bounces={false} contentContainerStyle={styles.page}>
        <View
          style={[styles.column, hasRing && {maxWidth: Math.min(width, height) - RING_THICKNESS}]}
        >
          <Logo width={32} height={36.8} />
          <Text
            role="heading"
            numberOfLines={hasRing ? titleNumberOfLines : undefined}
            style={isUpdate ? styles.updateTitle : styles.title}
          >
            {title}
          </Text>
          <Text style={[styles.subtitle, !isUpdate && hasRing && styles.narrow]}>{subtitle}</Text>
          {children}
        </View>
      </ScrollView>
    </View>
  )
}

const RING_THICKNESS = 84

const useStyles = createStyles(({colors, typography, spacing}) => ({
  screen: {
    position: 'absolute',
    inset: 0,
    overflow: 'hidden',
    backgroundColor: colors.background,
  },
  page: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: spacing.md},
  column: {maxWidth: 320, alignItems: 'center', gap: spacing.md},
  title: {...typography.body.lg, color: colors.primary, textAlign: 'center'},
  updateTitle: {
    ...typography.headingLarge,
    alignSelf: 'stretch',
    color: colors.primary,
    textAlign: 'center',
  },
  subtitle: {...typography.regular, lineHeight: 20, color: colors.secondary, textAlign: 'center'},
  narrow: {maxWidth: 200},
}))
