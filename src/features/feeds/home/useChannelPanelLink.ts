import {useNavigation} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'
import {closeChannelPanel, setChannelPanelHandlers} from '../channels/channelPanelStore'

type ChannelPanelLink = {
  channels: readonly string[]
  selectedKey: string
  goToChannel: (index: number) => void
}

/** Lets the panel above all screens lead to a channel's page. */
export function useChannelPanelLink({channels, selectedKey, goToChannel}: ChannelPanelLink) {
  const navigation = useNavigation()
  const goTo = useEffectEvent((key: string) => goToChannel(channels.indexOf(key)))
  useEffect(() => setChannelPanelHandlers(selectedKey, key => goTo(key)), [selectedKey])

  useEffect(() => navigation.addListener('blur', closeChannelPanel), [navigation])
}
