import {type PropsWithChildren, useEffect} from 'react'
import {Text, View} from 'react-native'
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
  useEffect(dismissKeyboard, [])

  return (
    <View style={styles.screen}>
      <MaintenanceOrbit />
      <View style={styles.column}>
        <Logo width={32} height={36.8} />
        <Text
          role="heading"
          numberOfLines={titleNumberOfLines}
          style={isUpdate ? styles.updateTitle : styles.title}
        >
          {title}
        </Text>
        <Text style={[styles.subtitle, !isUpdate && styles.narrow]}>{subtitle}</Text>
        {children}
      </View>
    </View>
  )
}

const useStyles = createStyles(({colors, typography, spacing}) => ({
  screen: {
    position: 'absolute',
    inset: 0,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.background,
  },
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
