import {useRef, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {type FlatList, StyleSheet, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import type {ClusterSummary} from '@/data/repositories/records/clusters'
import {includesInAnyCase} from '@/platform/letterCase'
import {createStyles, useTheme} from '@/platform/theme'
import {Logo} from '@/ui/buttons'
import {SearchField} from '@/ui/inputs'
import {AppSheet, SheetGrabber, SheetScrollArea, useOpeningState} from '@/ui/sheets'
import {FurtherTargets} from './FurtherTargets'
import type {OwnCollection} from './ownCollections'
import {Row} from './Row'
import {NoSuchCollection, TargetList} from './TargetList'
import {type Origin, useTargets} from './useTargets'

/** With so few collections, nobody needs to search. */
const FEW = 4
const HIGHEST = 0.75

export type TargetProps = {
  visible: boolean
  origin?: Origin
  /** Also takes a collection within another, or one made in the sheet. */
  onSelect: (cluster: Pick<ClusterSummary, 'id' | 'name'>) => void
  /** Without it, the profile is not offered. */
  onSelectProfile?: () => void
  onClose: () => void
}

type TargetSheetProps = TargetProps & {
  isCreating: boolean
  onCreateNamed: (name: string) => void
  onOpenForm: (parent?: ClusterSummary) => void
}

export function TargetSheet({
  visible,
  origin,
  isCreating,
  onSelect,
  onSelectProfile,
  onClose,
  onCreateNamed,
  onOpenForm,
}: TargetSheetProps) {
  const {t} = useTranslation()
  const {colors, spacing} = useTheme()
  const styles = useStyles()
  const {height} = useWindowDimensions()
  const {bottom} = useSafeAreaInsets()
  const list = useRef<FlatList<OwnCollection>>(null)
  const {targets, isTarget, hasFurther, wereKnown} = useTargets(visible, origin)
  const [footerHeight, setFooterHeight] = useState(0)
  const [search, setSearch] = useOpeningState(visible, () => '')

  const term = search.trim()
  const found = targets?.filter(({name}) => includesInAnyCase(name, term))
  const isCompact =
    wereKnown && targets?.every(({subclusters}, index) => index < FEW && !subclusters?.length)
  const highest = height * HIGHEST - bottom - footerHeight

  return (
    <AppSheet
      visible={visible}
      onClose={onClose}
      label={t(onSelectProfile ? 'common.save' : 'common.move')}
      bottomInset={false}
      scrollableRef={list}
      // Rows that come late only fill the room that is there.
      contentStyle={wereKnown ? {maxHeight: highest} : {height: highest}}
      // The keyboard covers the system's bar, for which the footer leaves room.
      footerOptions={{position: 'absolute', keyboardOffset: -bottom}}
      footer={
        <View
          onLayout={event => setFooterHeight(event.nativeEvent.layout.height)}
          style={[styles.footer, {paddingBottom: bottom + spacing.xs}]}
        >
          <Row
            title={term ? `Create “${term}”` : t('cluster.newCollectionTitle')}
            subtitle={t('cluster.newCollectionSubtitle')}
            busy={isCreating}
            onPress={() => (term ? onCreateNamed(term) : onOpenForm())}
          />
        </View>
      }
    >
      <SheetGrabber />
      {isCompact ? null : (
        <View style={styles.search}>
          <SearchField
            height={46}
            value={search}
            onChangeText={setSearch}
            placeholder={t('common.search')}
            accessibilityLabel={t('common.search')}
            enterKeyHint="search"
          />
        </View>
      )}
      <SheetScrollArea style={styles.list}>
        <TargetList
          ref={list}
          collections={found ?? []}
          bottomGap={isCompact ? spacing.xs : 0}
          header={
            onSelectProfile && !term ? (
              <Row
                title={t('common.saved')}
                subtitle={t('cluster.profileDisplaySubtitle')}
                thumbnail={<Logo width={16} height={16} color={colors.primary} />}
                onPress={onSelectProfile}
              />
            ) : undefined
          }
          emptyView={term && found && !hasFurther ? <NoSuchCollection /> : undefined}
          footer={
            // Also before the first letter, which would be looked for at once otherwise.
            hasFurther ? (
              <FurtherTargets
                term={term}
                listed={found ?? []}
                isTarget={isTarget}
                onSelect={onSelect}
              />
            ) : undefined
          }
          onSelect={onSelect}
          onCreateWithin={onOpenForm}
        />
      </SheetScrollArea>
    </AppSheet>
  )
}

const useStyles = createStyles(({colors, spacing}) => ({
  search: {
    paddingHorizontal: spacing.md,
    paddingBottom: spacing.sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
  },
  list: {flexShrink: 1},
  footer: {
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
    backgroundColor: colors.sheetBackground,
  },
}))
