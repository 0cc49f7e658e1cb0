import type {SkImage} from '@shopify/react-native-skia'
import {type RefObject, useState} from 'react'
import {useTranslation} from 'react-i18next'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useTheme} from '@/platform/theme'
import {useToastStore} from '@/ui/feedback'
import type {CanvasSource} from '../datasets/loadBaseDataset'
import {canvasLink} from './canvasLink'
import type {CanvasView} from './canvasView'
import {takeCanvasSnapshot} from './takeCanvasSnapshot'

type SharedCanvas = {
  canvas: RefObject<{readView: () => CanvasView} | null>
  source: CanvasSource | undefined
  /** Of a world made by a tap. */
  seedId: string | null
  elements: readonly ElementTileItem[]
}

/** Shares what the user sees at the moment of the press. */
export function useCanvasSharing({canvas, source, seedId, elements}: SharedCanvas) {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const user = useCurrentUser()
  const [isPreparing, setIsPreparing] = useState(false)
  const [isShown, setIsShown] = useState(false)
  const [snapshot, setSnapshot] = useState<SkImage | null>(null)

  async function share() {
    setIsPreparing(true)
    try {
      const view = canvas.current?.readView()
      const tints = {background: colors.background, emptyTile: colors.emptyCardBackground}
      setSnapshot(view ? await takeCanvasSnapshot(view, tints) : null)
      setIsShown(true)
    } catch {
      useToastStore.getState().showError({text: t('canvas.shareUnavailable')})
    }
    setIsPreparing(false)
  }

  return {
    share: () => void share(),
    isPreparing,
    sheetProps: {
      visible: isShown,
      onClose: () => setIsShown(false),
      snapshot,
      link: canvasLink(source, seedId),
      title: titleOf(source),
      ownerUsername: user?.username ?? '',
      ownerAvatar: user?.avatar ?? null,
      blurHash: elements.find(({blurHash}) => blurHash)?.blurHash,
    },
  }
}

function titleOf(source: CanvasSource | undefined): string {
  if (source?.source === 'cluster') return source.clusterName
  return source?.source === 'elements' ? source.title : ''
}
