import {Image} from 'expo-image'
import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {useLargeText} from '@/ui/layout'

type ContactsSyncCardProps = {
  state: 'notSynced' | 'synced'
  loading: boolean
  onPrimaryPress: () => void
  onHidePress: () => void
}

const TEXT_KEYS = {
  notSynced: {
    title: 'contactsSync.title',
    subtitle: 'contactsSync.subtitle',
    button: 'contactsSync.primaryButton',
  },
  synced: {
    title: 'contactsSync.syncedTitle',
    subtitle: 'contactsSync.syncedSubtitle',
    button: 'contactsSync.syncedPrimaryButton',
  },
} as const

/** On narrower phones they would lie beneath the words. */
const NARROWEST_WITH_FACES = 350

/** Offers to look for friends, and once they were looked for, leads to them. */
export function ContactsSyncCard({
  state,
  loading,
  onPrimaryPress,
  onHidePress,
}: ContactsSyncCardProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const isLarge = useLargeText()
  const {width} = useWindowDimensions()
  const hasFaces = !isLarge && width >= NARROWEST_WITH_FACES
  const {title, subtitle, button} = TEXT_KEYS[state]

  return (
    <View style={styles.card}>
      {hasFaces ? (
        <View style={styles.faces}>
          <ContactFaces />
        </View>
      ) : null}
      <View style={[styles.texts, hasFaces && styles.besideFaces]}>
        <Text style={styles.title}>{t(title)}</Text>
        <Text style={styles.subtitle}>{t(subtitle)}</Text>
      </View>
      <View style={styles.buttons}>
        <Button text={t(button)} size="small" loading={loading} onPress={onPrimaryPress} />
        <Button
          text={t('settings.hide')}
          size="small"
          variant="outline"
          disabled={loading}
          onPress={onHidePress}
        />
      </View>
    </View>
  )
}

const FACES = [
  {
    picture: require('../../../../assets/images/avatars/contact-avatar-1.jpg'),
    place: {top: 0, left: 38},
  },
  {
    picture: require('../../../../assets/images/avatars/contact-avatar-2.jpg'),
    place: {top: 22.5, left: 76},
  },
  {
    picture: require('../../../../assets/images/avatars/contact-avatar-3.jpg'),
    place: {bottom: 22.5, left: 76},
  },
  {
    picture: require('../../../../assets/images/avatars/contact-avatar-4.jpg'),
    place: {bottom: 0, left: 38},
  },
  {
    picture: require('../../../../assets/images/avatars/contact-avatar-5.jpg'),
    place: {bottom: 22.5, left: 0},
  },
  {
    picture: require('../../../../assets/images/avatars/contact-avatar-6.jpg'),
    place: {top: 22.5, left: 0},
  },
]

function ContactFaces() {
  return (
    <View style={faceStyles.ring}>
      {FACES.map(({picture, place}) => (
        <Image key={JSON.stringify(place)} source={picture} style={[faceStyles.face, place]} />
      ))}
    </View>
  )
}

const faceStyles = StyleSheet.create({
  ring: {
    position: 'absolute',
    right: -15,
    bottom: -37,
    width: 113,
    height: 125,
    transform: [{scale: 1.08}],
  },
  face: {position: 'absolute', width: 35, height: 35, borderRadius: 17.5},
})

const useStyles = createStyles(({borderRadius, colors, isDark, shadows, spacing, typography}) => ({
  card: {
    justifyContent: 'space-between',
    gap: spacing.sm,
    minHeight: 130,
    marginTop: 1,
    marginBottom: spacing.md,
    marginHorizontal: spacing.sm - 1,
    padding: spacing.md,
    borderWidth: 1,
    borderRadius: borderRadius.lg,
    borderColor: colors.surfaceBorder,
    backgroundColor: isDark ? colors.elevated : colors.background,
    boxShadow: shadows.default,
  },
  // Cut off here: browsers would scroll a card that does so itself for whoever comes by keyboard.
  faces: {
    ...StyleSheet.absoluteFill,
    borderRadius: borderRadius.lg - 1,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  texts: {gap: spacing.xxs},
  besideFaces: {paddingRight: 128 - spacing.md},
  title: {...typography.largePlus, color: colors.primary},
  subtitle: {...typography.regular, color: colors.tertiary},
  buttons: {flexDirection: 'row', flexWrap: 'wrap', gap: spacing.xs},
}))
