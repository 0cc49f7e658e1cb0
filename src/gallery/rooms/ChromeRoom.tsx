import {useTranslation} from 'react-i18next'
import {useTheme} from '@/platform/theme'
import {IconButton} from '@/ui/buttons'
import {
  FullScreenEmptyState,
  LoadErrorState,
  ScreenHeader,
  Skeleton,
  TabTitleHeader,
} from '@/ui/chrome'
import {MoreIcon, SearchIcon} from '@/ui/icons'
import {Shelf, Stage} from '../Shelf'

const doNothing = () => {}

export function ChromeRoom() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const more = (
    <IconButton
      accessibilityLabel={t('a11y.more')}
      Icon={<MoreIcon size={24} color={colors.primary} />}
    />
  )

  return (
    <>
      <Stage height={50}>
        <ScreenHeader title={t('common.search')} onBack={doNothing} />
      </Stage>
      <Stage height={50}>
        <ScreenHeader
          title="A title that is much too long for the small room between two buttons"
          onBack={doNothing}
          buttonVariant="transparent"
          actions={more}
        />
      </Stage>
      <Stage height={50}>
        <ScreenHeader title={t('common.search')} />
      </Stage>
      <Stage height={74}>
        <TabTitleHeader
          title="Tavik"
          topInset={24}
          onMenuPress={doNothing}
          onLogoPress={doNothing}
        />
      </Stage>
      <Stage height={50}>
        <TabTitleHeader
          title={t('common.search')}
          endAccessory={<SearchIcon size={24} color={colors.primary} />}
        />
      </Stage>
      <Stage height={240}>
        <FullScreenEmptyState
          icon={<SearchIcon size={40} color={colors.tertiary} />}
          title={t('common.error')}
          description={t('errors.pleaseTryAgain')}
          buttonLabel={t('common.retry')}
          onPress={doNothing}
        />
      </Stage>
      <Stage height={200}>
        <LoadErrorState onRetry={doNothing} />
      </Stage>
      <Shelf label="skeletons, the last one at rest">
        <Skeleton width={40} height={40} variant="circular" />
        <Skeleton width={200} />
        <Skeleton width="100%" height={120} />
        <Skeleton width={60} height={60} borderRadius={0} />
        <Skeleton width={60} height={60} animated={false} />
      </Shelf>
    </>
  )
}
