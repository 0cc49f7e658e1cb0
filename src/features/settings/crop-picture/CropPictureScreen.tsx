import {StackActions} from '@react-navigation/native'
import {useTranslation} from 'react-i18next'
import {Text, useWindowDimensions, View} from 'react-native'
import {useSafeAreaInsets} from 'react-native-safe-area-context'
import {repositories} from '@/data/repositories/repositories'
import {refreshSessionUser} from '@/data/repositories/session/refreshSessionUser'
import {useSessionStore} from '@/data/repositories/session/sessionStore'
import {leavePage, type ScreenProps} from '@/platform/pages/navigation'
import type {RouteParams} from '@/platform/pages/routeParams'
import {createStyles, useTheme} from '@/platform/theme'
import {useOneAtATime} from '@/platform/useOneAtATime'
import {Button} from '@/ui/buttons'
import {useToastStore} from '@/ui/feedback'
import {SettingsPage} from '../form/SettingsPage'
import {CropWindow} from './CropWindow'
import {renderCropped} from './renderCropped'
import {useCropWindow} from './useCropWindow'
import {useLocalPicture} from './useLocalPicture'

/** The bar above the picture, and the hint and the button below it. */
const HEIGHT_OF_THE_REST = 168

/** Cuts a picture to a square: the user's own, or a collection's cover. */
export function CropPictureScreen({
  route: {params},
  navigation,
}: ScreenProps<'CropProfilePicture'>) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {spacing} = useTheme()
  const {width, height} = useWindowDimensions()
  const {top, bottom} = useSafeAreaInsets()
  const side = Math.round(Math.min(width, height) - 2 * spacing.md)
  const cropSize = Math.min(side, Math.round(height - top - bottom - HEIGHT_OF_THE_REST))
  const picture = useLocalPicture(params.imageUri)
  const {readZoom, ...window} = useCropWindow(cropSize)
  const {isBusy: saving, run: save} = useOneAtATime()

  async function saveCropped() {
    const {showError} = useToastStore.getState()
    let imageUri = params.imageUri
    try {
      if (picture) {
        const {uri, copy} = picture
        const cropped = {uri, pictureSize: copy, cropSize, zoom: readZoom(), side}
        imageUri = (await renderCropped(cropped)).uri
      }
    } catch {
      return showError({text: t('errors.cropFailed')})
    }
    try {
      if (params.mode === 'profile-avatar') await changeAvatar(imageUri)
      else await repositories.cluster.setCover(clusterIdOf(params.changeCoverRouteKey), imageUri)
    } catch {
      return showError({text: t('errors.pleaseTryAgain')})
    }
    if (params.mode === 'profile-avatar') leavePage(navigation)
    // A cover was chosen on the page beneath, which has done its part, too.
    else if (navigation.isFocused()) navigation.dispatch(StackActions.pop(2))
  }

  function clusterIdOf(changeCoverRouteKey: string): string {
    const {routes} = navigation.getState()
    const changeCover = routes.find(({key}) => key === changeCoverRouteKey)
    if (!changeCover) throw new Error('The page that knows the collection has gone')
    return (changeCover.params as RouteParams['ChangeCover']).clusterId
  }

  return (
    <SettingsPage
      title={params.title ?? t('settings.cropProfilePicture')}
      state={
        <>
          <View style={styles.middle}>
            <CropWindow
              uri={params.imageUri}
              copyUri={picture?.copy.uri}
              size={cropSize}
              {...window}
            />
            <Text style={styles.hint}>{t('settings.moveAndScale')}</Text>
          </View>
          <Button
            text={t('common.save')}
            // What cannot be read cannot be cut, and is passed on whole.
            loading={saving || picture === null}
            style={styles.save}
            onPress={() => save(saveCropped)}
          />
        </>
      }
    />
  )
}

/** Shows everywhere at once. */
async function changeAvatar(uri: string) {
  const userId = useSessionStore.getState().user?.id
  await repositories.profile.updateAvatar(uri)
  const {user, updateUser} = useSessionStore.getState()
  if (!user || user.id !== userId) return
  updateUser({...user, avatar: {uri}})
  void refreshSessionUser({force: true})
}

const useStyles = createStyles(({colors, spacing, typography}) => ({
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing.md},
  hint: {...typography.caption, textAlign: 'center', color: colors.tertiary},
  save: {margin: spacing.md},
}))
