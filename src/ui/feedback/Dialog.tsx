import {memo, type ReactNode, useEffect, useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {
  Modal,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import {KeyboardAvoidingView} from 'react-native-keyboard-controller'
import Animated from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles, SheetSurface, useTheme} from '@/platform/theme'
import {DOUBLE_TAP_MS} from '@/platform/touch-and-keys/doubleTap'
import {useLargeText} from '@/ui/layout'
import {ignoreSecondTap, letBrighten} from '@/ui/sheets'
import {readFirst, TopLayer} from '@/ui/top-layer'
import {WindowToast} from './AppToast'
import {type DialogPlacement, leavingTime, useDialogMotion} from './useDialogMotion'

type DialogProps = {
  open: boolean
  /** Called with false when the user taps beside the dialog or goes back. */
  onOpenChange: (open: boolean) => void
  placement?: DialogPlacement
  children: ReactNode
}

/** The frame of the app's dialogs, in a window of its own above every screen. */
export function Dialog({open, onOpenChange, placement = 'center', children}: DialogProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  const {spacing} = useTheme()
  const [isOnScreen, setOnScreen] = useState(false)
  // What came in before its window is on screen would not be seen coming.
  const {backdropStyle, cardStyle} = useDialogMotion(open && isOnScreen, placement)
  const openedAt = useRef(0)

  useEffect(() => {
    if (open) openedAt.current = Date.now()
  }, [open])

  // The window closes once the dialog has been seen to leave.
  useEffect(() => {
    if (open || !isOnScreen) return
    const timer = setTimeout(() => setOnScreen(false), leavingTime(placement))
    return () => clearTimeout(timer)
  }, [open, isOnScreen, placement])

  function close() {
    // A second tap or back press may come while the dialog leaves.
    if (open) onOpenChange(false)
  }

  return (
    <Modal
      transparent
      animationType="none"
      statusBarTranslucent
      navigationBarTranslucent
      visible={open || isOnScreen}
      onShow={() => {
        setOnScreen(true)
        letBrighten()
        ignoreSecondTap()
      }}
      onRequestClose={close}
    >
      <KeyboardAvoidingView
        behavior="padding"
        style={styles.filling}
        // On phones, the second of two quick taps meets this window, too.
        onStartShouldSetResponderCapture={() => Date.now() - openedAt.current < DOUBLE_TAP_MS}
      >
        <Animated.View style={[styles.backdrop, backdropStyle]}>
          <Pressable
            role="button"
            accessibilityLabel={t('a11y.close')}
            onPress={close}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
        <View
          style={[
            styles.window,
            placement === 'bottom' && {
              justifyContent: 'flex-end',
              paddingBottom: Math.max(bottom, spacing.md),
            },
          ]}
        >
          <Animated.View style={[styles.card, !open && styles.leaving, cardStyle]}>
            {/* Large text may need more than the window has. */}
            <ScrollView
              bounces={false}
              keyboardShouldPersistTaps="handled"
              contentContainerStyle={styles.content}
            >
              <TopLayer isOpen={open} />
              <SheetSurface value={false}>
                <LastOpenContent open={open}>{children}</LastOpenContent>
              </SheetSurface>
            </ScrollView>
          </Animated.View>
        </View>
      </KeyboardAvoidingView>
      <WindowToast />
    </Modal>
  )
}

/** Keeps what the dialog said while it leaves: its owner has often forgotten it by then. */
const LastOpenContent = memo(
  ({children}: {open: boolean; children: ReactNode}) => children,
  (_before, now) => !now.open,
)

export function DialogHeader({
  style,
  children,
}: {
  style?: StyleProp<ViewStyle>
  children: ReactNode
}) {
  const styles = useStyles()
  return <View style={[styles.header, style]}>{children}</View>
}

type DialogTextProps = {style?: StyleProp<TextStyle>; children: ReactNode}

export function DialogTitle({style, children}: DialogTextProps) {
  const styles = useStyles()
  return (
    <Text ref={readFirst} role="heading" style={[styles.title, style]}>
      {children}
    </Text>
  )
}

export function DialogDescription({style, children}: DialogTextProps) {
  const styles = useStyles()
  return <Text style={[styles.description, style]}>{children}</Text>
}

export function DialogFooter({children}: {children: ReactNode}) {
  const styles = useStyles()
  const isStacked = useLargeText()
  return <View style={[styles.footer, isStacked && styles.stacked]}>{children}</View>
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  filling: {flex: 1},
  window: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: spacing.md,
    pointerEvents: 'box-none',
  },
  leaving: {pointerEvents: 'none'},
  backdrop: {...StyleSheet.absoluteFill, backgroundColor: colors.scrim},
  card: {
    width: '100%',
    maxWidth: 400,
    maxHeight: '100%',
    overflow: 'hidden',
    // In the dark, what lies behind the scrim may be just as dark.
    borderWidth: 0.5,
    borderColor: colors.surfaceBorder,
    borderRadius: borderRadius.xxl,
    backgroundColor: colors.background,
  },
  content: {padding: spacing.lg},
  header: {marginBottom: spacing.sm},
  title: {
    fontSize: typography.heading.lg.fontSize,
    fontWeight: typography.heading.lg.fontWeight,
    marginBottom: spacing.sm,
    color: colors.surfaceInverted,
  },
  description: {
    fontSize: typography.large.fontSize,
    fontWeight: typography.large.fontWeight,
    color: colors.tertiary,
  },
  footer: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: spacing.xs,
    marginTop: spacing.sm,
  },
  // What comes last is most wanted.
  stacked: {flexDirection: 'column-reverse'},
}))
