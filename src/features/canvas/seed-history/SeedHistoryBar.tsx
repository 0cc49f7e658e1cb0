import {useState} from 'react'
import {type GestureResponderEvent, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles} from '@/platform/theme'
import {SeedCard} from './SeedCard'
import {cardAt, type SeedHistoryItem, STACK_PADDING} from './seedHistory'

type SeedHistoryBarProps = {
  /** Newest first. */
  items: readonly SeedHistoryItem[]
  onItemPress: (item: SeedHistoryItem) => void
}

/** The last seeds, fanned out like cards; a finger slides along them and picks one by letting go. */
export function SeedHistoryBar({items, onItemPress}: SeedHistoryBarProps) {
  const styles = useStyles()
  const {width} = useWindowDimensions()
  const {bottom} = useSafeAreaInsets()
  const [pressed, setPressed] = useState<number | null>(null)
  const cards = items.toReversed()
  if (cards.length === 0) return null

  const cardUnder = ({nativeEvent}: GestureResponderEvent) =>
    cardAt(nativeEvent.pageX, cards.length, width)
  const lift = (event: GestureResponderEvent) => setPressed(cardUnder(event))

  return (
    <View style={[styles.bar, {bottom: bottom + 4}]}>
      <View
        style={styles.stack}
        onStartShouldSetResponder={() => true}
        onMoveShouldSetResponder={() => true}
        onResponderTerminationRequest={() => false}
        onResponderGrant={lift}
        onResponderMove={lift}
        onResponderRelease={event => {
          const item = cards[cardUnder(event) ?? -1]
          setPressed(null)
          if (item) onItemPress(item)
        }}
        onResponderTerminate={() => setPressed(null)}
      >
        {cards.map((item, index) => (
          <SeedCard
            key={`${item.element.id} ${item.createdAt}`}
            item={item}
            index={index}
            isEntering={index > 0 && index === cards.length - 1}
            isPressed={index === pressed}
            onPress={() => onItemPress(item)}
          />
        ))}
      </View>
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  bar: {position: 'absolute', left: 0, right: 0, alignItems: 'center', pointerEvents: 'box-none'},
  stack: {
    flexDirection: 'row',
    padding: STACK_PADDING,
    borderWidth: 0.5,
    borderRadius: borderRadius.lg,
    borderColor: colors.surfaceBorder,
    backgroundColor: `${colors.background}CC`,
  },
}))
