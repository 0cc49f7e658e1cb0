import {useState} from 'react'
import {Text, View} from 'react-native'
import {useAnimatedScrollHandler} from 'react-native-reanimated'
import {scheduleOnRN} from 'react-native-worklets'
import {useTheme} from '@/platform/theme'
import {ReanimatedFlashList, type ViewableItemsReport} from '@/ui/lists'
import {Shelf, Stage} from '../Shelf'

const squares = Array.from({length: 600}, (_, index) => ({id: `${index + 1}`}))
const viewabilityConfig = {itemVisiblePercentThreshold: 50, minimumViewTime: 0}

export function ListsRoom() {
  const {colors, typography} = useTheme()
  const [offset, setOffset] = useState(0)
  const [inView, setInView] = useState('')
  const onScroll = useAnimatedScrollHandler(event => {
    scheduleOnRN(setOffset, Math.round(event.contentOffset.y))
  })
  const [pairs] = useState(() => {
    const onViewableItemsChanged: ViewableItemsReport<{id: string}> = ({viewableItems}) =>
      setInView(`${viewableItems.at(0)?.item.id} to ${viewableItems.at(-1)?.item.id}`)
    return [{viewabilityConfig, onViewableItemsChanged}]
  })

  return (
    <Shelf label={`three columns, scrolled by ${offset}, in view: ${inView}`}>
      <Stage height={360}>
        <ReanimatedFlashList
          testID="squares"
          data={squares}
          numColumns={3}
          keyExtractor={square => square.id}
          viewabilityConfigCallbackPairs={pairs}
          onScroll={onScroll}
          renderItem={({item}) => (
            <View style={{aspectRatio: 1, padding: 12, backgroundColor: colors.elevated}}>
              <Text style={[typography.large, {color: colors.primary}]}>{item.id}</Text>
            </View>
          )}
        />
      </Stage>
    </Shelf>
  )
}
