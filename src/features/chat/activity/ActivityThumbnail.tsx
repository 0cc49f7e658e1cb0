import {View} from 'react-native'
import type {ActivityItem} from '@/data/repositories/records/activity'
import {createStyles} from '@/platform/theme'
import {CoverPicture, GatedElementImage} from '@/ui/elements'

type ActivityThumbnailProps = {activity: Pick<ActivityItem, 'element' | 'preview'>}

export function ActivityThumbnail({activity: {element, preview}}: ActivityThumbnailProps) {
  const styles = useStyles()
  if (element) return <GatedElementImage element={element} style={styles.frame} />
  return (
    <View style={styles.frame}>
      <CoverPicture cover={preview?.image} />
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
}))
