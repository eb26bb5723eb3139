/*
 * Keeps one flag in the store, whether the tab bar is visible, which is true at first. The
 * selector needs the reducer mounted as `tabBar`.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { RootState } from 'app/session/rootState'

const tabBarSlice = createSlice({
  name: 'tabBar',
  initialState: { visible: true },
  reducers: {
    setTabBarVisibility(state, { payload }: PayloadAction<boolean>) {
      state.visible = payload
    },
  },
})

export const { setTabBarVisibility } = tabBarSlice.actions
export const tabBarReducer = tabBarSlice.reducer
export const selectTabBarVisibility = (state: RootState) => state.tabBar.visible
