import '@/platform/config'
import '@/platform/startTheme'
import '@/platform/localisation'
import {registerRootComponent} from 'expo'
import {App} from '@/shell/App'
import {startServices} from '@/shell/startServices'
import {BareGrid, BarePicture} from './Bare'

// One bundle for all of them, so that each has the same code to load.
const shown = new URLSearchParams(window.location.search).get('show')
const bare = {picture: BarePicture, grid: BareGrid}[shown ?? '']
if (!bare) startServices()
registerRootComponent(bare ?? App)
