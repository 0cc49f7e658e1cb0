import {ApiError} from '@/data/client/apiError'
import {tokenStore, type TokenPair} from '@/data/client/auth/tokenStore'

/** Signs in with what the service grants, unless the user has got in by another way meanwhile. */
export async function takeTokens(grant: Promise<TokenPair>) {
  await tokenStore.whenReady()
  const tokensBefore = tokenStore.get()
  const tokens = await grant
  if (tokenStore.get() !== tokensBefore) throw new ApiError('Signed in meanwhile', 'graphql')
  tokenStore.set(tokens)
}
