import {
  BackdropBlur,
  Circle,
  Fill,
  FilterMode,
  Group,
  Image,
  MipmapMode,
  Path,
  Picture,
  rect,
  rrect,
  Shadow,
  type SkImage,
} from '@shopify/react-native-skia'
import type {Size} from '@/platform/geometry'
import {AVATAR_SIZE, layOutOwnerRow, PILL, PILL_BASELINE} from './pills'
import type {TextLine} from './textLine'
import type {CardTexts} from './useCardTexts'
import {WORDMARK} from './wordmark'

const ROW_MARGIN = 16
const FOUND_ON = {padding: 14, gap: 6, bottomOffset: 20}
const FALLBACK_AVATAR_COLOR = '#F0A0C9'
/** Avatars are many times larger than they are drawn. */
const FINE_SAMPLING = {filter: FilterMode.Linear, mipmap: MipmapMode.Linear}

/** Darkens what is light and lightens what is dark: white letters must stand out on any picture. */
const GLASS_COLOR = 'rgba(64,64,64,0.3)'

export type Branding = {texts: CardTexts; avatarImage: SkImage | null}

/** Whose pictures they are, and where they were found. */
export function BrandedOverlays({card, ...branding}: Branding & {card: Size}) {
  return (
    <>
      <OwnerStack {...branding} card={card} y={(card.height - PILL.height) / 2} />
      <FoundOn
        texts={branding.texts}
        centerX={card.width / 2}
        y={card.height - FOUND_ON.bottomOffset - PILL.height}
      />
    </>
  )
}

export function OwnerStack({
  card,
  y,
  texts: {name, by, user},
  avatarImage,
}: Branding & {card: Size; y: number}) {
  const widths = {name: name?.width, by: by.width, user: user.width}
  const row = layOutOwnerRow(widths, card.width - 2 * ROW_MARGIN)
  const transform = [
    {translateX: (card.width - row.width * row.scale) / 2},
    {translateY: y + (PILL.height * (1 - row.scale)) / 2},
    {scale: row.scale},
  ]

  return (
    <Group transform={transform}>
      {name ? (
        <>
          <Pill x={0} width={row.nameWidth} />
          <PillText line={name} x={PILL.horizontalPadding} />
          <PillText line={by} x={row.byX} />
        </>
      ) : null}
      <Pill x={row.userX} width={row.width - row.userX} />
      <Avatar image={avatarImage} x={row.avatarX} />
      <PillText line={user} x={row.userTextX} />
    </Group>
  )
}

type FoundOnProps = {texts: CardTexts; centerX: number; y: number}

export function FoundOn({texts: {foundOn}, centerX, y}: FoundOnProps) {
  const textWidth = foundOn.width + FOUND_ON.gap
  const width = textWidth + WORDMARK.width + 2 * FOUND_ON.padding
  const wordmarkPlace = [
    {translateX: FOUND_ON.padding + textWidth},
    {translateY: PILL_BASELINE - WORDMARK.height},
    {scale: WORDMARK.scale},
  ]

  return (
    <Group transform={[{translateX: centerX - width / 2}, {translateY: y}]}>
      <Pill x={0} width={width} />
      <PillText line={foundOn} x={FOUND_ON.padding} />
      {WORDMARK.path ? (
        <Path path={WORDMARK.path} color="white" transform={wordmarkPlace}>
          <Shadow
            dx={0}
            dy={1 / WORDMARK.scale}
            blur={4 / WORDMARK.scale}
            color="rgba(0,0,0,0.2)"
          />
        </Path>
      ) : null}
    </Group>
  )
}

/** Frosted glass over what lies behind. */
function Pill({x, width}: {x: number; width: number}) {
  const {height, borderRadius, blur} = PILL
  return (
    <BackdropBlur blur={blur} clip={rrect(rect(x, 0, width, height), borderRadius, borderRadius)}>
      <Fill color={GLASS_COLOR} />
    </BackdropBlur>
  )
}

function PillText({line, x}: {line: TextLine; x: number}) {
  const place = [{translateX: x}, {translateY: PILL_BASELINE}]
  return <Picture picture={line.picture} transform={place} />
}

function Avatar({image, x}: {image: SkImage | null; x: number}) {
  const radius = AVATAR_SIZE / 2
  const place = {x, y: PILL.height / 2 - radius, width: AVATAR_SIZE, height: AVATAR_SIZE}
  return (
    <Group clip={rrect(rect(place.x, place.y, place.width, place.height), radius, radius)}>
      <Circle cx={x + radius} cy={PILL.height / 2} r={radius} color={FALLBACK_AVATAR_COLOR} />
      <Image image={image} {...place} fit="cover" sampling={FINE_SAMPLING} />
    </Group>
  )
}
