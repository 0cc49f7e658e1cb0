import {type ReactNode, useEffect, useState} from 'react'
import {View} from 'react-native'
import {useRunOnReconnect} from '@/platform/connection/useRunOnReconnect'
import {createStyles} from '@/platform/theme'
import {LogoSpinner} from '@/ui/buttons'
import {LoadErrorState} from '@/ui/chrome'

type Loading<Value> =
  | {value: Value; state: null}
  /** What the page shows until there is something to edit. */
  | {value: null; state: ReactNode}

/** Reads what a form edits, once. Without it nothing can be saved over what was not seen. */
export function useLoaded<Value>(load: () => Promise<Value>): Loading<Value> {
  const [value, setValue] = useState<Value | null>(null)
  const [attempt, setAttempt] = useState({number: 1, hasFailed: false})
  const [loadOnce] = useState(() => load)

  useEffect(() => {
    let isWanted = true
    loadOnce().then(
      answer => isWanted && setValue(() => answer),
      () => isWanted && setAttempt(current => ({...current, hasFailed: true})),
    )
    return () => {
      isWanted = false
    }
  }, [loadOnce, attempt.number])

  const retry = () => setAttempt({number: attempt.number + 1, hasFailed: false})
  useRunOnReconnect(retry, attempt.hasFailed)

  if (value !== null) return {value, state: null}
  if (!attempt.hasFailed) return {value: null, state: <Loading />}
  return {value: null, state: <LoadErrorState onRetry={retry} style={ON_ANY_PAGE} />}
}

/** Forms stand on pages of several colours. */
const ON_ANY_PAGE = {backgroundColor: 'transparent'}

function Loading() {
  const styles = useStyles()
  return (
    <View style={styles.middle}>
      <LogoSpinner size={40} />
    </View>
  )
}

const useStyles = createStyles(() => ({
  middle: {flex: 1, alignItems: 'center', justifyContent: 'center'},
}))
