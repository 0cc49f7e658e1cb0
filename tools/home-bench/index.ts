import '@/platform/config'
import '@/platform/theme/startTheme'
import '@/platform/localisation'
import '@/shell/listeners'
import {registerRootComponent} from 'expo'
import {lazy} from 'react'
import {App} from '@/shell/App'
import {startServices} from '@/shell/startServices'
import {BarePicture} from './BarePicture'

// One bundle, so that app and picture have the same code to load. The grid brings its own elements.
const shown = new URLSearchParams(window.location.search).get('show')
if (shown === 'picture') {
  registerRootComponent(BarePicture)
} else if (shown === 'grid') {
  registerRootComponent(
    lazy(() => import('./BareGrid').then(({BareGrid}) => ({default: BareGrid}))),
  )
} else {
  startServices()
  registerRootComponent(App)
}
