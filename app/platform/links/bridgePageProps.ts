import type { Ref } from 'react'

export type BridgePageHandle = {
  /** Answers a call under the id that it named. Only a page of the same site as `url` hears it. */
  resultForCallback: (replyId: string, result: string) => void
}

export type BridgePageProps = {
  ref?: Ref<BridgePageHandle>
  url: string
  locale: string
  /** The page asks the app for things; without a single call it can't be of use. */
  needsBridge: boolean
  /** Every address that the page, or a frame in it, wants to open. False stops it. */
  onRequest: (address: string) => boolean
  /** The first load has ended, well or not. */
  onLoaded: () => void
  onError: () => void
}

/** A call reads like an address: "js-frame:getUserInfo:1". */
export const isBridgeCall = (address: string) => address.includes('js-frame')
