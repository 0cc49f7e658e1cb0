import {useTranslation} from 'react-i18next'
import {ScrollView} from 'react-native'
import {createStyles} from '@/platform/theme'
import {Avatar} from '@/ui/avatars'
import {CustomPressable} from '@/ui/buttons'
import type {Person as ChatPickerPerson} from '@/ui/people'

type ChosenPeopleProps = {
  people: readonly ChatPickerPerson[]
  onRemove: (person: ChatPickerPerson) => void
}

/** Their faces in the order in which they were chosen; a press takes one out again. */
export function ChosenPeople({people, onRemove}: ChosenPeopleProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <ScrollView
      horizontal
      keyboardShouldPersistTaps="handled"
      showsHorizontalScrollIndicator={false}
      style={styles.row}
      contentContainerStyle={styles.faces}
    >
      {people.map(person => (
        <CustomPressable
          key={person.id}
          accessibilityLabel={t('chat.removeSelected', {name: person.name || person.username})}
          onPress={() => onRemove(person)}
        >
          <Avatar source={person.avatar} seed={person.id} />
        </CustomPressable>
      ))}
    </ScrollView>
  )
}

const useStyles = createStyles(({spacing}) => ({
  row: {height: 48, flexGrow: 0},
  faces: {alignItems: 'center', gap: spacing.xs, paddingHorizontal: spacing.md},
}))
