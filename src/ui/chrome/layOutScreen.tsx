import type {ReactElement} from 'react'
import {StyleSheet, View} from 'react-native'
import {ErrorBoundary} from './ErrorBoundary'
import {LoadErrorState} from './LoadErrorState'
import {ScreenHeader} from './ScreenHeader'
import {ScreenReach} from './ScreenReach'

type Navigation = {canGoBack: () => boolean; goBack: () => void}
type ScreenLayout = {children: ReactElement; navigation: Navigation}

/** The `screenLayout` of every navigator: a page that fails leaves the others standing. */
export function layOutScreen({children, navigation}: ScreenLayout) {
  return (
    <ScreenReach>
      <ErrorBoundary
        renderFault={tryAgain => <FailedScreen navigation={navigation} onRetry={tryAgain} />}
      >
        {children}
      </ErrorBoundary>
    </ScreenReach>
  )
}

function FailedScreen({navigation, onRetry}: {navigation: Navigation; onRetry: () => void}) {
  return (
    <View style={styles.page}>
      <ScreenHeader onBack={navigation.canGoBack() ? () => navigation.goBack() : undefined} />
      <LoadErrorState onRetry={onRetry} />
    </View>
  )
}

const styles = StyleSheet.create({page: {flex: 1}})
