import {useTheme} from '@/platform/theme'
import {Avatar, AvatarStack} from '@/ui/avatars'
import {Shelf} from '../Shelf'

const sizes = [
  'micro',
  'mini',
  'miniPlus',
  'extraSmall',
  'smallPlus',
  'small',
  'medium',
  'large',
] as const
const picture = {uri: '/favicon.ico'}
const users = ['ada', 'ben', 'cleo', 'dan', 'eve'].map(seed => ({seed}))

export function AvatarsRoom() {
  const {colors} = useTheme()

  return (
    <>
      <Shelf label="sizes">
        {sizes.map(size => (
          <Avatar key={size} size={size} seed={size} />
        ))}
      </Shelf>
      <Shelf label="a picture, a broken one, with a ring">
        <Avatar size="medium" source={picture} />
        <Avatar size="medium" source={{uri: '/missing.png'}} />
        <Avatar size="medium" seed="ada" borderColor={colors.primary} />
      </Shelf>
      <Shelf label="stacks">
        <AvatarStack avatars={users} />
        <AvatarStack avatars={users} max={5} />
        <AvatarStack avatars={users} frameColor={colors.alert} />
      </Shelf>
    </>
  )
}
