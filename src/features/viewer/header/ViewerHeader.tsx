import {
  type NavigationProp,
  StackActions,
  useNavigation,
  useNavigationState,
  useRoute,
} from '@react-navigation/native'
import {useTranslation} from 'react-i18next'
import {StyleSheet, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {RouteParams} from '@/platform/pages/routeParams'
import {useTheme} from '@/platform/theme'
import {IconButton} from '@/ui/buttons'
import {BackButton} from '@/ui/chrome'
import {CloseIcon} from '@/ui/icons'
import {HEADER_CONTENT_HEIGHT, HEADER_CONTROL_SIZE, HEADER_HORIZONTAL_INSET} from '@/ui/layout'
import {HeaderThumbnail} from './HeaderThumbnail'
import {countViewersBelow} from './stackedViewers'

type ViewerHeaderProps = {
  elementId: string
  /** The element itself has been scrolled away. */
  isElementAbove: boolean
  onScrollToTop: () => void
  /** False while two fingers hold the picture. */
  isTouchable: boolean
}

/** Floats over the viewer: one step back, or out of all viewers that were opened from each other. */
export function ViewerHeader({
  elementId,
  isElementAbove,
  onScrollToTop,
  isTouchable,
}: ViewerHeaderProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const {top} = useSafeAreaInsets()
  const navigation = useNavigation<NavigationProp<RouteParams>>()
  const {key} = useRoute()
  const viewersBelow = useNavigationState(({routes}) => countViewersBelow(routes, key))

  function closeAll() {
    // Opened from above the tabs, they have a stack to themselves, which would keep the first one.
    const isWholeStack = navigation.getState().index === viewersBelow
    if (isWholeStack) navigation.getParent()?.goBack()
    else navigation.dispatch(StackActions.pop(viewersBelow + 1))
  }

  return (
    <View style={[styles.header, !isTouchable && styles.untouchable, {marginTop: top}]}>
      <BackButton onPress={() => navigation.goBack()} />
      {isElementAbove && (
        <HeaderThumbnail key={elementId} elementId={elementId} onPress={onScrollToTop} />
      )}
      {viewersBelow > 0 ? (
        <IconButton
          variant="secondary"
          accessibilityLabel={t('common.close')}
          Icon={<CloseIcon size={16} color={colors.primary} />}
          onPress={closeAll}
        />
      ) : (
        <View style={styles.spacer} />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    height: HEADER_CONTENT_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: HEADER_HORIZONTAL_INSET,
    pointerEvents: 'box-none',
  },
  // Beside the other, as browsers know "box-none" only from style sheets.
  untouchable: {pointerEvents: 'none'},
  spacer: {width: HEADER_CONTROL_SIZE},
})
