import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {Button, Logo} from '@/ui/buttons'
import {Dialog, DialogTitle} from '@/ui/feedback'
import {useLargeText} from '@/ui/layout'

type ContactsDataDisclosureDialogProps = {
  open: boolean
  onOpenChange: (open: boolean) => void
  onAgree: () => void
}

/** Tells what happens with the contacts before any of them is read. */
export function ContactsDataDisclosureDialog({
  open,
  onOpenChange,
  onAgree,
}: ContactsDataDisclosureDialogProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const isStacked = useLargeText()

  return (
    <Dialog open={open} onOpenChange={onOpenChange} placement="bottom">
      <View style={styles.content}>
        <Logo width={32} height={32} color={colors.primary} />
        <DialogTitle style={styles.title}>{t('contactsSync.dataDisclosure.title')}</DialogTitle>
        <Text style={styles.body}>{t('contactsSync.dataDisclosure.body')}</Text>
        <View style={[styles.buttons, isStacked && styles.stacked]}>
          <Button
            text={t('contactsSync.dataDisclosure.decline')}
            variant="outline"
            size="regular"
            onPress={() => onOpenChange(false)}
            style={styles.button}
          />
          <Button
            text={t('contactsSync.dataDisclosure.agree')}
            size="regular"
            onPress={onAgree}
            style={styles.button}
          />
        </View>
      </View>
    </Dialog>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  content: {alignItems: 'center', gap: spacing.sm},
  title: {...typography.heading.lg, marginTop: spacing.xs, marginBottom: 0, textAlign: 'center'},
  body: {...typography.regular, textAlign: 'center', color: colors.tertiary},
  buttons: {flexDirection: 'row', alignSelf: 'stretch', gap: spacing.xs, marginTop: spacing.xs},
  stacked: {flexDirection: 'column-reverse'},
  button: {flex: 1, paddingHorizontal: spacing.xs},
}))
