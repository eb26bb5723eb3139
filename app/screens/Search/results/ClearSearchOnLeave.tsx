import { useNavigation } from '@react-navigation/native'
import { useEffect, useState, type ReactNode } from 'react'
import { Provider, useStore, type ReactReduxContextValue } from 'react-redux'
import { selectSearchFiltersOpen } from 'app/records/search/searchSelectors'
import { clearSearch } from 'app/records/search/searchSlice'
import type { RootState } from 'app/session/rootState'

type Store = ReactReduxContextValue<RootState>['store']

/** While frozen, the store returns its last state. */
function createFreezableStore(store: Store, isFrozen: (state: RootState) => boolean): Store {
  let lastState = store.getState()
  const getState = () => {
    const state = store.getState()
    if (!isFrozen(state)) lastState = state
    return lastState
  }
  return { ...store, getState }
}

/**
 * Clears the search when the screen is closed. That must happen immediately, because the next search may
 * start during the closing animation. The screen itself reads a frozen store, and still shows the old results.
 */
export function ClearSearchOnLeave({ children }: { children: ReactNode }) {
  const navigation = useNavigation()
  const store = useStore<RootState>()
  const [freezable] = useState(() => {
    let isLeaving = false
    const freezableStore = createFreezableStore(store, () => isLeaving)
    const freeze = () => {
      freezableStore.getState()
      isLeaving = true
    }
    return { store: freezableStore, freeze }
  })

  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        freezable.freeze()
        store.dispatch(clearSearch())
      }),
    [navigation, store, freezable],
  )

  return <Provider store={freezable.store}>{children}</Provider>
}

/** Each choice in the filters searches. The results below them re-render only once, when the filters close. */
export function FreezeUnderFilters({ children }: { children: ReactNode }) {
  const store = useStore<RootState>()
  const [freezableStore] = useState(() => createFreezableStore(store, selectSearchFiltersOpen))
  return <Provider store={freezableStore}>{children}</Provider>
}
