import {type ReactNode, useState} from 'react'
import {View} from 'react-native'
import {useAnswer} from '@/platform/connection/useAnswer'
import {createStyles} from '@/platform/theme'
import {LogoSpinner} from '@/ui/buttons'
import {LoadErrorState} from '@/ui/chrome'

type Loading<Value> =
  | {value: Value; state: null}
  /** What the page shows until there is something to edit. */
  | {value: null; state: ReactNode}

/** Reads what a form edits, once. Without it nothing can be saved over what was not seen. */
export function useLoaded<Value extends object>(load: () => Promise<Value>): Loading<Value> {
  const [loadOnce] = useState(() => load)
  const {answer: value, hasFailed, retry} = useAnswer(loadOnce)

  if (value !== null) return {value, state: null}
  if (!hasFailed) return {value: null, state: <Loading />}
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
