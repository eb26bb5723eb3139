import type { Ref } from 'react'

export type BridgePageHandle = {
  /** Returns the result of the call with this id. Only a page with the origin of `url` receives it. */
  resultForCallback: (replyId: string, result: string) => void
}

export type BridgePageProps = {
  ref?: Ref<BridgePageHandle>
  url: string
  locale: string
  /** The page needs the app: in a browser it counts as an error if no call arrives. */
  needsBridge: boolean
  /** Called with every URL that the page, or a frame in it, wants to open. False blocks it. */
  onRequest: (url: string) => boolean
  /** A load has ended, successfully or not. */
  onLoaded: () => void
  onError: () => void
}

/** Calls are encoded as URLs: "js-frame:getUserInfo:1". */
export const isBridgeCall = (url: string) => url.includes('js-frame')
