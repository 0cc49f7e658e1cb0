import {type ReactNode, useRef} from 'react'
import {useTranslation} from 'react-i18next'
import type {TextInputInstance} from 'react-native'
import type {ImageSource} from '@/data/repositories/records/images'
import {createStyles} from '@/platform/theme'
import {BackButton} from '@/ui/chrome'
import {ScopedSearchField, SearchBarCancelSlot, SearchHeaderFrame} from '@/ui/scoped-search'

type ProfileSearchHeaderProps = {
  username: string
  avatar: ImageSource | null
  avatarSeed?: string
  query: string
  onQueryChange: (query: string) => void
  /** Tells whether there was anything to search for. */
  onSubmit: () => boolean
  /** Results show, with a way back in place of the word to cancel. */
  hasResults: boolean
  onFocus: () => void
  onClose: () => void
  filterButton: ReactNode
}

export function ProfileSearchHeader({
  username,
  avatar,
  avatarSeed,
  query,
  onQueryChange,
  onSubmit,
  hasResults,
  onFocus,
  onClose,
  filterButton,
}: ProfileSearchHeaderProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const input = useRef<TextInputInstance>(null)

  return (
    <SearchHeaderFrame>
      {hasResults ? (
        <BackButton variant="transparent" onPress={onClose} style={styles.back} />
      ) : null}
      <ScopedSearchField
        inputRef={input}
        avatar={avatar}
        name={username}
        seed={avatarSeed}
        value={query}
        onChangeText={onQueryChange}
        onFocus={onFocus}
        submitBehavior="submit"
        onSubmitEditing={() => {
          if (onSubmit()) input.current?.blur()
        }}
      />
      <SearchBarCancelSlot active={!hasResults} label={t('common.cancel')} onPress={onClose} />
      {hasResults ? filterButton : null}
    </SearchHeaderFrame>
  )
}

const useStyles = createStyles(({spacing}) => ({
  // The arrow stands at the edge of its round area.
  back: {marginLeft: -spacing.xs},
}))
