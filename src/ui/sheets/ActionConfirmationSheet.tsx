import type {ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {ImageSource} from '@/data/repositories/records/images'
import {createStyles, useTheme} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'
import {Button} from '@/ui/buttons'
import {useLargeText} from '@/ui/layout'
import {FittedSheet} from './FittedSheet'

type ActionConfirmationSheetProps = {
  visible: boolean
  title: string
  description: string
  actionLabel: string
  avatar?: ImageSource | null
  avatarSeed?: string
  /** Takes the avatar's place. */
  leading?: ReactNode
  onClose: () => void
  onConfirm: () => void
}

/** Asks before something that others will notice, such as blocking a user. */
export function ActionConfirmationSheet({
  visible,
  title,
  description,
  actionLabel,
  avatar,
  avatarSeed,
  leading,
  onClose,
  onConfirm,
}: ActionConfirmationSheetProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const styles = useStyles()
  const isStacked = useLargeText()

  function confirm() {
    onClose()
    onConfirm()
  }

  return (
    <FittedSheet visible={visible} onClose={onClose} label={title} bottomGap={0}>
      <View style={styles.column}>
        <View style={styles.header}>
          {leading ?? (
            <Avatar source={avatar} seed={avatarSeed} size="medium" style={styles.avatar} />
          )}
          <Text role="heading" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.description}>{description}</Text>
        </View>
        <View style={[styles.footer, isStacked && styles.stacked]}>
          <View style={styles.equalShare}>
            <Button
              text={t('common.cancel')}
              variant="outline"
              style={styles.answer}
              onPress={onClose}
            />
          </View>
          <View style={styles.equalShare}>
            <Button
              text={actionLabel}
              variant="secondary"
              textColor={colors.alert}
              style={styles.answer}
              onPress={confirm}
            />
          </View>
        </View>
      </View>
    </FittedSheet>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  column: {alignItems: 'center', paddingHorizontal: spacing.lg, paddingBottom: spacing.xl},
  header: {alignItems: 'center', marginTop: spacing.lg, marginBottom: spacing.xxl},
  avatar: {marginBottom: spacing.xl},
  title: {
    ...typography.headingMedium,
    marginBottom: spacing.xs,
    textAlign: 'center',
    color: colors.primary,
  },
  description: {...typography.regular, textAlign: 'center', color: colors.tertiary},
  footer: {width: '100%', flexDirection: 'row', gap: spacing.sm},
  stacked: {flexDirection: 'column-reverse'},
  equalShare: {flex: 1},
  answer: {paddingHorizontal: spacing.xs},
}))
