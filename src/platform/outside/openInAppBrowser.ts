import {openInAppPage} from './links'

/** The addresses come from other people, so only web pages are opened. It never rejects. */
export async function openInAppBrowser(address: string): Promise<void> {
  if (isWebAddress(address)) await openInAppPage(address).catch(() => {})
}

export function isWebAddress(address: string): boolean {
  return /^https?:\/\//i.test(address)
}
