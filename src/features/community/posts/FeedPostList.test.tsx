import {service} from '@/data/repositories/testing/service'
import {StackActions} from '@react-navigation/native'
import {act, screen, waitFor} from '@testing-library/react'
import {useEffect} from 'react'
import {tokenStore} from '@/data/client/auth/tokenStore'
import {aCommunity} from '@/data/repositories/testing/aCommunity'
import {i18n} from '@/platform/localisation'
import type {ScreenProps} from '@/platform/pages/navigation'
import {renderScreen} from '@/ui/testing/renderScreen'
import {CommunityScreen} from '../page/CommunityScreen'

const filmWith = (postCount: number) => ({
  Community: {community: {__typename: 'Community', ...aCommunity('film', {postCount})}},
})

it('moves nobody who comes back from a post when others have published meanwhile', async () => {
  await i18n.changeLanguage('en')
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  const post = {__typename: 'MediaElementTile', id: 'a', post: {id: 'a'}}
  service.answers({
    ...filmWith(40),
    ChannelPosts: {channelElements: {items: [post], meta: {nextPageCursor: null}}},
  })
  let navigation!: ScreenProps<'CommunityDetail'>['navigation']
  renderScreen(
    'CommunityDetail',
    (props: ScreenProps<'CommunityDetail'>) => {
      useEffect(() => {
        navigation = props.navigation
      })
      return props.route.params.communityId ? <CommunityScreen {...props} /> : null
    },
    {communityId: 'film', name: 'Film'},
  )
  expect(await screen.findByText(/40 posts/)).toBeTruthy()
  await waitFor(() => expect(service.sent()).toContain('ChannelPosts'))

  await act(async () =>
    navigation.dispatch(StackActions.push('CommunityDetail', {communityId: ''})),
  )
  service.answers(filmWith(41))
  await act(async () => navigation.goBack())
  expect(await screen.findByText(/41 posts/)).toBeTruthy()
  await act(async () => {})
  expect(service.sent().filter(name => name === 'ChannelPosts')).toHaveLength(1)
})
