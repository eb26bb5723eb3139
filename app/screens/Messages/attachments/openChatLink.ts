import { openURL } from 'app/services/links/openURL'

/** Where a web address leads: what stands before an "@" is only a name. */
export const getHost = (address: string) =>
  /^https?:\/\/(?:[^/\\?#]*@)?([^/\\?#]+)/i.exec(address)?.[1].toLowerCase()

/** The other side chooses the address: one of another kind could start an app, or script. */
export function openChatLink(address: string) {
  if (/^https?:\/\//i.test(address)) void openURL(address)
}
