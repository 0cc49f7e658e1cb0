import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import {repositories} from '@/data/repositories/repositories'
import {createStyles, useTheme} from '@/platform/theme'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {Button, CustomPressable} from '@/ui/buttons'
import {
  Dialog,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
  useToastStore,
} from '@/ui/feedback'
import {CheckIcon, ChevronRightIcon} from '@/ui/icons'

type Step = 'closed' | 'asking' | 'mailed'

/** The way out. The service sends a mail with the last step, so nothing is lost by accident. */
export function CloseAccountDialog() {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const {isBusy: saving, run: save} = useOneAtATime()
  const [step, setStep] = useState<Step>('closed')
  const close = () => setStep('closed')

  async function requestDeletion() {
    const {ok} = await repositories.account.requestAccountDeletion().catch(() => ({ok: false}))
    // Whoever has closed the dialog meanwhile is told by the mail.
    if (ok) setStep(current => (current === 'asking' ? 'mailed' : current))
    else useToastStore.getState().showError({text: t('errors.pleaseTryAgain')})
  }

  return (
    <>
      <CustomPressable
        accessibilityLabel={t('settings.closeAccount')}
        onPress={() => setStep('asking')}
        style={styles.card}
      >
        <View style={styles.texts}>
          <Text style={styles.title}>{t('settings.closeAccount')}</Text>
          <Text style={styles.description}>{t('settings.closeAccountDescription')}</Text>
        </View>
        <ChevronRightIcon size={20} color={colors.tertiary} />
      </CustomPressable>
      <Dialog open={step !== 'closed'} onOpenChange={close}>
        {step === 'mailed' ? (
          <DialogHeader style={styles.centered}>
            <View style={styles.check}>
              <CheckIcon size={24} color={colors.background} />
            </View>
            <DialogTitle style={styles.heading}>
              {t('settings.closeAccountCheckYourEmail')}
            </DialogTitle>
            <DialogDescription style={styles.message}>
              {t('settings.closeAccountEmailSent')}
            </DialogDescription>
          </DialogHeader>
        ) : (
          <>
            <DialogHeader style={styles.centered}>
              <DialogTitle style={[styles.heading, styles.alert]}>
                {t('settings.closeAccount')}
              </DialogTitle>
              <DialogDescription style={styles.message}>
                {t('settings.closeAccountConfirmDescription')}
              </DialogDescription>
            </DialogHeader>
            <DialogFooter>
              <Button
                text={t('common.cancel')}
                variant="secondary"
                disabled={saving}
                style={styles.button}
                onPress={close}
              />
              <Button
                text={t('settings.confirm')}
                loading={saving}
                style={styles.button}
                onPress={() => save(requestDeletion)}
              />
            </DialogFooter>
          </>
        )}
      </Dialog>
    </>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.md,
    borderWidth: 1,
    borderRadius: borderRadius.md,
    borderColor: colors.surfaceBorder,
  },
  texts: {flex: 1, gap: spacing.xxs},
  title: {...typography.largePlus, color: colors.primary},
  description: {...typography.regular, color: colors.tertiary},
  centered: {alignItems: 'center'},
  check: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    marginBottom: spacing.md,
    borderRadius: borderRadius.full,
    backgroundColor: colors.surfaceInverted,
  },
  heading: {...typography.largePlus, textAlign: 'center'},
  alert: {color: colors.alert},
  message: {...typography.regular, textAlign: 'center'},
  button: {flex: 1},
}))
