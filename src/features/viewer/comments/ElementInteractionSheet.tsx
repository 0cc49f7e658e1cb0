import type {FlashListRef} from '@shopify/flash-list'
import {useEffect, useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, type TextInputInstance} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import {navigate} from '@/platform/pages/navigation'
import {pushGlobalSearch} from '@/ui/opening'
import {
  AppSheet,
  type SheetControl,
  SheetGrabber,
  SheetMenuModal,
  SheetScrollArea,
  useActAfterClose,
  useOpeningState,
} from '@/ui/sheets'
import {AboutElement} from './about/AboutElement'
import {type InteractionBarActions, useBarEntries} from './about/useBarEntries'
import {useElementPost} from './about/useElementPost'
import {useOwner} from './about/useOwner'
import {changeDraft, dropDraft, openComments} from './commentActions'
import {useCommentThread} from './commentStore'
import {CommentComposer} from './composer/CommentComposer'
import {SwipeToResize} from './composer/SwipeToResize'
import {CommentList} from './list/CommentList'
import type {CommentSheetRow} from './list/commentRows'

type ElementInteractionSheetProps = {
  visible: boolean
  onClose: () => void
  elementId: string
  /** Null while the element's details are on their way. */
  ownerId: string | null
  caption?: string
  bar: InteractionBarActions
  onOpenProfile: (userId: string) => void
}

export function ElementInteractionSheet({
  visible,
  onClose,
  elementId,
  ownerId,
  caption,
  bar,
  onOpenProfile,
}: ElementInteractionSheetProps) {
  const {t} = useTranslation()
  const {bottom} = useSafeAreaInsets()
  const sheet = useRef<SheetControl>(null)
  const list = useRef<FlashListRef<CommentSheetRow>>(null)
  const input = useRef<TextInputInstance>(null)
  const [isMenuShown, setMenuShown] = useState(false)
  // What it offers is done to the element that it was opened for.
  const [menu] = useOpeningState(isMenuShown, () => bar.more)
  /** What was not sent goes with the sheet, unless something else than the user ends it. */
  const close = () => {
    dropDraft(elementId)
    onClose()
  }
  const closeAndThen = useActAfterClose(visible, close)
  const post = useElementPost(elementId)
  const owner = useOwner(ownerId, visible)
  const entries = useBarEntries(elementId, bar, {
    closeAndThen,
    onComment: () => input.current?.focus(),
    onMore: () => setMenuShown(true),
  })

  useEffect(() => {
    if (visible) void openComments(elementId)
  }, [visible, elementId])
  const hasFailed = useCommentThread(elementId, ({status}) => status === 'failed')
  useRunOnReconnect(() => void openComments(elementId), visible && hasFailed)

  const openProfile = (userId: string) => closeAndThen(() => onOpenProfile(userId))

  return (
    <>
      <AppSheet
        visible={visible}
        onClose={close}
        label={t('comments.title')}
        detents={DETENTS}
        bottomInset={false}
        scrollableRef={list}
        // The keyboard covers the system's bar, for which the composer leaves room.
        footerOptions={{position: 'absolute', keyboardOffset: -bottom}}
        controlRef={sheet}
        footer={
          <SwipeToResize sheet={sheet}>
            <CommentComposer ref={input} elementId={elementId} />
          </SwipeToResize>
        }
      >
        <SheetGrabber />
        <SheetScrollArea style={styles.list}>
          <CommentList
            list={list}
            elementId={elementId}
            onOpenProfile={openProfile}
            onReply={replyTo => {
              changeDraft(replyTo.elementId, {replyTo})
              input.current?.focus()
            }}
            header={
              <AboutElement
                elementId={elementId}
                ownerId={ownerId}
                owner={owner}
                post={post}
                caption={caption}
                entries={entries}
                onOpenProfile={openProfile}
                onOpenTopic={searchTerm => closeAndThen(() => void pushGlobalSearch({searchTerm}))}
                onOpenCommunity={({id, name}) =>
                  closeAndThen(() => navigate('CommunityDetail', {communityId: id, name}))
                }
              />
            }
          />
        </SheetScrollArea>
      </AppSheet>
      <SheetMenuModal
        visible={isMenuShown}
        onClose={() => setMenuShown(false)}
        groups={menu}
        awaitDismiss
      />
    </>
  )
}

const DETENTS = [0.62, 1]

const styles = StyleSheet.create({list: {flex: 1}})
