import {CommonActions, useNavigation, useNavigationState, useRoute} from '@react-navigation/native'
import {useEffect} from 'react'
import {getEarlierRoute} from '../resume'

/** A resumed sign-up starts with a single screen. This gives it the step before, to go back to. */
export function useEarlierStepBeneath() {
  const navigation = useNavigation()
  const {name} = useRoute()
  const isAtBottom = useNavigationState(stack => stack.index === 0)

  useEffect(() => {
    const earlierRoute = isAtBottom && getEarlierRoute(name)
    if (!earlierRoute) return
    navigation.dispatch(stack =>
      CommonActions.reset({
        ...stack,
        index: stack.index + 1,
        routes: [{name: earlierRoute}, ...stack.routes],
      }),
    )
  }, [navigation, name, isAtBottom])
}
