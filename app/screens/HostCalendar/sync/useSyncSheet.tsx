import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { useStableCallback } from 'app/basics/useStableCallback'
import { openGenericSheet } from 'app/components/sheets/genericSheet'
import { nuxKey } from 'app/components/tips/nuxKey'
import { useNuxManager } from 'app/components/tips/useNuxManager'
import { setNuxViewed } from 'app/screens/HostCalendar/connectCalendarSlice'
import { CalendarSyncNuxBottomSheet } from './CalendarSyncNuxBottomSheet'

/** Shows the sheet on outside calendars when the host comes to the calendar for the first time. */
export function useSyncSheet(isOffered: boolean) {
  const dispatch = useDispatch()
  const { consumeNuxIfAvailable } = useNuxManager()
  const isShown = useRef(false)

  const show = () => {
    // Another look at the notes of the phone may be under way.
    if (isShown.current) return
    isShown.current = true
    openGenericSheet(<CalendarSyncNuxBottomSheet />, {
      showCloseButton: true,
      showHandle: false,
      roundedTopCorners: true,
    })
    dispatch(setNuxViewed())
  }
  const offer = useStableCallback<void>(
    () => void consumeNuxIfAvailable(nuxKey.CalendarSyncSheet, show),
  )
  useFocusEffect(
    useCallback(() => {
      if (isOffered) offer()
    }, [isOffered, offer]),
  )
}
