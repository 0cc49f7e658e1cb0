import type {CombinedError} from '@urql/core'
import type {Answer} from './answer'

type Path = readonly (string | number)[]

/**
 * What an answer with errors did tell. Where the service failed it says null, which is no news of the
 * thing asked for and must not be remembered as such.
 */
export function answeredParts(data: Answer, error?: CombinedError): Answer | undefined {
  const paths = error?.graphQLErrors.map(({path}) => path) ?? []
  if (paths.includes(undefined)) return undefined
  return paths.reduce<unknown>((answer, path) => without(answer, path!), data) as Answer | undefined
}

/** The null may stand above the failed field, at the first object that is allowed to be null. */
function without(value: unknown, [step, ...rest]: Path): unknown {
  if (step === undefined || typeof value !== 'object' || value === null) return undefined
  const inner = without((value as Answer)[step], rest)
  return Array.isArray(value)
    ? value.map((item: unknown, i) => (i === step ? inner : item))
    : {...value, [step]: inner}
}
