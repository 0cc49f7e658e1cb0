import type {ComponentType} from 'react'
import {Text, View} from 'react-native'
import {createStyles, useTheme} from '@/platform/theme'
import * as icons from '@/ui/icons'
import {Shelf} from '../Shelf'

type AnyIcon = ComponentType<{color: string; size?: number}>

const family = Object.entries(icons)
  .filter(([name]) => name !== 'createLucideIcon')
  .map(([name, Icon]) => [name, Icon as AnyIcon] as const)

export function IconsRoom() {
  const styles = useStyles()
  const {colors} = useTheme()

  return (
    <>
      <Shelf label="the family at 24">
        {family.map(([name, Icon]) => (
          <View key={name} style={styles.sample}>
            <Icon size={24} color={colors.primary} />
            <Text style={styles.name}>{name.replace(/Icon$/, '')}</Text>
          </View>
        ))}
      </Shelf>
      <Shelf label="at 16">
        {family.map(([name, Icon]) => (
          <Icon key={name} size={16} color={colors.primary} />
        ))}
      </Shelf>
      <Shelf label="focused, muted, with other eyes">
        <icons.HomeIcon color={colors.primary} focused />
        <icons.ChatTabIcon color={colors.primary} focused />
        <icons.CommunityIcon color={colors.primary} focused />
        <icons.BookmarkIcon color={colors.primary} focused />
        <icons.HeartIcon color={colors.alert} focused />
        <icons.GlobalIcon color={colors.primary} muted />
        <icons.WeChatIcon color={colors.primary} eyeColor={colors.background} />
      </Shelf>
    </>
  )
}

const useStyles = createStyles(({colors}) => ({
  sample: {width: 64, alignItems: 'center', gap: 4, paddingVertical: 6},
  name: {fontSize: 9, color: colors.tertiary},
}))
