import {useRoute} from '@react-navigation/native'
import {useCallback} from 'react'
import {useTranslation} from 'react-i18next'
import type {ElementTileItem} from '@/data/repositories/records/elements'
import {assetToLocalFile} from '@/platform/files/localFiles'
import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {pickImage, requestPickerAccess} from '@/platform/photos/photoPicker'
import {appAlert, useToastStore} from '@/ui/feedback'

/** Two ways to a new cover. Both lead on to the page that cuts it to a square. */
export function useChooseCover() {
  const {t} = useTranslation()
  const {key} = useRoute()

  const crop = useCallback(
    (imageUri: string | null) => {
      if (!imageUri) return
      navigate(Routes.CROP_PROFILE_PICTURE, {
        imageUri,
        title: t('settings.cropCover'),
        mode: 'cluster-cover',
        changeCoverRouteKey: key,
      })
    },
    [key, t],
  )

  /** Notes, and links without a picture, have nothing to show. */
  const chooseElement = useCallback(
    async ({image}: ElementTileItem) =>
      crop(typeof image === 'number' ? await assetToLocalFile(image) : image.uri),
    [crop],
  )

  async function choosePhoto() {
    try {
      if (!(await requestPickerAccess())) {
        return appAlert(t('errors.permissionRequired'), t('errors.cameraRollPermission'))
      }
      const photo = await pickImage({quality: 1})
      if (photo) crop(photo.uri)
    } catch {
      useToastStore.getState().showError({text: t('errors.pickImageFailed')})
    }
  }
  return {chooseElement, choosePhoto}
}
