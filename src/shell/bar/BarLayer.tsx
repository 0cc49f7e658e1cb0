import {useTranslation} from 'react-i18next'
import {StyleSheet} from 'react-native'
import Animated, {type SharedValue} from 'react-native-reanimated'
import {outOfReach} from '@/platform/accessibility'
import type {
  BarMessage,
  ClusterBarAction,
  ElementBarActions,
  ScrollToTopBar,
} from '@/platform/tab-bar/tabBarStore'
import {useLastPresent} from '@/platform/useLastPresent'
import type {BarMode} from './barMode'
import {ClusterBarContent, ClusterSeeSimilarBarContent} from './ClusterBarContent'
import {DefaultTabs} from './DefaultTabs'
import {ElementBarContent} from './ElementBarContent'
import {MessageBarContent} from './MessageBarContent'
import {ScrollToTopContent} from './ScrollToTopContent'
import {type BarTransition, useLayerStyle} from './useBarMotion'

type BarContents = {
  barMessage: BarMessage | null
  scrollToTopBar: ScrollToTopBar | null
  elementActions: ElementBarActions | null
  clusterActions: ClusterBarAction[] | null
}

type BarLayerProps = {
  mode: BarMode
  content: BarContents
  messageWidth: number
  isTouchable: boolean
  transition: BarTransition
  contentIndex: SharedValue<number>
}

export function BarLayer({mode, isTouchable, transition, contentIndex, ...shown}: BarLayerProps) {
  const style = useLayerStyle(mode, transition, contentIndex)

  return (
    <Animated.View
      // In browsers, an animated view goes by this prop alone, not by its style.
      pointerEvents="box-none"
      {...outOfReach(!isTouchable)}
      style={[styles.layer, style]}
    >
      <LayerContent {...shown} mode={mode} isShown={isTouchable} />
    </Animated.View>
  )
}

type LayerContentProps = Pick<BarLayerProps, 'mode' | 'content' | 'messageWidth'> & {
  isShown: boolean
}

function LayerContent({mode, content, messageWidth, isShown}: LayerContentProps) {
  const {t} = useTranslation()
  // What fades out goes on showing its content after its owner has taken it back.
  const message = useLastPresent(content.barMessage)
  const scrollToTopBar = useLastPresent(content.scrollToTopBar)
  const elementActions = useLastPresent(content.elementActions)
  const clusterActions = useLastPresent(content.clusterActions)

  switch (mode) {
    case 'default':
      return <DefaultTabs isShown={isShown} />
    case 'message':
      return message && <MessageBarContent message={message} width={messageWidth} />
    case 'element':
      return elementActions && <ElementBarContent actions={elementActions} />
    case 'scroll-to-top':
      return (
        scrollToTopBar && (
          <ScrollToTopContent label={t('a11y.backToTop')} onPress={scrollToTopBar.onPress} />
        )
      )
    case 'cluster-see-similar': {
      const action = clusterActions?.[0]
      return action && <ClusterSeeSimilarBarContent label={action.label} onPress={action.onPress} />
    }
    default:
      return clusterActions && <ClusterBarContent actions={clusterActions} variant={mode} />
  }
}

const styles = StyleSheet.create({
  layer: {
    position: 'absolute',
    inset: 0,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
})
