/** Takes the functions that are to run on the phone's second thread, and refuses those that can't. */
export const workletsModule = {
  createSerializableString: text => ({text}),
  createSerializableArray: elements => ({elements}),
  createSerializableObject: members => ({members}),
  // Native functions work on both threads. The stand-in's have every member that is asked for.
  createSerializableNonWorkletFunction: call => ({isOfFirstThread: !('isNative' in call)}),
  createSerializableWorklet(worklet) {
    refuseCallsOfFirstThread(worklet)
    return {}
  },
  // Nothing moves here, so moving values stay as they began.
  synchronizableGetDirty: () => false,
}

/** Reanimated's own ask first which thread they are on. */
const isOfLibrary = /^\(function \w+_reactNative/

/** Such a call ends the app on a phone. A browser has but one thread, and forgives it. */
function refuseCallsOfFirstThread({__closure, __initData}) {
  const {text: code} = __initData.members.code
  if (isOfLibrary.test(code)) return
  const [, names = ''] = /let\[([^\]]*)\]=this\.__closure/.exec(code) ?? []
  for (const [index, name] of names.split(',').entries()) {
    const isCalled = new RegExp(`(?<![\\w$.])${name.replaceAll('$', '\\$')}\\(`).test(code)
    if (isCalled && __closure?.elements[index]?.isOfFirstThread) {
      throw new Error(`${name} is no worklet, but is called by one: ${code}`)
    }
  }
}
