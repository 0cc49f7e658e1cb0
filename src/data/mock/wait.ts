export function wait(ms: number): Promise<void> {
  return new Promise(resolve => setTimeout(resolve, ms))
}

/** An answer that takes as long as a service would. */
export async function after<Answer>(ms: number, answer: Answer): Promise<Answer> {
  await wait(ms)
  return answer
}
