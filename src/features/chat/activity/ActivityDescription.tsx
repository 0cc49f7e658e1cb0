import {useTranslation} from 'react-i18next'
import {Text} from 'react-native'
import type {ActivityText} from '@/data/repositories/records/activity'
import {createStyles} from '@/platform/theme'
import {useLargeText} from '@/ui/layout'
import type {ActivityEntry} from './activityEntry'

export function ActivityDescription({entry}: {entry: ActivityEntry}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const lines = useLargeText() ? undefined : 1
  const say = ({key, params = {}}: ActivityText) => t(key, params)
  const activity = entry.kind === 'suggestion' ? null : entry
  const words = activity?.descriptionText
  const segments = activity?.descriptionSegments

  if (words !== undefined || !segments) {
    return (
      <Text numberOfLines={lines} style={styles.text}>
        {words ?? say(entry.description)}
      </Text>
    )
  }
  const {leading, emphasis, trailing} = segments
  return (
    <Text numberOfLines={lines} style={styles.text}>
      {say(leading)}
      <Text style={styles.emphasis}>{typeof emphasis === 'string' ? emphasis : say(emphasis)}</Text>
      {trailing ? say(trailing) : null}
    </Text>
  )
}

const useStyles = createStyles(({colors, typography}) => ({
  text: {...typography.regular, color: colors.tertiary},
  emphasis: {...typography.regularPlus, color: colors.primary},
}))
