import {useTranslation} from 'react-i18next'
import {Button} from '@/ui/buttons'

type FollowButtonProps = {
  /** Of whom or what is followed: lists have many such buttons. */
  name: string
  isFollowed: boolean
  fullWidth?: boolean
  onPress: () => void
}

/** In a row or on a card: follows a person or a collection, or no longer does. */
export function FollowButton({name, isFollowed, ...button}: FollowButtonProps) {
  const {t} = useTranslation()
  const text = t(isFollowed ? 'common.following' : 'common.follow')
  return (
    <Button
      {...button}
      size="small"
      variant={isFollowed ? 'secondary' : 'primary'}
      text={text}
      accessibilityLabel={`${text}, ${name}`}
    />
  )
}
