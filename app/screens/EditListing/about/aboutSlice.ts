/*
 * Keeps what the host has entered about recording devices until it is saved.
 */
import type { PayloadAction } from '@reduxjs/toolkit'
import { emptyText, filledText } from 'app/screens/EditListing/checkedText'
import { createFieldSlice } from 'app/screens/EditListing/createFieldSlice'

/** Cameras and other recording devices of the space. */
export const aboutSlice = createFieldSlice({
  name: 'about/security_devices',
  initialState: { hasCamerasRecordingDevices: false, description: emptyText },
  reducers: {
    // Switching the devices off leaves the description in place, so switching them on again brings
    // the text back.
    toggleHasCamerasRecordingDevices(state, { payload }: PayloadAction<boolean>) {
      state.hasCamerasRecordingDevices = payload
    },
    // filledText works out the validity anew with each change, so text and flag can't drift apart.
    changeDevicesDescription(state, { payload }: PayloadAction<string>) {
      state.description = filledText(payload)
    },
  },
})

export const { toggleHasCamerasRecordingDevices, changeDevicesDescription } = aboutSlice.actions
