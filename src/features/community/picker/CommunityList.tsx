import type {FlashListRef} from '@shopify/flash-list'
import type {Ref} from 'react'
import {Text} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {PinnedCommunity} from '@/data/repositories/pinned-communities/catalog'
import {createStyles} from '@/platform/theme'
import {AppFlashList} from '@/ui/lists'
import {CommunityRow} from './CommunityRow'

type CommunityListProps = {
  communities: readonly PinnedCommunity[]
  emptyText: string
  onOpen: (community: PinnedCommunity) => void
  ref: Ref<FlashListRef<PinnedCommunity>>
}

export function CommunityList({communities, emptyText, onOpen, ref}: CommunityListProps) {
  const {bottom} = useSafeAreaInsets()
  if (communities.length === 0) return <Hint text={emptyText} />
  return (
    <AppFlashList
      ref={ref}
      data={communities}
      keyExtractor={({id}) => id}
      renderItem={({item}) => <CommunityRow community={item} onPress={() => onOpen(item)} />}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      nestedScrollEnabled
      contentContainerStyle={{paddingBottom: bottom}}
    />
  )
}

export function Hint({text}: {text: string}) {
  const styles = useStyles()
  return <Text style={styles.hint}>{text}</Text>
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  hint: {
    ...typography.regular,
    paddingVertical: spacing.xxl,
    paddingHorizontal: spacing.md,
    textAlign: 'center',
    color: colors.tertiary,
  },
}))
