// The order matters. A wrong build setting stops the start first. The phone tells the state of updates
// to the first library that asks, and later only what changes, so that we have to listen by then.
// Colours and language are chosen before any screen draws.
import '@/platform/config'
import '@/platform/errorReports'
import '@/platform/updates'
import '@/platform/theme/startTheme'
import '@/platform/localisation'
import '@/shell/listeners'
import {registerRootComponent} from 'expo'
import {Gallery, isGalleryWanted} from '@/gallery'
import {App} from '@/shell/App'
import {startServices} from '@/shell/startServices'

startServices()
registerRootComponent(isGalleryWanted() ? Gallery : App)
