import {useTranslation} from 'react-i18next'
import {Modal, StyleSheet, View} from 'react-native'
import {GestureDetector, GestureHandlerRootView} from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles, useTheme} from '@/platform/theme'
import {useLastPresent} from '@/platform/useLastPresent'
import {CustomPressable} from '@/ui/buttons'
import {LightSystemBars} from '@/ui/chrome'
import {CloseIcon} from '@/ui/icons'
import {AppImage} from '@/ui/images'
import {TopLayer} from '@/ui/top-layer'
import {usePictureZoom} from './usePictureZoom'

type ChatImageViewerProps = {
  /** The viewer is there for as long as there is one. */
  uri: string | null
  onClose: () => void
}

/** A picture of the conversation, as large as the screen. */
export function ChatImageViewer({uri, onClose}: ChatImageViewerProps) {
  const {t} = useTranslation()
  const {colorPalette, spacing} = useTheme()
  const styles = useStyles()
  const {top} = useSafeAreaInsets()
  const {gesture, pictureStyle} = usePictureZoom(uri, onClose)
  // It is still to be seen while the viewer fades.
  const shownUri = useLastPresent(uri)

  return (
    <Modal
      transparent
      animationType="fade"
      statusBarTranslucent
      navigationBarTranslucent
      visible={uri !== null}
      onRequestClose={onClose}
    >
      <LightSystemBars />
      <GestureHandlerRootView style={styles.window}>
        <TopLayer isOpen={uri !== null} />
        <GestureDetector gesture={gesture}>
          <View collapsable={false} style={styles.filling}>
            <Animated.View style={[styles.filling, pictureStyle]}>
              <AppImage
                source={shownUri}
                contentFit="contain"
                accessibilityLabel={t('chat.photo')}
                style={styles.filling}
              />
            </Animated.View>
          </View>
        </GestureDetector>
        <CustomPressable
          accessibilityLabel={t('a11y.close')}
          hitSlop={12}
          onPress={onClose}
          style={[styles.close, {top: top + spacing.xs}]}
        >
          <CloseIcon size={24} color={colorPalette.white} />
        </CustomPressable>
      </GestureHandlerRootView>
    </Modal>
  )
}

const useStyles = createStyles(({colorPalette, spacing}) => ({
  window: {flex: 1, backgroundColor: colorPalette.black},
  filling: {...StyleSheet.absoluteFill},
  close: {
    position: 'absolute',
    left: spacing.md,
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
  },
}))
