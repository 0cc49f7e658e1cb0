import type {ComponentProps} from 'react'
import {useTranslation} from 'react-i18next'
import {View} from 'react-native'
import Animated from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles, useTheme} from '@/platform/theme'
import {IconButton, Logo} from '@/ui/buttons'
import {ArrivingView} from '@/ui/chrome'
import type {useCollapsibleHeader} from '@/ui/header'
import {SearchInputBar} from '@/ui/inputs'
import {HEADER_CONTENT_HEIGHT, HEADER_HORIZONTAL_INSET, HEADER_ICON_SIZE} from '@/ui/layout'

type SearchHeaderProps = Pick<
  ReturnType<typeof useCollapsibleHeader>,
  'rootStyle' | 'contentStyle' | 'revealHeader'
> & {
  inputProps: ComponentProps<typeof SearchInputBar>
  onCanvasPress: () => void
}

export function SearchHeader({
  rootStyle,
  contentStyle,
  revealHeader,
  inputProps,
  onCanvasPress,
}: SearchHeaderProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  const {top} = useSafeAreaInsets()

  return (
    <Animated.View style={[styles.header, {paddingTop: top}, rootStyle]} onFocus={revealHeader}>
      <Animated.View style={[styles.row, contentStyle]}>
        <View style={styles.field}>
          <SearchInputBar
            placeholder={t(
              inputProps.editable ? 'search.landingPlaceholder' : 'search.maintenancePlaceholder',
            )}
            {...inputProps}
          />
        </View>
        {/* The button that opens this page stood there a moment ago. */}
        <ArrivingView>
          <IconButton
            accessibilityLabel={t('canvas.label')}
            Icon={
              <Logo width={HEADER_ICON_SIZE} height={HEADER_ICON_SIZE} color={colors.primary} />
            }
            onPress={onCanvasPress}
          />
        </ArrivingView>
      </Animated.View>
    </Animated.View>
  )
}

const useStyles = createStyles(({colors, spacing}) => ({
  header: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 2,
    backgroundColor: colors.background,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    height: HEADER_CONTENT_HEIGHT,
    paddingHorizontal: HEADER_HORIZONTAL_INSET,
  },
  field: {flex: 1, minWidth: 0},
}))
