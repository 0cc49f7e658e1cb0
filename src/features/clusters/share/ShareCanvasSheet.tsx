import {createRef, Suspense, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {lazyDrawing} from '@/ui/drawing'
import {SheetFrame} from '@/ui/sheets'
import {CardPlaceholder} from './cards/CardPlaceholder'
import type {SharedCanvas} from './cards/ShareCanvasCard'
import type {CardCanvas} from './cards/ShareClusterCard'
import {previewSize} from './cards/templates'
import {ShareActionBar} from './ShareActionBar'
import {useCardSharing} from './useCardSharing'

const ShareCanvasCard = lazyDrawing(async () => {
  const {loadTextFonts, ShareCanvasCard: card} = await import('./cards')
  await loadTextFonts()
  return card
})

type ShareCanvasPanelProps = Omit<SharedCanvas, 'snapshot'> & {
  link: string
  /** Null for a canvas that shows nothing. */
  snapshot: SharedCanvas['snapshot'] | null
}

type ShareCanvasSheetProps = ShareCanvasPanelProps & {visible: boolean; onClose: () => void}

/** Shares a canvas, as a link or as a picture. */
export function ShareCanvasSheet({visible, onClose, ...shared}: ShareCanvasSheetProps) {
  const {t} = useTranslation()
  return (
    <SheetFrame visible={visible} onClose={onClose} label={t('cluster.share')} bottomGap={0}>
      <ShareCanvasPanel {...shared} />
    </SheetFrame>
  )
}

function ShareCanvasPanel({link, snapshot, ...shared}: ShareCanvasPanelProps) {
  const size = previewSize(useWindowDimensions(), useSafeAreaInsets())
  const [canvas] = useState((): CardCanvas => createRef())
  const {download, share} = useCardSharing({canvas, link, title: shared.title})
  const placeholder = <CardPlaceholder size={size} />

  return (
    <>
      <View style={[styles.card, {height: size.height + 4}]}>
        {snapshot ? (
          <Suspense fallback={placeholder}>
            <ShareCanvasCard {...shared} snapshot={snapshot} size={size} canvasRef={canvas} />
          </Suspense>
        ) : (
          placeholder
        )}
      </View>
      <ShareActionBar link={link} onDownload={download} onShare={share} />
    </>
  )
}

const styles = StyleSheet.create({
  // Below it, as much room as the page dots of a collection's cards take.
  card: {alignItems: 'center', justifyContent: 'center', marginBottom: 30},
})
