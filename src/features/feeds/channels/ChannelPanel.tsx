import {useTranslation} from 'react-i18next'
import {channelTitle, isFixedChannel} from '@/data/repositories/homeChannels'
import {useHasSettled} from '@/platform/useHasSettled'
import {useToastStore} from '@/ui/feedback'
import {closeChannelPanel, useChannelPanelStore} from './channelPanelStore'
import {MIN_MY_CHANNELS} from './channels'
import {useHomeChannels} from './homeChannelsStore'
import {PinBoardPanel} from './pin-board/PinBoardPanel'

/** Stands above all screens, and opens wherever the home screen asks for it. */
export function GlobalChannelPanel() {
  const open = useChannelPanelStore(panel => panel.open)
  const activeKey = useChannelPanelStore(panel => panel.activeKey)
  const {mine, others, setMine} = useHomeChannels()
  const isNeeded = useHasSettled(open)
  if (!isNeeded) return null

  function select(key: string) {
    closeChannelPanel()
    useChannelPanelStore.getState().select?.(key)
  }

  return (
    <ChannelPanel
      visible={open}
      mine={mine}
      others={others}
      activeKey={activeKey}
      onSelect={select}
      onChange={setMine}
      onClose={closeChannelPanel}
    />
  )
}

type ChannelPanelProps = {
  visible: boolean
  mine: readonly string[]
  others: readonly string[]
  activeKey: string | null
  onSelect: (key: string) => void
  onChange: (mine: readonly string[]) => void
  onClose: () => void
}

function ChannelPanel({mine, onChange, ...board}: ChannelPanelProps) {
  const {t} = useTranslation()

  function remove(key: string) {
    if (mine.length > MIN_MY_CHANNELS) onChange(mine.filter(other => other !== key))
    else useToastStore.getState().showError({text: t('home.channelPanel.minReached')})
  }

  return (
    <PinBoardPanel
      {...board}
      mine={mine}
      labels={{
        title: t('home.channelPanel.title'),
        others: t('home.channelPanel.recommended'),
        othersHint: t('home.channelPanel.tapToAdd'),
      }}
      titleOf={key => channelTitle(key, t)}
      isFixed={isFixedChannel}
      onAdd={key => onChange([...mine, key])}
      onRemove={remove}
      onReorder={onChange}
    />
  )
}
