// The order matters: a wrong build setting stops the start first, then colours and language are
// chosen, before any screen draws.
import '@/platform/config'
import '@/platform/startTheme'
import '@/platform/localisation'
import '@/shell/listeners'
import {registerRootComponent} from 'expo'
import {Gallery, isGalleryWanted} from '@/gallery'
import {App} from '@/shell/App'
import {startServices} from '@/shell/startServices'

startServices()
registerRootComponent(isGalleryWanted() ? Gallery : App)
