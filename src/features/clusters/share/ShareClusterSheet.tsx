import {createRef, Suspense, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles} from '@/platform/theme'
import {lazyDrawing} from '@/ui/drawing'
import {SheetFrame, SheetScrollArea} from '@/ui/sheets'
import {CardPlaceholder} from './cards/CardPlaceholder'
import type {SharedCluster} from './cards/ShareCards'
import type {CardCanvas} from './cards/ShareClusterCard'
import {CLUSTER_SHARE_TEMPLATES, previewSize} from './cards/templates'
import {ShareActionBar} from './ShareActionBar'
import {useCardSharing} from './useCardSharing'

const ShareCards = lazyDrawing(async () => {
  const {loadTextFonts, ShareCards: cards} = await import('./cards')
  await loadTextFonts()
  return cards
})

type ShareClusterSheetProps = SharedCluster & {
  visible: boolean
  onClose: () => void
  /** The web address to share. */
  link: string
}

/** Shares a cluster or a profile, as a link or as a picture. */
export function ShareClusterSheet({visible, onClose, ...shared}: ShareClusterSheetProps) {
  const {t} = useTranslation()
  return (
    <SheetFrame visible={visible} onClose={onClose} label={t('cluster.share')} bottomGap={0}>
      {/* Exists only while the sheet does, and with it the pictures and drawing surfaces. */}
      <ShareClusterPanel {...shared} />
    </SheetFrame>
  )
}

function ShareClusterPanel({link, ...cluster}: SharedCluster & {link: string}) {
  const styles = useStyles()
  const size = previewSize(useWindowDimensions(), useSafeAreaInsets())
  const [page, setPage] = useState(0)
  const [canvases] = useState(() => CLUSTER_SHARE_TEMPLATES.map((): CardCanvas => createRef()))
  const canvas = canvases[page]!
  const {download, share} = useCardSharing({canvas, link, title: cluster.clusterName})

  return (
    <>
      <SheetScrollArea style={{height: size.height + 4}}>
        <Suspense
          fallback={
            <View style={styles.card}>
              <CardPlaceholder size={size} />
            </View>
          }
        >
          <ShareCards
            {...cluster}
            size={size}
            page={page}
            onPageSelected={setPage}
            canvases={canvases}
          />
        </Suspense>
      </SheetScrollArea>
      <PageDots page={page} />
      <ShareActionBar link={link} onDownload={download} onShare={share} />
    </>
  )
}

function PageDots({page}: {page: number}) {
  const styles = useStyles()
  return (
    <View style={styles.dots}>
      {CLUSTER_SHARE_TEMPLATES.map((template, index) => (
        <View key={template} style={[styles.dot, index === page && styles.currentDot]} />
      ))}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing}) => ({
  card: {alignItems: 'center', marginTop: 2},
  dots: {flexDirection: 'row', justifyContent: 'center', gap: 6, marginVertical: spacing.sm},
  dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: colors.disabled},
  currentDot: {backgroundColor: colors.primary},
}))
