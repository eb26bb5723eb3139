import {
  createSlice,
  type SliceCaseReducers,
  type ValidateSliceCaseReducers,
} from '@reduxjs/toolkit'
import { clearEditListingFields } from './editListingActions'

type FieldSlice<State, Reducers extends SliceCaseReducers<State>, Field extends string> = {
  /** The section and the field, as in "about/title". */
  name: Field
  initialState: State
  reducers: ValidateSliceCaseReducers<State, Reducers>
}

/** The slice behind one editor. It starts anew whenever a main editor closes. */
export const createFieldSlice = <
  State,
  Reducers extends SliceCaseReducers<State>,
  Field extends string,
>({
  name,
  initialState,
  reducers,
}: FieldSlice<State, Reducers, Field>) =>
  createSlice({
    name: `edit_listing/${name}` as const,
    initialState,
    reducers,
    extraReducers: (builder) => {
      builder.addCase(clearEditListingFields, () => initialState)
    },
  })
