import type {ComponentProps} from 'react'
import {View} from 'react-native'
import {createStyles} from '@/platform/theme'
import {Button} from '@/ui/buttons'

type ButtonProps = ComponentProps<typeof Button>

/** The way back, and on. */
export function TwoButtons({back, next}: {back: ButtonProps; next: ButtonProps}) {
  const styles = useStyles()
  return (
    <View style={styles.row}>
      <View style={styles.half}>
        <Button {...back} />
      </View>
      <View style={styles.half}>
        <Button {...next} />
      </View>
    </View>
  )
}

const useStyles = createStyles(({spacing}) => ({
  row: {flexDirection: 'row', gap: spacing.sm, paddingTop: spacing.md},
  half: {flex: 1},
}))
