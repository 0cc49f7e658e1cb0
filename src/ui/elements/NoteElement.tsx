import {LinearGradient} from 'expo-linear-gradient'
import {useMemo} from 'react'
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import {type NoteBlock, type NoteRun, parseNoteMarkdown} from './noteMarkdown'

/** How much of the window a note in a grid may take up. */
const MAX_TILE_SHARE = 0.18
/** Strangers write notes of any length; what lies beyond is never drawn. */
const TILE_LIMIT = {characters: 1_000, lines: 20}
const PAGE_LIMIT = {characters: 100_000, lines: 1_000}

type NoteElementProps = {
  markdown: string
  /** Larger, and as long as it is. */
  isOnDetailsView?: boolean
  style?: StyleProp<ViewStyle>
}

export function NoteElement({markdown, isOnDetailsView = false, style}: NoteElementProps) {
  const styles = useStyles()
  const window = useWindowDimensions()
  const isCapped = !isOnDetailsView && StyleSheet.flatten(style)?.height !== 'auto'
  const blocks = useMemo(() => {
    const {characters, lines} = isCapped ? TILE_LIMIT : PAGE_LIMIT
    const shown = markdown.slice(0, characters).split(/\r\n?|\n/, lines)
    return parseNoteMarkdown(shown.join('\n'))
  }, [markdown, isCapped])

  return (
    <View
      style={[
        isOnDetailsView ? styles.page : styles.tile,
        isCapped && [styles.cappedTile, {maxHeight: window.height * MAX_TILE_SHARE}],
        style,
      ]}
    >
      <View style={isCapped && styles.centred}>
        {blocks.map((block, index) => (
          <View key={index} style={index < blocks.length - 1 && spaceBelow(block)}>
            <Block block={block} isLarge={isOnDetailsView} />
          </View>
        ))}
      </View>
      {isCapped && <LowerEdge />}
    </View>
  )
}

/** Lets a long note fade into its tile, which would cut through a line. */
function LowerEdge() {
  const styles = useStyles()
  const {elevated} = useTheme().colors
  return <LinearGradient colors={[`${elevated}00`, elevated]} style={styles.lowerEdge} />
}

function Block({block, isLarge}: {block: NoteBlock; isLarge: boolean}) {
  const styles = useStyles()
  const body = isLarge ? styles.largeBody : styles.body

  if (block.kind === 'paragraph') return <Runs runs={block.runs} style={body} />
  if (block.kind === 'heading') {
    const large = block.level === 'h1' ? styles.largeTitle : styles.largeHeading
    return <Runs runs={block.runs} style={isLarge ? large : styles.heading} />
  }
  return block.items.map((runs, index) => (
    <View key={index} style={styles.item}>
      {block.isOrdered ? <Numeral number={index + 1} style={body} /> : <Bullet style={body} />}
      <Runs runs={runs} style={[body, styles.itemText]} />
    </View>
  ))
}

function Runs({runs, style}: {runs: NoteRun[]; style: StyleProp<TextStyle>}) {
  const styles = useStyles()
  return (
    <Text style={style}>
      {runs.map(({text, mark}, index) => (
        <Text key={index} style={mark && styles[mark]}>
          {text}
        </Text>
      ))}
    </Text>
  )
}

/** An unseen "99." gives all numerals of a list the same width. */
function Numeral({number, style}: {number: number; style: TextStyle}) {
  const styles = useStyles()
  return (
    <View>
      <Text style={[style, styles.unseen]} aria-hidden>
        99.
      </Text>
      <Text style={[style, styles.numeral]}>{number}.</Text>
    </View>
  )
}

function Bullet({style}: {style: TextStyle}) {
  const styles = useStyles()
  const {fontScale} = useWindowDimensions()
  return (
    <View style={[styles.bullet, {height: (style.lineHeight ?? 0) * fontScale}]}>
      <View style={styles.dot} />
    </View>
  )
}

function spaceBelow(block: NoteBlock) {
  return {marginBottom: block.kind === 'heading' ? 8 : 16}
}

const useStyles = createStyles(theme => {
  const {typography, colors} = theme
  const tile = {
    width: '100%',
    padding: 16,
    overflow: 'hidden',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.surfaceBorder,
  } as const

  return {
    tile,
    cappedTile: {height: '100%'},
    // Unlike centring by the container, it never cuts the first line of a long note.
    centred: {marginVertical: 'auto'},
    lowerEdge: {position: 'absolute', left: 0, right: 0, bottom: 0, height: 24},
    page: {
      width: '100%',
      padding: 16,
      paddingTop: 0,
      overflow: 'hidden',
      backgroundColor: colors.background,
    },
    body: {...typography.caption, lineHeight: 20, color: colors.primary},
    largeBody: {...typography.large, lineHeight: 25, color: colors.primary},
    heading: {...typography.heading.xs, lineHeight: 20, color: colors.primary},
    largeTitle: {...typography.heading.xl, lineHeight: 38, color: colors.primary},
    largeHeading: {...typography.heading.lg, lineHeight: 32, color: colors.primary},
    strong: {fontWeight: '600'},
    emphasis: {fontStyle: 'italic'},
    item: {flexDirection: 'row', gap: 12},
    // Without a minimum of its own, so that long words break in browsers too.
    itemText: {flexShrink: 1, minWidth: 0},
    unseen: {opacity: 0, fontWeight: '500'},
    numeral: {position: 'absolute', right: 0, fontWeight: '500', color: colors.tertiary},
    bullet: {width: 3, justifyContent: 'center'},
    dot: {width: 6, height: 6, borderRadius: 3, backgroundColor: colors.tertiary},
  }
})
