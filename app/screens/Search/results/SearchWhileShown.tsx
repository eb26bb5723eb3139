import { useNavigation } from '@react-navigation/native'
import { useEffect, useState, type ReactNode } from 'react'
import { Provider, useStore, type ReactReduxContextValue } from 'react-redux'
import { clearSearch } from 'app/screens/Search/searchSlice'
import type { RootState } from 'app/session/rootState'

type Store = ReactReduxContextValue<RootState>['store']

/** The same store, whose readers can be left with what they have seen last. */
function createHoldingStore(store: Store) {
  let held: RootState | undefined
  return {
    store: { ...store, getState: () => held ?? store.getState() },
    hold() {
      held = store.getState()
    },
  }
}

/**
 * Forgets the search when the screen leaves. That must happen at once, because the next search may
 * start while the screen still slides away; until it is gone it goes on showing the old one.
 */
export function SearchWhileShown({ children }: { children: ReactNode }) {
  const navigation = useNavigation()
  const store = useStore<RootState>()
  const [view] = useState(() => createHoldingStore(store))

  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        view.hold()
        store.dispatch(clearSearch())
      }),
    [navigation, store, view],
  )

  return <Provider store={view.store}>{children}</Provider>
}
