import '@/platform/config'
import '@/platform/startTheme'
import '@/platform/localisation'
import {registerRootComponent} from 'expo'
import {App} from '@/shell/App'
import {startServices} from '@/shell/startServices'
import {BarePicture} from './BarePicture'

// One bundle, so that app and picture have the same code to load. The grid brings its own elements.
const shown = new URLSearchParams(window.location.search).get('show')
if (shown === 'picture') {
  registerRootComponent(BarePicture)
} else if (shown === 'grid') {
  void import('./BareGrid').then(({BareGrid}) => registerRootComponent(BareGrid))
} else {
  startServices()
  registerRootComponent(App)
}
