import {View} from 'react-native'
import type {ImageSource} from '@/data/repositories/records/images'
import {createStyles} from '@/platform/theme'
import {AppImage, gridThumbnailSource} from '@/ui/images'

export function ActivityThumbnail({image}: {image: ImageSource | null}) {
  const styles = useStyles()
  return (
    <View style={styles.frame}>
      {image ? (
        <AppImage source={gridThumbnailSource(image)} contentFit="cover" style={styles.picture} />
      ) : null}
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors}) => ({
  frame: {
    width: 40,
    height: 40,
    borderRadius: borderRadius.xs,
    overflow: 'hidden',
    backgroundColor: colors.elevated,
  },
  picture: {flex: 1},
}))
