import {useTranslation} from 'react-i18next'
import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {FeedErrorState, FeedMessage, MasonrySkeleton} from '@/ui/feed'
import {ProfileElementEmptyState} from './ProfileElementEmptyState'

const MESSAGES = {
  works: {title: 'profile.emptyWorksTitle', hint: 'profile.emptyWorksHint'},
  saved: {title: 'profile.emptySavedTitle', hint: 'profile.emptySavedHint'},
  all: {title: 'profile.emptyElementsTitle', hint: 'profile.emptyElementsHint'},
} as const

/** What the user has uploaded, what they have saved from others, or both. */
export type ElementsKind = keyof typeof MESSAGES

type EmptyElementsProps = {
  kind: ElementsKind
  loaded: boolean
  onRetry?: () => void
  /** On the own profile. */
  onAddWork?: () => void
}

/** In place of a profile's elements. */
export function EmptyElements({kind, loaded, onRetry, onAddWork}: EmptyElementsProps) {
  const {t} = useTranslation()
  if (onRetry) return <FeedErrorState onRetry={onRetry} />
  if (!loaded) return <MasonrySkeleton columns={3} />
  if (!onAddWork) {
    const {title, hint} = MESSAGES[kind]
    return <FeedMessage title={t(title)} subtitle={t(hint)} />
  }
  if (kind === 'works') {
    return (
      <ProfileElementEmptyState
        title={t('profile.emptyOwnWorksTitle')}
        hint={t('profile.emptyOwnWorksHint')}
        action={{text: t('profile.emptyOwnWorksAction'), onPress: onAddWork}}
      />
    )
  }
  return (
    <ProfileElementEmptyState
      title={t('profile.emptyOwnElementsTitle')}
      hint={t('profile.emptyOwnElementsHint')}
      action={{text: t('profile.emptyOwnElementsAction'), onPress: goHome}}
    />
  )
}

function goHome() {
  navigate(Routes.HOME, {screen: Routes.HOME_ROOT})
}
