import {useEffect, useState} from 'react'
import {useTranslation} from 'react-i18next'
import {StyleSheet, Text, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {leavePage, type ScreenProps} from '@/platform/pages/navigation'
import {useWorkingCopy} from '@/platform/photos/useWorkingCopy'
import {workingCopy} from '@/platform/photos/workingCopy'
import {useHideDynamicBar} from '@/platform/tab-bar/useHideDynamicBar'
import {createStyles, useTheme} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {HeaderControl} from '@/ui/chrome'
import {ChevronLeftIcon} from '@/ui/icons'
import {HEADER_CONTROL_SIZE} from '@/ui/layout'
import {usePublishStore} from '../draft/publishStore'
import type {MediaEdit} from '../publishMedia'
import {cropForRatio} from './cropRatios'
import {EditStage} from './EditStage'
import {FilterStrip} from './FilterStrip'
import {MediaRow} from './MediaRow'
import {RatioChips} from './RatioChips'
import {type EditTool, ToolTabs} from './ToolTabs'

/** Gives each photo of the post a filter and a crop. */
export function PublishEditScreen({navigation}: ScreenProps<'PublishEdit'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors, spacing} = useTheme()
  const {top, bottom} = useSafeAreaInsets()
  const media = usePublishStore(({draft}) => draft.media)
  const editIndex = usePublishStore(state => state.editIndex)
  const {updateEdit, setEditIndex, setAddingMore} = usePublishStore.getState()
  const [tool, setTool] = useState<EditTool>('filter')
  useHideDynamicBar()

  const index = Math.min(editIndex, media.length - 1)
  const medium = media[index]
  const photo = useWorkingCopy(medium?.uri)
  usePreparedNext(photo ? media[index + 1]?.uri : undefined)

  if (!medium) return null
  const {edit} = medium
  const change = (changes: Partial<MediaEdit>) => updateEdit(index, changes)

  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <View style={styles.header}>
        <HeaderControl label={t('common.back')} onPress={() => leavePage(navigation)}>
          <ChevronLeftIcon size={24} color={colors.primary} />
        </HeaderControl>
        {media.length > 1 && <Text style={styles.position}>{`${index + 1}/${media.length}`}</Text>}
        <View style={styles.counterweight} />
      </View>
      <EditStage
        photo={photo}
        edit={edit}
        isCropping={tool === 'crop'}
        onCrop={crop => change({crop})}
      />
      <MediaRow
        media={media}
        current={index}
        onSelect={setEditIndex}
        onAdd={() => {
          setAddingMore(true)
          navigation.navigate('PublishAlbum')
        }}
      />
      <View style={styles.panel}>
        {tool === 'filter' && photo && (
          <FilterStrip photo={photo} selected={edit.filter} onSelect={filter => change({filter})} />
        )}
        {tool === 'crop' && (
          <RatioChips
            selected={edit.crop.ratio}
            onSelect={ratio =>
              photo && change({crop: cropForRatio(ratio, photo.width, photo.height)})
            }
          />
        )}
      </View>
      <View style={[styles.footer, {paddingBottom: bottom + spacing.xs}]}>
        <ToolTabs tool={tool} onChange={setTool} />
        <Button
          text={t('publish.edit.next')}
          // Back to the words, if the user came from there.
          onPress={() => navigation.navigate('PublishCompose', undefined, {pop: true})}
        />
      </View>
    </View>
  )
}

/** By the time that the user comes to it, the photo is there. */
function usePreparedNext(uri: string | undefined) {
  useEffect(() => {
    if (uri) workingCopy(uri).catch(() => {})
  }, [uri])
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  screen: {flex: 1, backgroundColor: colors.background},
  header: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.xs,
  },
  position: {...typography.regularPlus, color: colors.primary},
  counterweight: {width: HEADER_CONTROL_SIZE},
  panel: {minHeight: 108, justifyContent: 'center', paddingVertical: spacing.xs},
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing.sm,
    paddingTop: spacing.xs,
    paddingHorizontal: spacing.md,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
  },
}))
