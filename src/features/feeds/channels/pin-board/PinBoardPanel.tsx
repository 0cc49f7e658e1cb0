import {type ComponentRef, useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Pressable, ScrollView, Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {LogoSpinner} from '@/ui/buttons'
import {SEARCH_BAR_HEIGHT, SearchInput} from '@/ui/inputs'
import {SheetFrame, SheetScrollArea} from '@/ui/sheets'
import {PinBoard, type PinBoardProps} from './PinBoard'

type PinBoardPanelProps = Omit<PinBoardProps, 'search' | 'isEditing' | 'onEdit'> & {
  visible: boolean
  onClose: () => void
  labels: PinBoardProps['labels'] & {title: string}
  /** Until it is known what is pinned. */
  loading?: boolean
}

/** A sheet for choosing, adding, removing and arranging what is pinned. */
export function PinBoardPanel({visible, onClose, loading = false, ...board}: PinBoardPanelProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const [isEditing, setEditing] = useState(false)
  const [search, setSearch] = useState('')
  if (!visible && search) setSearch('')
  const list = useRef<ComponentRef<typeof ScrollView>>(null)

  return (
    <SheetFrame
      visible={visible}
      onClose={onClose}
      label={board.labels.title}
      detents={[1]}
      bottomGap={0}
      scrollableRef={list}
    >
      <Text role="heading" style={styles.title}>
        {board.labels.title}
      </Text>
      <SearchInput value={search} onChangeText={setSearch} style={styles.search} />
      <SheetScrollArea style={styles.filling}>
        <ScrollView
          ref={list}
          nestedScrollEnabled
          keyboardShouldPersistTaps="handled"
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <View style={styles.headingRow}>
            <Text role="heading" numberOfLines={1} adjustsFontSizeToFit style={styles.heading}>
              {t('home.channelPanel.pinned')}
            </Text>
            <Pressable role="button" hitSlop={8} onPress={() => setEditing(!isEditing)}>
              <Text style={styles.edit}>
                {t(isEditing ? 'home.channelPanel.finishEdit' : 'home.channelPanel.edit')}
              </Text>
            </Pressable>
          </View>
          {loading ? (
            <LogoSpinner style={styles.spinner} />
          ) : (
            <PinBoard
              {...board}
              search={search}
              isEditing={isEditing}
              onEdit={() => setEditing(true)}
            />
          )}
        </ScrollView>
      </SheetScrollArea>
    </SheetFrame>
  )
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  filling: {flex: 1},
  title: {
    ...typography.largePlus,
    marginBottom: spacing.sm,
    textAlign: 'center',
    color: colors.primary,
  },
  search: {
    height: SEARCH_BAR_HEIGHT,
    marginHorizontal: spacing.md,
  },
  content: {paddingBottom: spacing.xxxxl},
  spinner: {alignSelf: 'center', marginTop: spacing.lg},
  headingRow: {
    minHeight: 48,
    gap: spacing.sm,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.md,
  },
  heading: {...typography.regularPlus, flexShrink: 1, color: colors.primary},
  edit: {...typography.regularPlus, color: colors.secondary},
}))
