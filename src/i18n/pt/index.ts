import type {Texts} from '../texts'
import {a11y} from './a11y'
import {activity} from './activity'
import {auth} from './auth'
import {canvas} from './canvas'
import {chat} from './chat'
import {cluster} from './cluster'
import {coachmarks} from './coachmarks'
import {comments} from './comments'
import {common} from './common'
import {community} from './community'
import {contactsSync} from './contactsSync'
import {creator} from './creator'
import {drawer} from './drawer'
import {element} from './element'
import {errors} from './errors'
import {explore} from './explore'
import {feed} from './feed'
import {history} from './history'
import {home} from './home'
import {maintenance} from './maintenance'
import {mock} from './mock'
import {notifications} from './notifications'
import {onboarding} from './onboarding'
import {onboardingInterests} from './onboardingInterests'
import {openDesktop} from './openDesktop'
import {postLogin} from './postLogin'
import {profile} from './profile'
import {publish} from './publish'
import {report} from './report'
import {search} from './search'
import {searchFilters} from './searchFilters'
import {settings} from './settings'
import {shop} from './shop'
import {toast} from './toast'
import {updateVersion} from './updateVersion'
import {verifiedProfile} from './verifiedProfile'
import {walkthrough} from './walkthrough'
import {welcome} from './welcome'

export const pt: Texts = {
  common,
  element,
  canvas,
  auth,
  onboardingInterests,
  postLogin,
  onboarding,
  welcome,
  walkthrough,
  home,
  contactsSync,
  feed,
  explore,
  search,
  coachmarks,
  profile,
  verifiedProfile,
  activity,
  cluster,
  settings,
  errors,
  notifications,
  searchFilters,
  maintenance,
  updateVersion,
  openDesktop,
  report,
  toast,
  shop,
  mock,
  chat,
  a11y,
  comments,
  drawer,
  creator,
  history,
  community,
  publish,
}
