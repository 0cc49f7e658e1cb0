/** Gives a function that runs tasks one after another, whether those before succeed or fail. */
export function takeTurns() {
  let lastTask: Promise<unknown> = Promise.resolve()

  return function inTurn<Result>(task: () => Promise<Result>): Promise<Result> {
    const result = lastTask.then(task)
    lastTask = result.catch(() => {})
    return result
  }
}
