import {useEffect} from 'react'
import {useTranslation} from 'react-i18next'
import {dismissKeyboard, onKeyboardShown} from '@/platform/device'
import {openOutside} from '@/platform/outside/links'
import {PLAY_STORE_URL} from '@/platform/outside/webLinks'
import {onHardwareBack} from '@/platform/pages/hardwareBack'
import {Button} from '@/ui/buttons'
import {GateScreenLayout} from './GateScreenLayout'

/** There is no way past this page but the store. */
export function UpdateVersionPage() {
  const {t} = useTranslation()
  useEffect(() => onHardwareBack(() => true), [])
  useEffect(() => onKeyboardShown(dismissKeyboard), [])

  return (
    <GateScreenLayout
      page="update"
      title={t('updateVersion.title')}
      subtitle={t('updateVersion.subtitle')}
      titleNumberOfLines={2}
    >
      <Button
        text={t('updateVersion.action')}
        onPress={() => openOutside(PLAY_STORE_URL).catch(() => {})}
      />
    </GateScreenLayout>
  )
}
