import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {type AlertButton, answerAlert, useAlertStore} from './alertStore'
import {Dialog, DialogDescription, DialogFooter, DialogHeader, DialogTitle} from './Dialog'

const looks = {default: 'primary', cancel: 'secondary', destructive: 'destructive'} as const

/** Shows the alerts of all screens; mounted once, at the root. */
export function AppAlertHost() {
  const {t} = useTranslation()
  const styles = useStyles()
  const alert = useAlertStore(state => state.alert)
  const open = useAlertStore(state => state.open)

  const buttons = alert?.buttons.length ? alert.buttons : [{text: t('common.ok')}]
  const cancel = buttons.find(button => button.style === 'cancel')
  const others = buttons.filter(button => button !== cancel)

  return (
    <Dialog open={open} onOpenChange={() => answerAlert(cancel)}>
      <DialogHeader style={styles.header}>
        <DialogTitle style={styles.title}>{alert?.title}</DialogTitle>
        {alert?.message ? (
          <DialogDescription style={styles.message}>{alert.message}</DialogDescription>
        ) : null}
      </DialogHeader>
      {buttons.length > 2 ? (
        <View style={styles.column}>
          <AnswerButtons buttons={cancel ? [...others, cancel] : others} />
        </View>
      ) : (
        <DialogFooter>
          <AnswerButtons buttons={cancel ? [cancel, ...others] : others} isRow />
        </DialogFooter>
      )}
    </Dialog>
  )
}

function AnswerButtons({buttons, isRow}: {buttons: readonly AlertButton[]; isRow?: boolean}) {
  const styles = useStyles()

  return buttons.map((button, index) => (
    <Button
      // Two answers may read the same.
      key={`${index} ${button.text}`}
      text={button.text}
      variant={looks[button.style ?? 'default']}
      style={isRow && styles.equalShare}
      onPress={() => answerAlert(button)}
    />
  ))
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  header: {alignItems: 'center'},
  title: {...typography.largePlus, textAlign: 'center', color: colors.surfaceInverted},
  message: {...typography.regular, textAlign: 'center', color: colors.tertiary},
  column: {marginTop: spacing.sm, gap: spacing.xs},
  equalShare: {flex: 1, paddingHorizontal: spacing.xs},
}))
