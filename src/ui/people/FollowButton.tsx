import {useTranslation} from 'react-i18next'
import {Button} from '@/ui/buttons'

type FollowButtonProps = {
  isFollowed: boolean
  fullWidth?: boolean
  onPress: () => void
}

/** In a row or on a card: follows a person or a collection, or no longer does. */
export function FollowButton({isFollowed, ...button}: FollowButtonProps) {
  const {t} = useTranslation()
  return (
    <Button
      {...button}
      size="small"
      variant={isFollowed ? 'secondary' : 'primary'}
      text={t(isFollowed ? 'common.following' : 'common.follow')}
    />
  )
}
