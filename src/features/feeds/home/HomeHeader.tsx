import type {ReactNode} from 'react'
import {useTranslation} from 'react-i18next'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {useTheme} from '@/platform/theme'
import {HeaderControl, TabTitleHeader} from '@/ui/chrome'
import type {useCollapsibleHeader} from '@/ui/header'
import {SearchIcon} from '@/ui/icons'
import {HEADER_ICON_SIZE} from '@/ui/layout'
import {openHomeDrawer} from '../drawer/homeDrawerStore'

type HomeHeaderProps = Pick<
  ReturnType<typeof useCollapsibleHeader>,
  'rootStyle' | 'contentStyle' | 'revealHeader'
> & {
  onHeight: (height: number) => void
  children: ReactNode
}

export function HomeHeader({
  rootStyle,
  contentStyle,
  revealHeader,
  onHeight,
  children,
}: HomeHeaderProps) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const {top} = useSafeAreaInsets()

  return (
    <TabTitleHeader
      title="TAVIK"
      topInset={top}
      collapseStatusBar
      rootStyle={rootStyle}
      contentStyle={contentStyle}
      onLayout={onHeight}
      onFocus={revealHeader}
      onMenuPress={openHomeDrawer}
      endAccessory={
        <HeaderControl label={t('common.search')} onPress={() => navigate(Routes.SEARCH)}>
          <SearchIcon size={HEADER_ICON_SIZE} color={colors.primary} />
        </HeaderControl>
      }
    >
      {children}
    </TabTitleHeader>
  )
}
