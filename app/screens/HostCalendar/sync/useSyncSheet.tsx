/*
 * Offers the introduction sheet each time the screen gains focus, and leaves it to the NUX manager
 * whether `show` is called.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { useStableCallback } from 'app/basics/useStableCallback'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { nuxKey } from 'app/components/tips/nuxKey'
import { useNuxManager } from 'app/components/tips/useNuxManager'
import { setNuxViewed } from 'app/screens/HostCalendar/connectCalendarSlice'
import { CalendarSyncNuxBottomSheet } from './CalendarSyncNuxBottomSheet'

/** Shows the introduction to external calendars when the host opens the calendar for the first time. */
export function useSyncSheet(isOffered: boolean) {
  const dispatch = useDispatch()
  const { consumeNuxIfAvailable } = useNuxManager()
  // A ref and not state, so a callback that is already waiting sees the change at once.
  const isShown = useRef(false)

  const show = () => {
    // Another check of the storage may be pending.
    if (isShown.current) return
    // Set before the sheet opens and never reset, so one mount shows it at most once.
    isShown.current = true
    openGenericSheet(<CalendarSyncNuxBottomSheet />, {
      showCloseButton: true,
      showHandle: false,
      roundedTopCorners: true,
    })
    dispatch(setNuxViewed())
  }
  // `show` is new on each render. A stable `offer` keeps the focus effect from running again each
  // time.
  const offer = useStableCallback<void>(
    () => void consumeNuxIfAvailable(nuxKey.CalendarSyncSheet, show),
  )
  useFocusEffect(
    useCallback(() => {
      if (isOffered) offer()
    }, [isOffered, offer]),
  )
}
