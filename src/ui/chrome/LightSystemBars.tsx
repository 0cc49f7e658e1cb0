import {NavigationBar} from 'expo-navigation-bar'
import {StatusBar} from 'expo-status-bar'

/** White signs in the phone's own bars, for as long as something dark lies behind both. */
export function LightSystemBars() {
  return (
    <>
      <StatusBar style="light" />
      <NavigationBar style="light" />
    </>
  )
}
