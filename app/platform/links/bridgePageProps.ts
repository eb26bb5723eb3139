import type { Ref } from 'react'

export type BridgePageHandle = {
  /** Gives the page the answer to a call, under the id that the call named. */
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
  /** The address at the top has begun or finished to load. */
  onPage: (address: string) => void
  /** The first load has ended, well or not. */
  onLoaded: () => void
  onError: () => void
}

/** A call reads like an address: "js-frame:getUserInfo:1". */
export const isBridgeCall = (address: string) => address.includes('js-frame')
