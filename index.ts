// The order matters: a wrong build setting stops the start first. Updates are told only to who
// listens, from the moment on that any library reads their state. Then colours and language are
// chosen, before any screen draws.
import '@/platform/config'
import '@/platform/updates'
import '@/platform/startTheme'
import '@/platform/localisation'
import '@/shell/listeners'
import {registerRootComponent} from 'expo'
import {Gallery, isGalleryWanted} from '@/gallery'
import {App} from '@/shell/App'
import {startServices} from '@/shell/startServices'

startServices()
registerRootComponent(isGalleryWanted() ? Gallery : App)
