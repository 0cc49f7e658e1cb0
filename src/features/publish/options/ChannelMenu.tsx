import {useTranslation} from 'react-i18next'
import {channelTitle, SERVER_CHANNELS} from '@/data/repositories/homeChannels'
import {SheetMenuModal} from '@/ui/sheets'
import type {PostOptionsValue} from './postOptionsValue'

type ChannelMenuProps = Pick<PostOptionsValue, 'channel'> & {
  visible: boolean
  onChange: (changes: Partial<PostOptionsValue>) => void
  onClose: () => void
}

export function ChannelMenu({visible, channel, onChange, onClose}: ChannelMenuProps) {
  const {t} = useTranslation()
  const row = (key: string | null, label: string) => ({
    key: key ?? 'auto',
    label,
    isChosen: key === channel,
    onPress() {
      onChange({channel: key})
      onClose()
    },
  })
  const rows = [
    row(null, t('publish.compose.channelAuto')),
    ...SERVER_CHANNELS.map(key => row(key, channelTitle(key, t))),
  ]
  return (
    <SheetMenuModal
      visible={visible}
      onClose={onClose}
      label={t('publish.compose.channel')}
      groups={[rows]}
    />
  )
}
