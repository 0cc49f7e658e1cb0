import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Text, useWindowDimensions, View} from 'react-native'
import type {IntroCollection} from '@/data/repositories/records/intro'
import {useIntroContent} from '@/data/repositories/repositories'
import {createStyles} from '@/platform/theme'
import {formatCompactCount} from '@/ui/elements'
import {AppImage} from '@/ui/images'

const SIDES = 40
const GAP = 20
const PICTURE_GAP = 12
const TEXT_HEIGHT = 40
const PICTURE_HEIGHT_RATIO = 4 / 3

/** Four collections, as they look once somebody has filled them. */
export function ImageGrid() {
  const styles = useStyles()
  const {collections} = useIntroContent()
  const {width} = useWindowDimensions()
  const [height, setHeight] = useState(Infinity)
  const pictureWidth = fittingPictureWidth(width, height)

  return (
    <View
      style={styles.grid}
      onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height || Infinity)}
    >
      {collections.map(collection => (
        <CollectionCell key={collection.id} collection={collection} width={pictureWidth} />
      ))}
    </View>
  )
}

function CollectionCell({collection, width}: {collection: IntroCollection; width: number}) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {image, title, elementCount} = collection

  return (
    <View style={[styles.cell, {width}]}>
      <AppImage
        source={image}
        contentFit="cover"
        style={{width, height: width * PICTURE_HEIGHT_RATIO}}
      />
      <View style={styles.texts}>
        <Text {...PICTURED_TEXT} style={styles.title}>
          {title}
        </Text>
        <Text {...PICTURED_TEXT} style={styles.count}>
          {formatCompactCount(elementCount)} {t('common.elements')}
        </Text>
      </View>
    </View>
  )
}

// It belongs to the picture, and shrinks with it.
const PICTURED_TEXT = {numberOfLines: 1, adjustsFontSizeToFit: true, allowFontScaling: false}

/** As wide as two cells allow, and on short screens as high as two rows do. */
export function fittingPictureWidth(windowWidth: number, height: number): number {
  const pictureHeight = (height - GAP) / 2 - PICTURE_GAP - TEXT_HEIGHT
  return Math.min((windowWidth - SIDES - GAP) / 2, pictureHeight / PICTURE_HEIGHT_RATIO)
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  grid: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    alignContent: 'center',
    gap: GAP,
    paddingHorizontal: spacing.lg,
  },
  cell: {gap: PICTURE_GAP},
  texts: {height: TEXT_HEIGHT},
  title: {...typography.regularPlus, color: colors.primary, textAlign: 'center'},
  count: {...typography.caption, color: colors.tertiary, textAlign: 'center'},
}))
