import { openURL } from 'app/services/links/openURL'

/** The other side chooses the address: one of another kind could start an app, or script. */
export function openChatLink(address: string) {
  if (/^https?:\/\//i.test(address)) void openURL(address)
}
