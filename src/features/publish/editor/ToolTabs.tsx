import {useTranslation} from 'react-i18next'
import {Pressable, Text, View} from 'react-native'
import {chosen} from '@/platform/accessibility'
import {createStyles, useTheme} from '@/platform/theme'
import {BlendIcon, CropIcon} from '@/ui/icons'

const TOOLS = {filter: BlendIcon, crop: CropIcon}

export type EditTool = keyof typeof TOOLS

type ToolTabsProps = {tool: EditTool; onChange: (tool: EditTool) => void}

export function ToolTabs({tool: current, onChange}: ToolTabsProps) {
  const {t} = useTranslation()
  const styles = useStyles()
  const {colors} = useTheme()

  return (
    <View role="tablist" style={styles.tabs}>
      {(Object.keys(TOOLS) as EditTool[]).map(tool => {
        const Icon = TOOLS[tool]
        const color = tool === current ? colors.primary : colors.tertiary
        const label = t(`publish.edit.tools.${tool}`)
        return (
          <Pressable
            key={tool}
            role="tab"
            accessibilityLabel={label}
            {...chosen(tool === current)}
            onPress={() => onChange(tool)}
            style={styles.tab}
          >
            <Icon size={22} color={color} />
            <Text numberOfLines={1} adjustsFontSizeToFit style={[styles.label, {color}]}>
              {label}
            </Text>
          </Pressable>
        )
      })}
    </View>
  )
}

const useStyles = createStyles(({spacing, typography}) => ({
  tabs: {flexShrink: 1, flexDirection: 'row', gap: spacing.sm},
  tab: {
    flexShrink: 1,
    minWidth: 48,
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing.xxs,
  },
  label: typography.caption,
}))
