import {NavigationContainer} from '@react-navigation/native'
import {createNativeStackNavigator} from '@react-navigation/native-stack'
import {act, fireEvent, render, screen, within} from '@testing-library/react'
import * as haptics from 'expo-haptics'
import {i18n} from '@/platform/localisation'
import {navigationRef} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {preferencesStore} from '@/platform/preferences'
import {IntroScreen} from './IntroScreen'

jest.mock('expo-haptics', () => ({
  ...jest.requireActual('expo-haptics'),
  selectionAsync: jest.fn(async () => {}),
  impactAsync: jest.fn(async () => {}),
}))

const Stack = createNativeStackNavigator()
const EmailStep = () => null
/** In small steps, since the screen answers a timer only after each of them. */
async function wait(ms: number) {
  for (let left = ms; left > 0; left -= 50) {
    await act(() => jest.advanceTimersByTimeAsync(Math.min(left, 50)))
  }
}
const startButton = () => screen.queryByRole('button', {name: 'Start'})
const press = (name: string) => fireEvent.click(screen.getByRole('button', {name}))
const clip = () => within(screen.getByTestId('intro-clip')).getByRole('img', {hidden: true})

beforeEach(async () => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  await i18n.changeLanguage('en')
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{headerShown: false}}>
        <Stack.Screen name={Routes.GET_STARTED} component={IntroScreen} />
        <Stack.Screen name={Routes.EMAIL} component={EmailStep} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
  await wait(1)
})

afterEach(() => jest.useRealTimers())

it('offers its button once the clip has played and the logo grows', async () => {
  await wait(1000)
  fireEvent.load(clip())
  await wait(3350)
  expect(startButton()).toBeNull()
  await wait(50)
  expect(startButton()).toBeTruthy()
})

it.each([
  ['fails', () => fireEvent.error(clip()), 1500],
  ['says nothing', () => {}, 4500],
])('starts all the same when the clip %s', async (_, happen, enough) => {
  happen()
  await wait(enough)
  expect(startButton()).toBeTruthy()
})

it('leads through its pages, of which only the present one is read out, to the sign-up', async () => {
  fireEvent.load(clip())
  await wait(5000)
  const isRead = (text: string) => !screen.getByText(text).closest('[aria-hidden="true"]')

  press('Start')
  await wait(1000)
  expect(isRead('Floral studies')).toBe(false)
  press('Start')
  await wait(1000)
  expect(isRead('Floral studies')).toBe(true)
  press('Start')
  await wait(1000)

  press('Get started')
  press('Get started')
  await wait(200)
  press('Get started')
  await wait(2000)
  const {routes} = navigationRef.getRootState()!
  expect(routes.map(({name}) => name)).toEqual([Routes.GET_STARTED, Routes.EMAIL])
  expect(routes.at(-1)?.params).toEqual({delayedAutoFocus: true})
})

it('lets its tiles float only while they are seen', async () => {
  fireEvent.load(clip())
  await wait(7000)
  const place = () => screen.getByTestId('intro-tile-blue').style.transform
  const earlier = place()
  await wait(500)
  expect(place()).not.toBe(earlier)

  press('Start')
  await wait(100)
  const atRest = place()
  await wait(500)
  expect(place()).toBe(atRest)
})

it('ticks along with the clip until haptics are switched off', async () => {
  fireEvent.load(clip())
  await wait(1050)
  expect(haptics.selectionAsync).toHaveBeenCalledTimes(11)

  preferencesStore.set({hapticsEnabled: false})
  await wait(5000)
  expect(haptics.selectionAsync).toHaveBeenCalledTimes(11)
  expect(haptics.impactAsync).not.toHaveBeenCalled()
  preferencesStore.set({hapticsEnabled: true})
})
