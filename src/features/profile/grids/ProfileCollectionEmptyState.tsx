import {useTranslation} from 'react-i18next'
import {StyleSheet, View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {InvitingMessage} from './InvitingMessage'
import {ProfileCollectionAnimatedMosaic} from './mosaic/ProfileCollectionAnimatedMosaic'

/** On the own profile, before there is a collection. */
export function ProfileCollectionEmptyState({onPress}: {onPress: () => void}) {
  const {t} = useTranslation()
  const styles = useStyles()
  return (
    <View style={styles.place}>
      <View style={styles.card}>
        <InvitingMessage
          title={t('cluster.createFirstCluster')}
          hint={t('profile.emptyOwnClustersHint')}
          action={{text: t('profile.emptyOwnClustersAction'), onPress}}
        >
          <ProfileCollectionAnimatedMosaic style={styles.mosaic} />
        </InvitingMessage>
      </View>
    </View>
  )
}

const useStyles = createStyles(({borderRadius, colors, spacing}) => ({
  place: {flex: 1, padding: spacing.md},
  card: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.xxxl - spacing.xs,
    paddingBottom: spacing.xxxl + spacing.xs,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
    borderRadius: borderRadius.md,
    backgroundColor: colors.lightElevation,
  },
  mosaic: {marginBottom: spacing.lg},
}))
