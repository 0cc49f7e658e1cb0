import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Modal, View} from 'react-native'
import {KeyboardAvoidingView} from 'react-native-keyboard-controller'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles, SheetSurface, useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {HeaderControl, HeaderTitle} from '@/ui/chrome'
import {CloseIcon} from '@/ui/icons'
import {SearchInput} from '@/ui/inputs'
import {TopLayer} from '@/ui/top-layer'
import type {PickedUser} from './postOptionsValue'
import {UserChoiceList} from './UserChoiceList'

type UserPickerProps = {
  visible: boolean
  title: string
  /** Several people and a button for "done"; otherwise the first tap chooses. */
  multiple?: boolean
  initial?: readonly PickedUser[]
  /** For the people chosen in a sheet, which itself came from below. */
  slidesIn?: boolean
  onDone: (users: readonly PickedUser[]) => void
  onClose: () => void
}

/** Covers the window, be it above a screen or a sheet, and asks for people. */
export function UserPicker({visible, slidesIn = false, ...picker}: UserPickerProps) {
  const styles = useStyles()
  const {bottom} = useSafeAreaInsets()
  return (
    <Modal
      visible={visible}
      animationType={slidesIn ? 'slide' : 'none'}
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={picker.onClose}
    >
      <SheetSurface value={false}>
        {/* The keyboard covers the system's bar, for which the page leaves room. */}
        <KeyboardAvoidingView
          behavior="padding"
          keyboardVerticalOffset={-bottom}
          style={styles.window}
        >
          <TopLayer isOpen={visible} />
          <Picker {...picker} />
        </KeyboardAvoidingView>
      </SheetSurface>
    </Modal>
  )
}

function Picker({
  title,
  multiple = false,
  initial = [],
  onDone,
  onClose,
}: Omit<UserPickerProps, 'visible' | 'slidesIn'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors, spacing} = useTheme()
  const {top, bottom} = useSafeAreaInsets()
  const [search, setSearch] = useState('')
  const [picked, setPicked] = useState(initial)
  /** Nobody vanishes when they are no longer picked. */
  const [everPicked, setEverPicked] = useState(initial)

  function pick(user: PickedUser) {
    if (!multiple) return onDone([user])
    const others = picked.filter(({id}) => id !== user.id)
    setPicked(others.length < picked.length ? others : [...picked, user])
    if (everPicked.every(({id}) => id !== user.id)) setEverPicked([...everPicked, user])
  }

  return (
    <View style={[styles.page, {paddingTop: top}]}>
      <View style={styles.header}>
        <HeaderControl label={t('a11y.close')} onPress={onClose}>
          <CloseIcon size={24} color={colors.primary} />
        </HeaderControl>
        <HeaderTitle title={title} />
      </View>
      <SearchInput
        value={search}
        onChangeText={setSearch}
        placeholder={t('publish.compose.searchUsers')}
        style={styles.search}
      />
      <UserChoiceList
        search={search}
        pickedIds={multiple ? picked.map(({id}) => id) : null}
        alwaysListed={everPicked}
        onPick={pick}
      />
      {multiple && (
        <View style={[styles.footer, {paddingBottom: bottom + spacing.xs}]}>
          <Button
            fullWidth
            text={t('publish.compose.audienceDone', {count: picked.length})}
            disabled={picked.length === 0}
            onPress={() => onDone(picked)}
          />
        </View>
      )}
    </View>
  )
}

const useStyles = createStyles(({colors, spacing}) => ({
  window: {flex: 1, backgroundColor: colors.background},
  page: {flex: 1},
  header: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing.xs,
  },
  search: {marginHorizontal: spacing.md, marginVertical: spacing.xs},
  footer: {paddingTop: spacing.xs, paddingHorizontal: spacing.md},
}))
