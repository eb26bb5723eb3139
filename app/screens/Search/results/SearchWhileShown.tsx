import { useNavigation } from '@react-navigation/native'
import { useEffect, useState, type ReactNode } from 'react'
import { Provider, useStore, type ReactReduxContextValue } from 'react-redux'
import { selectSearchFiltersOpen } from 'app/records/search/searchSelectors'
import { clearSearch } from 'app/records/search/searchSlice'
import type { RootState } from 'app/session/rootState'

type Store = ReactReduxContextValue<RootState>['store']

/** A store whose readers are left with what they have seen last while it is held. */
function createFreezableStore(store: Store, isHeld: (state: RootState) => boolean): Store {
  let seen = store.getState()
  const getState = () => {
    const state = store.getState()
    if (!isHeld(state)) seen = state
    return seen
  }
  return { ...store, getState }
}

/**
 * Forgets the search when the screen leaves. That must happen at once, because the next search may
 * start while the screen still slides away; until it is gone it goes on showing the old one.
 */
export function SearchWhileShown({ children }: { children: ReactNode }) {
  const navigation = useNavigation()
  const store = useStore<RootState>()
  const [view] = useState(() => {
    let isLeaving = false
    const held = createFreezableStore(store, () => isLeaving)
    const leave = () => {
      held.getState()
      isLeaving = true
    }
    return { store: held, leave }
  })

  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        view.leave()
        store.dispatch(clearSearch())
      }),
    [navigation, store, view],
  )

  return <Provider store={view.store}>{children}</Provider>
}

/** Each tick in the filters searches. The results below them are drawn anew once, when the filters close. */
export function ResultsWhileSeen({ children }: { children: ReactNode }) {
  const store = useStore<RootState>()
  const [view] = useState(() => createFreezableStore(store, selectSearchFiltersOpen))
  return <Provider store={view}>{children}</Provider>
}
