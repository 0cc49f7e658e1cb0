import {useTranslation} from 'react-i18next'
import type {ElementBarActions} from '@/platform/tab-bar/tabBarStore'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable} from '@/ui/buttons'
import {ChevronUpIcon, MoreIcon, ShareIcon} from '@/ui/icons'
import {BAR_SHADOW, TAB_BAR_HEIGHT_DEFAULT} from '@/ui/layout'
import {BAR_PILL_RADIUS} from './barSize'
import {SaveCrossfade} from './SaveCrossfade'

/** Save in the middle; the round buttons for sharing and more stand outside the bar's frame. */
export function ElementBarContent({actions}: {actions: ElementBarActions}) {
  const styles = useStyles()
  const {primary} = useTheme().colors
  const {t} = useTranslation()
  const {elementId, saved, onSave, onShare, onMore, scrollToTop} = actions

  if (scrollToTop) {
    return (
      <CustomPressable
        accessibilityLabel={t('a11y.backToTop')}
        onPress={scrollToTop}
        style={[styles.filling, styles.scrollToTop]}
      >
        <ChevronUpIcon size={24} color={primary} />
      </CustomPressable>
    )
  }

  return (
    <>
      <CustomPressable
        accessibilityLabel={t(saved ? 'element.saved' : 'element.saveAction')}
        onPress={onSave}
        style={[styles.filling, styles.save]}
      >
        <SaveCrossfade elementId={elementId} saved={saved} />
      </CustomPressable>
      <CustomPressable
        accessibilityLabel={t('element.shareVia')}
        onPress={onShare}
        style={[styles.side, styles.left]}
      >
        <ShareIcon size={24} color={primary} />
      </CustomPressable>
      <CustomPressable
        accessibilityLabel={t('a11y.more')}
        onPress={onMore}
        style={[styles.side, styles.right]}
      >
        <MoreIcon size={24} color={primary} />
      </CustomPressable>
    </>
  )
}

const TAB_BAR_ELEMENT_ACTION_BAR_BUTTON_SIZE = 60
const TAB_BAR_ACTION_GAP = 10
const OUTSIDE = -(TAB_BAR_ELEMENT_ACTION_BAR_BUTTON_SIZE + TAB_BAR_ACTION_GAP)

const useStyles = createStyles(({colors}) => ({
  filling: {
    flex: 1,
    height: '100%',
    borderRadius: BAR_PILL_RADIUS,
    alignItems: 'center',
    justifyContent: 'center',
  },
  save: {backgroundColor: colors.primary},
  scrollToTop: {backgroundColor: colors.pillElevated},
  side: {
    position: 'absolute',
    top: (TAB_BAR_HEIGHT_DEFAULT - TAB_BAR_ELEMENT_ACTION_BAR_BUTTON_SIZE) / 2,
    width: TAB_BAR_ELEMENT_ACTION_BAR_BUTTON_SIZE,
    height: TAB_BAR_ELEMENT_ACTION_BAR_BUTTON_SIZE,
    borderRadius: BAR_PILL_RADIUS,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.pillElevated,
    boxShadow: BAR_SHADOW,
  },
  left: {left: OUTSIDE},
  right: {right: OUTSIDE},
}))
