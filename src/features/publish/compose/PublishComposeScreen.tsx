import {StackActions} from '@react-navigation/native'
import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {ScrollView, StyleSheet, View} from 'react-native'
import {KeyboardAvoidingView} from 'react-native-keyboard-controller'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {outOfReach} from '@/platform/accessibility'
import {leavePage, type ScreenProps} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {useBackInstead} from '@/platform/pages/useBackInstead'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles, useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {ArrivingView, HeaderControl} from '@/ui/chrome'
import {ChevronLeftIcon} from '@/ui/icons'
import {useLargeText} from '@/ui/layout'
import {hasContent} from '../draft/publishDraft'
import {usePublishStore} from '../draft/publishStore'
import {UserPicker} from '../options/UserPicker'
import {useKeepDraft} from '../saved-drafts/useKeepDraft'
import {TopicPicker} from '../topics/TopicPicker'
import {DraftOptions} from './DraftOptions'
import {PostSubject} from './PostSubject'
import {PostTexts} from './PostTexts'
import {useBodyField} from './useBodyField'
import {usePublish} from './usePublish'

/** The last step of publishing: words, and where the post goes. */
export function PublishComposeScreen({navigation}: ScreenProps<'PublishCompose'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors, spacing} = useTheme()
  const {top, bottom} = useSafeAreaInsets()
  const isLargeText = useLargeText()
  const draft = usePublishStore(state => state.draft)
  const bodyField = useBodyField()
  const [isMentioning, setMentioning] = useState(false)
  const {keepDraft, askBefore} = useKeepDraft()
  const {isPublishing, publish} = usePublish(closeFlow)
  const {title, body} = draft

  function closeFlow() {
    navigation.dispatch(StackActions.popTo(Routes.MAIN_TABS))
  }

  function goBack() {
    // What is on its way cannot be changed any more.
    if (isPublishing) return
    const pageBelow = navigation.getState().routes.at(-2)?.name ?? ''
    const cameFromPhotos = ['PublishEdit', 'PublishAlbum'].includes(pageBelow)
    // Without photos, there is nothing to edit on the way back.
    const hasPhotos = draft.media.some(({kind}) => kind === 'image')
    if (cameFromPhotos && !hasPhotos) navigation.popTo('PublishAlbum')
    else if (cameFromPhotos) leavePage(navigation)
    else if (hasContent(draft)) askBefore(closeFlow)
    else closeFlow()
  }
  useHideDynamicBar()
  useBackInstead(true, goBack)

  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <View style={styles.header}>
        <HeaderControl label={t('common.back')} onPress={goBack}>
          <ChevronLeftIcon size={24} color={colors.primary} />
        </HeaderControl>
      </View>
      {/* The keyboard covers the system's bar, for which the footer leaves room. */}
      <KeyboardAvoidingView
        behavior="padding"
        keyboardVerticalOffset={-bottom}
        style={styles.filling}
      >
        <ScrollView
          {...outOfReach(isPublishing)}
          keyboardShouldPersistTaps="handled"
          style={styles.page}
        >
          <PostSubject />
          <View style={styles.post}>
            <PostTexts {...bodyField} onMention={() => setMentioning(true)} />
            <DraftOptions />
          </View>
        </ScrollView>
        {bodyField.topicQuery !== null && (
          <TopicPicker
            query={bodyField.topicQuery}
            title={title}
            body={body}
            onPick={bodyField.pickTopic}
          />
        )}
        {/* "Next" stood there a moment ago. */}
        <ArrivingView
          style={[
            styles.footer,
            isLargeText && styles.belowEachOther,
            {paddingBottom: bottom + spacing.xs},
          ]}
        >
          <Button
            text={t('publish.compose.saveDraft')}
            variant="transparent"
            disabled={isPublishing}
            style={!isLargeText && styles.save}
            onPress={() => keepDraft() && closeFlow()}
          />
          <View style={!isLargeText && styles.filling}>
            <Button
              fullWidth
              text={t('publish.compose.publish')}
              loading={isPublishing}
              onPress={publish}
            />
          </View>
        </ArrivingView>
      </KeyboardAvoidingView>
      <UserPicker
        visible={isMentioning}
        title={t('publish.compose.mentionTitle')}
        onClose={() => setMentioning(false)}
        onDone={([user]) => {
          setMentioning(false)
          if (user) bodyField.insert(`@${user.username} `)
        }}
      />
    </View>
  )
}

const useStyles = createStyles(({colors, spacing}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  filling: {flex: 1},
  header: {height: 50, justifyContent: 'center', paddingHorizontal: spacing.xs},
  // Even with the topics open above the keyboard, some lines can be seen.
  page: {flex: 1, minHeight: 100},
  post: {gap: spacing.sm, padding: spacing.md},
  save: {maxWidth: '48%', paddingHorizontal: spacing.xs},
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingTop: spacing.xs,
    paddingHorizontal: spacing.md,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
  },
  belowEachOther: {flexDirection: 'column', alignItems: 'stretch', gap: 0},
}))
