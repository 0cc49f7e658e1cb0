import {StackActions} from '@react-navigation/native'
import {act, fireEvent, render, screen} from '@testing-library/react'
import {useAppConfigStore} from '@/data/repositories/appConfig'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {aUser} from '@/data/repositories/testing/aUser'
import {emptyDraft} from '@/features/publish/draft/publishDraft'
import {usePublishStore} from '@/features/publish/draft/publishStore'
import {savedDrafts} from '@/features/publish/saved-drafts/savedDrafts'
import {i18n} from '@/platform/localisation'
import {navigate, navigationRef} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {useTabBarStore} from '@/platform/tab-bar/tabBarStore'
import {useTabReselectStore} from '@/platform/tab-bar/tabReselect'
import {App} from './App'

let mockFault: Error | undefined
jest.mock('@/features/settings/start/SettingsScreen', () => ({
  SettingsScreen() {
    if (mockFault) throw mockFault
    return 'All settings'
  },
}))

async function enter() {
  await i18n.changeLanguage('en')
  render(<App />)
  await act(async () => useSessionStore.getState().signIn(aUser('ada')))
}

afterEach(async () => {
  await act(async () => useSessionStore.getState().signOut())
})

it('shows the tabs to a signed-in user only', async () => {
  await enter()
  expect(screen.getByRole('tablist')).toBeTruthy()

  await act(async () => useSessionStore.getState().signOut())
  expect(screen.queryByRole('tablist')).toBeNull()
})

it('lets nobody past the update page until the service is content with this version', async () => {
  await enter()
  const demand = (minimalAppVersion: string | null) =>
    act(async () => useAppConfigStore.getState().apply({flags: {}, minimalAppVersion}))

  await demand('99.0')
  expect(screen.getByText('Update available')).toBeTruthy()
  expect(screen.queryByRole('tablist')).toBeNull()

  await demand('1.0')
  expect(screen.queryByText('Update available')).toBeNull()
  expect(screen.getByRole('tablist')).toBeTruthy()
})

it('keeps a post in progress among the drafts when an update is demanded', async () => {
  await enter()
  await act(async () => {
    usePublishStore.getState().start({...emptyDraft('media', {type: 'profile'}), title: 'Moss'})
    navigate('PublishCompose')
  })
  await act(async () => useAppConfigStore.getState().apply({flags: {}, minimalAppVersion: '99.0'}))
  expect(savedDrafts()).toMatchObject([{title: 'Moss'}])
  await act(async () => useAppConfigStore.getState().apply({flags: {}, minimalAppVersion: null}))
})

it('opens a tab under the finger, and tells its page when the tab is pressed again', async () => {
  await enter()
  const press = async (name: RegExp) => {
    const tab = screen.getByRole('tab', {name})
    await act(async () => {
      fireEvent.mouseDown(tab)
      // A touch counts as a press after a moment.
      await new Promise(resolve => setTimeout(resolve, 60))
      fireEvent.mouseUp(tab)
    })
  }
  const focusedTab = () => {
    const state = useTabBarStore.getState().tabNavProps?.state
    return state?.routes[state.index]?.name
  }

  await press(/^Chat/)
  expect(focusedTab()).toBe('Chat')
  expect(useTabReselectStore.getState().tokens.Chat).toBe(0)

  await press(/^Chat/)
  expect(useTabReselectStore.getState().tokens.Chat).toBe(1)
})

it.each(['ada', 'Following'])(
  'leads from "%s" in the menu to the own profile, though its tab was left with the followers of another',
  async entry => {
    await enter()
    const goTo = (tab: 'Home' | 'Profile') =>
      act(async () => navigate(Routes.MAIN_TABS, {screen: tab}))
    await goTo('Profile')
    for (const page of [Routes.PROFILE_ROOT, Routes.PROFILE_CONNECTIONS])
      await act(async () => navigationRef.dispatch(StackActions.push(page, {userId: 'bo'})))
    await goTo('Home')

    await act(async () => fireEvent.click(screen.getByRole('button', {name: 'Menu'})))
    await act(async () => fireEvent.click(screen.getByRole('button', {name: entry})))
    if (entry === 'Following') await act(async () => navigationRef.goBack())
    expect(navigationRef.getCurrentRoute()).toMatchObject({name: 'ProfileRoot', params: undefined})
  },
)

it('opens a page above one whose name ends in half an emoji', async () => {
  await enter()
  await act(async () => navigate('CommunityDetail', {communityId: 'moss', name: 'Moss \ud83c'}))
  await act(async () => navigate(Routes.SETTINGS))
  expect(screen.getByText('All settings')).toBeTruthy()
})

it('names a page that is still to be made, and shows none on the way back from another', async () => {
  await enter()
  await act(async () => navigate(Routes.WEB_VIEW))
  expect(screen.getByText('WebView')).toBeTruthy()
  await act(async () => navigationRef.goBack())

  await act(async () => navigate(Routes.EXPLORE, {screen: 'ChatNew'}))
  await act(async () => navigationRef.goBack())
  expect(screen.queryByText('ExploreRoot')).toBeNull()
  expect(navigationRef.getCurrentRoute()?.name).toBe(Routes.HOME_ROOT)
})

it('loses only the page that fails, and shows it when it works again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  mockFault = new Error('Something nobody thought of')
  await enter()
  await act(async () => navigate(Routes.SETTINGS))
  const retry = screen.getByRole('button', {name: 'Retry'})
  expect(screen.getByRole('tablist')).toBeTruthy()

  mockFault = undefined
  await act(async () => fireEvent.click(retry))
  expect(screen.getByText('All settings')).toBeTruthy()
})
