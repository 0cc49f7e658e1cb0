import {useNavigation} from '@react-navigation/native'
import {useEffect, useEffectEvent} from 'react'
import {closeChannelPanel, setChannelPanelHandlers} from '../channels/channelPanelStore'

type ChannelPanelLink = {selectedKey: string; goToKey: (key: string) => void}

/** Lets the panel above all screens lead to a channel's page. */
export function useChannelPanelLink({selectedKey, goToKey}: ChannelPanelLink) {
  const navigation = useNavigation()
  const goTo = useEffectEvent(goToKey)
  useEffect(() => setChannelPanelHandlers(selectedKey, key => goTo(key)), [selectedKey])

  useEffect(() => navigation.addListener('blur', closeChannelPanel), [navigation])
}
