import {service} from '@/data/repositories/testing/service'
import {StackActions} from '@react-navigation/native'
import {act, fireEvent, screen, waitFor} from '@testing-library/react'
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

it('keeps the place of an owner who removes a post further down', async () => {
  await i18n.changeLanguage('en')
  tokenStore.set({accessToken: 'access', refreshToken: 'refresh'})
  const post = (id: string) => ({
    __typename: 'MediaElementTile',
    id,
    post: {
      __typename: 'Post',
      id,
      title: `Reel ${id}`,
      community: {__typename: 'Community', id: 'film', name: 'Film', viewerIsOwner: true},
    },
  })
  service.answers({
    ...filmWith(3),
    ChannelPosts: ({meta}) => ({
      channelElements: meta.pageCursor
        ? {items: [post('1'), post('2')], meta: {nextPageCursor: null}}
        : {items: [], meta: {nextPageCursor: 'later'}},
    }),
    RemoveCommunityPost: {community: {__typename: 'CommunityMutationGroup', removePost: true}},
  })
  renderScreen('CommunityDetail', CommunityScreen, {communityId: 'film', name: 'Film'})
  const press = async (name: string) => {
    const button = (await screen.findAllByRole('button', {name})).at(-1)
    await act(async () => fireEvent.click(button!))
  }
  const countQuestions = () => service.sent().filter(name => name === 'ChannelPosts').length

  await screen.findByText('Reel 2')
  const countBefore = countQuestions()
  await press('More')
  await press('Remove from community')
  await press('Remove from community')
  await waitFor(() => expect(screen.queryByText('Reel 2')).toBeNull())
  await screen.findByText('Post removed from community')
  expect(screen.getByText('Reel 1')).toBeTruthy()
  expect(countQuestions()).toBe(countBefore)
})
