import {useCallback, useMemo} from 'react'
import {useTranslation} from 'react-i18next'
import {Modal, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useLookFurther} from '@/data/client/lists/useLookFurther'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {isImage} from '@/data/repositories/records/images'
import {useUserElements} from '@/features/profile'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable, LogoSpinner} from '@/ui/buttons'
import {EmptyText, LoadErrorState, ScreenHeader} from '@/ui/chrome'
import {useTileLabel} from '@/ui/elements'
import {WindowToast} from '@/ui/feedback'
import {AppImage, gridThumbnailSource} from '@/ui/images'
import {Masonry} from '@/ui/lists'
import {TopLayer} from '@/ui/top-layer'

type CoverWorkPickerProps = {
  visible: boolean
  userId: string
  onClose: () => void
  onPick: (elementId: string) => void
}

/** Covers the window with the pictures that the user has made. */
export function CoverWorkPicker({visible, onClose, ...works}: CoverWorkPickerProps) {
  const {t} = useTranslation()
  const styles = useStyles()

  return (
    <Modal
      visible={visible}
      animationType="slide"
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onClose}
    >
      <View style={styles.window}>
        <TopLayer isOpen={visible} />
        <ScreenHeader
          title={t('settings.coverPickTitle')}
          onBack={onClose}
          containerStyle={styles.header}
        />
        <Works {...works} />
      </View>
      <WindowToast />
    </Modal>
  )
}

function Works({userId, onPick}: Pick<CoverWorkPickerProps, 'userId' | 'onPick'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {spacing} = useTheme()
  const {bottom} = useSafeAreaInsets()
  const works = useUserElements({userId, origin: 'WORKS'})
  const pictures = useMemo(() => works.elements.filter(hasPicture), [works.elements])
  const isLookingFurther = useLookFurther(works, pictures.length === 0)
  const renderWork = useCallback(
    (element: ElementTileItem) => <Work element={element} onPick={onPick} />,
    [onPick],
  )

  if (pictures.length === 0) {
    if (works.isLoadingInitial || isLookingFurther)
      return <LogoSpinner size={40} style={styles.spinner} />
    if (works.error) return <LoadErrorState onRetry={works.refresh} />
    return <EmptyText text={t('settings.coverNoWorks')} />
  }
  return (
    <Masonry
      columnCount={3}
      items={pictures}
      heightOf={asSquare}
      renderTile={renderWork}
      onEndReached={works.fetchMore}
      contentContainerStyle={{paddingBottom: bottom + spacing.md}}
    />
  )
}

function Work({element, onPick}: {element: ElementTileItem; onPick: (elementId: string) => void}) {
  const styles = useStyles()
  const label = useTileLabel(element)
  return (
    <CustomPressable
      accessibilityLabel={label}
      onPress={() => onPick(element.id)}
      style={styles.work}
    >
      <AppImage
        source={gridThumbnailSource(element.image)}
        contentFit="cover"
        style={styles.picture}
      />
    </CustomPressable>
  )
}

/** Notes, texts and links show something else. */
function hasPicture({text, link, image}: ElementTileItem): boolean {
  return !text && !link && isImage(image)
}

const asSquare = (_element: ElementTileItem, width: number) => width

const useStyles = createStyles(({colors, spacing}) => ({
  window: {flex: 1, backgroundColor: colors.background},
  header: {marginVertical: spacing.xs},
  spinner: {alignSelf: 'center', marginTop: spacing.xxxxl},
  work: {flex: 1, backgroundColor: colors.elevated},
  picture: {flex: 1},
}))
