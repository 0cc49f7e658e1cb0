import {useTranslation} from 'react-i18next'
import {StyleSheet} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {PlusIcon} from '@/ui/icons'
import {CardFrame} from './CardFrame'

/** After the own collections, one that is still to come. */
export function CreateCollectionCard({width, onPress}: {width: number; onPress: () => void}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()
  return (
    <CardFrame
      width={width}
      name={t('cluster.newCluster')}
      note={t('cluster.newCollectionSubtitle')}
      squareStyle={styles.square}
      onPress={onPress}
    >
      <PlusIcon size={28} color={colors.tertiary} />
    </CardFrame>
  )
}

const useStyles = createStyles(({colors}) => ({
  square: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
  },
}))
