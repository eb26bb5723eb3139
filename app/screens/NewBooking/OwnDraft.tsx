/*
 * Gives a screen a store of its own that wraps the app's store: reads go through lookAtDraft, and
 * some actions through forDraft. ownDraft builds the route options that put this wrapper around
 * the screen.
 */
import type { Action } from '@reduxjs/toolkit'
import { useState, type ReactElement, type ReactNode } from 'react'
import { Provider, useStore } from 'react-redux'
import type { ScreenRoute } from 'app/navigation/screenRoutes'
import type { RootState } from 'app/session/rootState'
import { forDraft, lookAtDraft } from './bookingDrafts'

type Props = { listingId: string; children: ReactNode }

/** Its screen keeps to the booking of its own listing, also while the page of another one lies above. */
function OwnDraft({ listingId, children }: Props) {
  const store = useStore<RootState>()
  // Created once per mount, so the Provider keeps the same store. The key in ownDraft remounts it
  // for another listing.
  const [own] = useState(() => {
    const getState = () => lookAtDraft(store.getState(), listingId)
    const dispatch = <A extends Action>(action: A) => {
      // Functions and actions with `meta` pass unchanged; others are wrapped for this listing, but
      // only while its draft is covered.
      const isAddressed = typeof action === 'function' || 'meta' in action
      const isCovered = Boolean(getState().drafts.isCovered)
      return store.dispatch(isCovered && !isAddressed ? forDraft(listingId, action) : action)
    }
    return { ...store, getState, dispatch }
  })
  return <Provider store={own}>{children}</Provider>
}

/** For a route whose listing this param names. */
export const ownDraft = (param: string): Required<Pick<ScreenRoute, 'layout' | 'recordParam'>> => ({
  recordParam: param,
  layout: ({ route, children }): ReactElement => {
    const params = route.params as Record<string, string | undefined> | undefined
    const listingId = params?.[param] ?? ''
    return (
      <OwnDraft key={listingId} listingId={listingId}>
        {children}
      </OwnDraft>
    )
  },
})
