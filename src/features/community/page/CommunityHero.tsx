import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {Text} from 'react-native'
import type {Community} from '@/data/repositories/records/communities'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'
import {ON_IMAGE_BUTTON_BACKGROUND, ON_IMAGE_FOREGROUND, ON_IMAGE_MAIN_BUTTON} from '@/ui/cover'
import {readFirst} from '@/ui/top-layer'
import {UnfoldingText} from '@/ui/unfolding-text'
import {CommunityCover} from '../CommunityCover'
import {HeroCard} from './HeroCard'
import {HeroOwner} from './HeroOwner'

type CommunityHeroProps = {
  community: Community
  /** While the user's membership changes. */
  isPending: boolean
  onAction: () => void
  onOwnerPress: (userId: string) => void
  onHeight: (height: number) => void
}

export function CommunityHero({
  community,
  isPending,
  onAction,
  onOwnerPress,
  onHeight,
}: CommunityHeroProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {name, coverUrl, memberCount, postCount, owner} = community
  const description = community.description?.trim()
  const [isUnfolded, setUnfolded] = useState<boolean>()

  return (
    <HeroCard onHeight={onHeight} cover={<CommunityCover url={coverUrl} isUnfolded={isUnfolded} />}>
      <Text
        ref={readFirst}
        role="heading"
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.name}
      >
        {name}
      </Text>
      <HeroOwner
        owner={owner}
        stats={t('community.stats', {members: memberCount, posts: postCount})}
        onPress={onOwnerPress}
      />
      {description ? (
        <UnfoldingText
          text={description}
          numberOfLines={2}
          collapsedTextSuffix={t('verifiedProfile.bioSeeMoreSuffix')}
          containerStyle={styles.description}
          textStyle={styles.descriptionText}
          moreTextStyle={styles.more}
          onFold={setUnfolded}
        />
      ) : null}
      <ActionButton community={community} isPending={isPending} onPress={onAction} />
    </HeroCard>
  )
}

type ActionButtonProps = {community: Community; isPending: boolean; onPress: () => void}

function ActionButton({community, isPending, onPress}: ActionButtonProps) {
  const {t} = useTranslation()
  const {viewerIsOwner, viewerIsBanned, viewerIsMember} = community
  const action = {size: 'regular', fullWidth: true, loading: isPending, onPress} as const
  if (!viewerIsOwner && !viewerIsBanned && !viewerIsMember) {
    return <Button {...action} {...ON_IMAGE_MAIN_BUTTON} text={t('community.join')} />
  }
  const standing = viewerIsBanned ? 'community.banned' : 'community.joinedButton'
  return (
    <Button
      {...action}
      text={t(viewerIsOwner ? 'community.manage.title' : standing)}
      variant="transparent"
      backgroundColor={ON_IMAGE_BUTTON_BACKGROUND}
      textColor={ON_IMAGE_FOREGROUND}
      disabled={viewerIsBanned && !viewerIsOwner}
    />
  )
}

const useStyles = createStyles(({typography}) => ({
  name: {...typography.headingLarge, color: ON_IMAGE_FOREGROUND},
  description: {marginBottom: 0},
  descriptionText: {textAlign: 'left', color: ON_IMAGE_FOREGROUND},
  more: {color: 'rgba(255, 255, 255, 0.6)'},
}))
