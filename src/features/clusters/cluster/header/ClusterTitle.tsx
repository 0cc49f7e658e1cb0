import {Pressable, Text, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {readFirst} from '@/ui/top-layer'

type ClusterTitleProps = {
  name: string
  /** Of the collection that this one was opened from. */
  parentName?: string
  onParentPress?: () => void
}

export function ClusterTitle({name, parentName, onParentPress}: ClusterTitleProps) {
  const styles = useStyles()
  if (!parentName) {
    return (
      <Text ref={readFirst} role="heading" style={styles.title}>
        {name}
      </Text>
    )
  }
  return (
    <View style={styles.path}>
      <Pressable
        role="link"
        accessibilityLabel={parentName}
        disabled={!onParentPress}
        hitSlop={12}
        onPress={onParentPress}
        style={styles.step}
      >
        <Text numberOfLines={1} style={[styles.stepText, styles.quiet]}>
          {parentName}
        </Text>
      </Pressable>
      <Text style={[styles.stepText, styles.quiet]}> / </Text>
      <Text ref={readFirst} role="heading" numberOfLines={1} style={[styles.stepText, styles.step]}>
        {name}
      </Text>
    </View>
  )
}

const useStyles = createStyles(({colors, typography}) => ({
  title: {...typography.subtitle.xxl, textAlign: 'center', color: colors.primary},
  path: {flexDirection: 'row', maxWidth: '100%'},
  step: {flexShrink: 1},
  stepText: {...typography.headingMedium, color: colors.primary},
  quiet: {color: colors.tertiary},
}))
