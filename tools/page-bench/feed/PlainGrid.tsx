import {FlashList} from '@shopify/flash-list'
import {Image} from 'expo-image'
import {useWindowDimensions} from 'react-native'
import {elements} from './elements'

/** As in the list library's documentation: a masonry of bare pictures. */
export function PlainGrid() {
  const {width, height} = useWindowDimensions()
  return (
    <FlashList
      data={elements}
      masonry
      numColumns={2}
      drawDistance={height}
      keyExtractor={element => element.id}
      renderItem={({item}) => (
        <Image
          source={item.image}
          style={{width: width / 2, height: width / 2 / item.aspectRatio}}
        />
      )}
    />
  )
}
