import {memo} from 'react'
import {View} from 'react-native'
import {useDerivedValue} from 'react-native-reanimated'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {createStyles} from '@/platform/theme'
import {HEADER_CONTENT_HEIGHT} from '@/ui/layout'
import type {ProfileHeading} from './header/profileHeading'
import {ProfileInfo} from './header/ProfileInfo'
import {ProfileInfoSkeleton} from './header/ProfileInfoSkeleton'
import {useProfileHeader} from './header/useProfileHeader'
import {type ProfileContent, ProfilePages} from './ProfilePages'
import type {ProfileBar} from './top-bar/profileBar'
import {ProfileTopBar} from './top-bar/ProfileTopBar'

type PlainProfileProps = {
  /** Null until the profile has loaded. */
  heading: ProfileHeading | null
  content: ProfileContent
  bar: ProfileBar
}

/** A profile below a bar of its own. */
export const PlainProfile = memo(function PlainProfile({heading, content, bar}: PlainProfileProps) {
  const styles = useStyles()
  const {top} = useSafeAreaInsets()
  const barHeight = top + HEADER_CONTENT_HEIGHT
  const header = useProfileHeader({top: barHeight, barHeight})
  const {collapse, minScrollDistance} = header
  const revealProgress = useDerivedValue<number>(() =>
    minScrollDistance > 0 && collapse.get() >= minScrollDistance ? 1 : 0,
  )

  return (
    <View style={styles.page}>
      <ProfilePages
        {...content}
        header={header}
        info={heading ? <ProfileInfo {...heading} /> : <ProfileInfoSkeleton />}
        bar={<ProfileTopBar {...bar} topInset={top} revealProgress={revealProgress} />}
      />
    </View>
  )
})

const useStyles = createStyles(({colors}) => ({
  page: {flex: 1, backgroundColor: colors.background},
}))
