import type {ReactNode} from 'react'
import {StyleSheet} from 'react-native'
import {SafeAreaView} from '@/ui/chrome'

/** One layer of the frame: the ground lies beneath all of them. */
export function StepScreen({children}: {children: ReactNode}) {
  return <SafeAreaView style={styles.seeThrough}>{children}</SafeAreaView>
}

const styles = StyleSheet.create({seeThrough: {backgroundColor: 'transparent'}})
