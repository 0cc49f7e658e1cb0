import {useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {useWindowDimensions, View} from 'react-native'
import {useSharedValue} from 'react-native-reanimated'
import {INTERACTION_SOURCE} from '@/data/repositories/interactionSource'
import type {SearchClusterResult} from '@/data/repositories/records/search'
import {MoveToClusterSheet, useElementMoveLongPress} from '@/features/clusters'
import {createStyles} from '@/platform/theme'
import {Pager, type PagerHandle} from '@/ui/pager'
import {ScrollableTopTabBar} from '@/ui/top-tabs'
import {ClustersTab} from './ClustersTab'
import {ElementsTab} from './ElementsTab'
import {ProfilesTab} from './ProfilesTab'

type SearchResultsProps = {
  searchTerm: string
  /** Of the elements to find. */
  searchColor?: string | null
  bottomInset: number
  onClusterPress: (cluster: SearchClusterResult) => void
  onProfilePress: (userId: string) => void
}

/** What one term finds. Another term or colour wants a new one, by its key. */
export function SearchResults({
  searchTerm,
  searchColor,
  bottomInset,
  onClusterPress,
  onProfilePress,
}: SearchResultsProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {width} = useWindowDimensions()
  const pager = useRef<PagerHandle>(null)
  const pagerX = useSharedValue(0)
  const [activeIndex, setActiveIndex] = useState(0)
  const {onLongPressElement, sheetProps} = useElementMoveLongPress({
    attribution: {source: INTERACTION_SOURCE.Search},
  })
  const page = {searchTerm, bottomInset}

  return (
    <View style={styles.results}>
      <ScrollableTopTabBar
        spreadTabs
        tabs={[
          {key: 'elements', title: t('common.elements')},
          {key: 'clusters', title: t('common.clusters')},
          {key: 'profiles', title: t('common.profiles')},
        ]}
        pagerX={pagerX}
        layoutWidth={width}
        activeIndex={activeIndex}
        onTabPress={index => pager.current?.goToPage(index)}
      />
      <Pager ref={pager} offset={pagerX} onPageSelected={setActiveIndex}>
        <ElementsTab
          {...page}
          searchColor={searchColor}
          isActive={activeIndex === 0}
          onLongPressElement={onLongPressElement}
        />
        <ClustersTab {...page} onClusterPress={onClusterPress} />
        <ProfilesTab {...page} onProfilePress={onProfilePress} />
      </Pager>
      <MoveToClusterSheet {...sheetProps} />
    </View>
  )
}

const useStyles = createStyles(({colors}) => ({
  results: {flex: 1, backgroundColor: colors.background},
}))
