import { combineReducers, configureStore } from '@reduxjs/toolkit'
import { reducers } from 'app/store/reducers'
import type { RootState } from 'app/session/rootState'
import { editListingListeners } from './editListingState'
import {
  changeNickname,
  changeSpace,
  clearNickname,
  submitChangeSpaceNickname,
  submitChangeSpaceNicknameSuccess,
} from './editSpaceNicknameSlice'

function createStore() {
  const store = configureStore({
    reducer: combineReducers(reducers),
    middleware: (standard) => standard().concat(editListingListeners),
  })
  const read = <T>(selector: (state: RootState) => T) => selector(store.getState())
  return { dispatch: store.dispatch, read }
}

test('a nickname can be saved once the host has typed one', () => {
  const { dispatch, read } = createStore()
  const canSubmit = () => read((state) => state.editSpaceNickname.enableSubmitting)
  dispatch(changeSpace({ nickname: 'Attic', spaceId: '1' }))
  expect(canSubmit()).toBe(false)
  dispatch(changeNickname(' '))
  expect(canSubmit()).toBe(true)
  dispatch(changeNickname(''))
  expect(canSubmit()).toBe(false)
  // Shortened, but not enough.
  dispatch(changeNickname('x'.repeat(25)))
  expect(canSubmit()).toBe(false)
  dispatch(changeNickname('x'.repeat(24)))
  expect(canSubmit()).toBe(true)
})

test('a nickname that could not be stored is offered again, for its own space', () => {
  const { dispatch, read } = createStore()
  const open = (spaceId: string) => {
    dispatch(changeSpace({ nickname: 'Stored', spaceId }))
    return read((state) => state.editSpaceNickname)
  }
  open('1')
  dispatch(changeNickname('Attic'))
  dispatch(submitChangeSpaceNickname())
  dispatch(clearNickname())
  expect(open('2')).toMatchObject({ nickname: 'Stored', enableSubmitting: false })
  expect(open('1')).toMatchObject({ nickname: 'Attic', enableSubmitting: true })
  dispatch(submitChangeSpaceNicknameSuccess())
  expect(open('1')).toMatchObject({ nickname: 'Stored' })
})
