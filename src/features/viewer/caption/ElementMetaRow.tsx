import {memo} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, View} from 'react-native'
import type {ElementDetails} from '@/data/repositories/records/elements'
import {createStyles} from '@/platform/theme'
import {AvatarStack} from '@/ui/avatars'
import {CustomPressable} from '@/ui/buttons'
import {formatCompactCount} from '@/ui/elements'
import {AfterPicture} from '../PictureFirst'
import {META_ROW_SPACE} from '../stage/mediaLayout'

const MEDIA_GAP = 8

type ElementMetaRowProps = Pick<ElementDetails, 'connections'> & {onConnectionsPress: () => void}

/** Who has saved the element, above its picture. */
export const ElementMetaRow = memo(function ElementMetaRow({
  connections,
  onConnectionsPress,
}: ElementMetaRowProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {avatars = [], count = 0} = connections ?? {}
  const others = count - avatars.length

  return (
    <View style={styles.row}>
      {count > 0 && (
        <AfterPicture>
          <CustomPressable
            accessibilityLabel={t('element.savedBy')}
            hitSlop={8}
            style={styles.people}
            onPress={onConnectionsPress}
          >
            <AvatarStack avatars={avatars} />
            {others > 0 && <Text style={styles.others}>+{formatCompactCount(others)}</Text>}
          </CustomPressable>
        </AfterPicture>
      )}
    </View>
  )
})

const useStyles = createStyles(({colors, spacing, typography}) => ({
  row: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    height: META_ROW_SPACE - MEDIA_GAP,
    marginBottom: MEDIA_GAP,
    paddingHorizontal: spacing.sm,
  },
  people: {flexDirection: 'row', alignItems: 'center', gap: 6},
  others: {...typography.regular, color: colors.secondary},
}))
