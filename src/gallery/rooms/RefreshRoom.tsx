import {useState} from 'react'
import {Text} from 'react-native'
import {useTheme} from '@/platform/theme'
import {CustomRefreshControl, RefreshLoader} from '@/ui/refresh'
import {AnimatedScrollHost} from '@/ui/scroll-host'
import {Shelf, Stage} from '../Shelf'

export function RefreshRoom() {
  const {colors, typography} = useTheme()
  const [refreshCount, setRefreshCount] = useState(0)
  const [isRefreshing, setRefreshing] = useState(false)

  async function refresh() {
    setRefreshing(true)
    await new Promise(resolve => setTimeout(resolve, 1000))
    setRefreshing(false)
    setRefreshCount(count => count + 1)
  }

  return (
    <>
      <Shelf label="loaders">
        <RefreshLoader size="small" />
        <RefreshLoader />
        <RefreshLoader size="large" />
      </Shelf>
      <Stage height={300}>
        <CustomRefreshControl isRefreshing={isRefreshing} onRefresh={refresh}>
          {list => (
            <AnimatedScrollHost {...list} testID="refreshed-list">
              {Array.from({length: 30}, (_, row) => (
                <Text key={row} style={[typography.large, {padding: 12, color: colors.primary}]}>
                  Row {row + 1}, refreshed {refreshCount} times
                </Text>
              ))}
            </AnimatedScrollHost>
          )}
        </CustomRefreshControl>
      </Stage>
    </>
  )
}
