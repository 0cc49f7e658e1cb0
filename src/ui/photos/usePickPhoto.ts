import {useTranslation} from 'react-i18next'
import {
  type PickedImage,
  type PickOptions,
  pickImage,
  requestPickerAccess,
} from '@/platform/photos/photoPicker'
import {appAlert} from '@/ui/feedback'

/** Lets the user choose one of the phone's photos. Null when they turned back or may not. */
export function usePickPhoto(
  options: PickOptions = {quality: 1},
): () => Promise<PickedImage | null> {
  const {t} = useTranslation()

  return async () => {
    try {
      if (await requestPickerAccess()) return await pickImage(options)
      appAlert(t('errors.permissionRequired'), t('errors.cameraRollPermission'))
    } catch {
      appAlert(t('errors.error'), t('errors.pickImageFailed'))
    }
    return null
  }
}
