import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {FlatList, StyleSheet, Text, View} from 'react-native'
import {KeyboardAvoidingView} from 'react-native-keyboard-controller'
import {useCurrentUser} from '@/data/repositories/session/sessionStore'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles, useTheme} from '@/platform/theme'
import {CustomPressable, LogoSpinner} from '@/ui/buttons'
import {ArrivingView, EmptyText, LoadErrorState, ScreenHeader} from '@/ui/chrome'
import {GroupIcon} from '@/ui/icons'
import {SearchInput} from '@/ui/inputs'
import {type Person as ChatPickerPerson, PersonRow, usePeople} from '@/ui/people'
import {ChosenPeople} from './ChosenPeople'
import {type Submission, SubmitBar} from './SubmitBar'

type PeoplePickerProps = {
  title: string
  /** People who are there already. */
  hiddenIds: readonly string[]
  /** Null where a press is enough. */
  chosen: readonly ChatPickerPerson[] | null
  isSubmitting: boolean
  submission: Submission
  onBack: () => void
  onStartGroup: () => void
  onPressPerson: (person: ChatPickerPerson) => void
}

export function PeoplePicker({
  title,
  hiddenIds,
  chosen,
  isSubmitting,
  submission,
  onBack,
  onStartGroup,
  onPressPerson,
}: PeoplePickerProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const myUserId = useCurrentUser()?.id
  const [query, setQuery] = useState('')
  const found = usePeople(query)
  const people = found.people.filter(({id}) => id !== myUserId && !hiddenIds.includes(id))
  const followsNobody = !query.trim() && found.people.length === 0
  useHideDynamicBar()

  const heading = query.trim() ? null : (
    <>
      {chosen ? null : <NewGroupRow onPress={onStartGroup} />}
      {people.length > 0 ? (
        <Text role="heading" style={styles.heading}>
          {t('chat.suggested')}
        </Text>
      ) : null}
    </>
  )

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      {/* "New message" stood where the way back is. */}
      <ArrivingView>
        <ScreenHeader title={title} onBack={onBack} />
      </ArrivingView>
      <SearchInput
        value={query}
        onChangeText={setQuery}
        placeholder={t('chat.searchPeople')}
        style={styles.search}
      />
      {chosen?.length ? <ChosenPeople people={chosen} onRemove={onPressPerson} /> : null}
      {found.isLoading && people.length === 0 ? (
        <LogoSpinner style={styles.spinner} />
      ) : (
        <FlatList
          data={people}
          keyExtractor={({id}) => id}
          renderItem={({item}) => (
            <PersonRow
              person={item}
              isSelected={chosen?.some(({id}) => id === item.id)}
              onPress={() => onPressPerson(item)}
            />
          )}
          ItemSeparatorComponent={Separator}
          ListHeaderComponent={<>{heading}</>}
          ListEmptyComponent={
            found.hasFailed ? (
              <LoadErrorState onRetry={found.retry} />
            ) : (
              <EmptyText
                text={t(followsNobody ? 'publish.compose.noFollowing' : 'chat.noPeople')}
              />
            )
          }
          keyboardShouldPersistTaps="handled"
          keyboardDismissMode="on-drag"
          showsVerticalScrollIndicator={false}
          style={styles.list}
        />
      )}
      {chosen?.length ? <SubmitBar {...submission} isSubmitting={isSubmitting} /> : null}
    </KeyboardAvoidingView>
  )
}

function NewGroupRow({onPress}: {onPress: () => void}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  return (
    <CustomPressable onPress={onPress} style={styles.newGroup}>
      <View style={styles.disc}>
        <GroupIcon size={24} color={colors.primary} />
      </View>
      <Text style={styles.newGroupText}>{t('chat.newGroup')}</Text>
    </CustomPressable>
  )
}

function Separator() {
  const styles = useStyles()
  return <View style={styles.separator} />
}

const useStyles = createStyles(({borderRadius, colors, spacing, typography}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  search: {marginHorizontal: spacing.md, marginBottom: spacing.xs},
  list: {flex: 1},
  spinner: {alignSelf: 'center', marginTop: spacing.xxl},
  heading: {
    ...typography.regular,
    paddingTop: spacing.md,
    paddingHorizontal: spacing.md,
    color: colors.tertiary,
  },
  newGroup: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    padding: spacing.md,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.surfaceBorder,
  },
  disc: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: borderRadius.full,
    backgroundColor: colors.elevated,
  },
  newGroupText: {...typography.regularPlus, flexShrink: 1, color: colors.primary},
  separator: {
    height: StyleSheet.hairlineWidth,
    marginLeft: spacing.md + 40 + spacing.sm,
    backgroundColor: colors.surfaceBorder,
  },
}))
