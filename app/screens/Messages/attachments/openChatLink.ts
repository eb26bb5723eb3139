import { openURL } from 'app/services/links/openURL'

/** The host that a URL leads to. What comes before an "@" is only a user name. */
export const getHost = (url: string) =>
  /^https?:\/\/(?:[^/\\?#]*@)?([^/\\?#]+)/i.exec(url)?.[1].toLowerCase()

/** Opens only http(s): the sender chooses the URL, and other schemes could start an app or run a script. */
export function openChatLink(url: string) {
  if (/^https?:\/\//i.test(url)) void openURL(url)
}
