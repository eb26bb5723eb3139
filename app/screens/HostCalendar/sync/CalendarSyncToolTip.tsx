/*
 * Shows a tooltip for the calendar sync once the gate is open, the introduction sheet has been
 * consumed and the store doesn't mark the tip as viewed. When the screen gains focus, or the gate
 * or that mark changes while it is focused, `check` either hides the tooltip or passes `show` to
 * the NUX manager. `show` waits for a moment before it makes the tooltip visible. Both buttons
 * mark the tip as viewed, and one of them also opens the sync.
 */
import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch, useStore } from 'react-redux'
import { useStableCallback } from 'app/basics/useStableCallback'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { ToolTip } from 'app/components/text/ToolTip'
import { nuxKey } from 'app/components/tips/nuxKey'
import { useNuxManager } from 'app/components/tips/useNuxManager'
import { localized } from 'app/i18n/localized'
import { useGate } from 'app/platform/experiments/useExperiments'
import { selectNuxViewed } from 'app/screens/HostCalendar/connectCalendarSelectors'
import { setNuxViewed } from 'app/screens/HostCalendar/connectCalendarSlice'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { CalendarSyncNewBadge } from './CalendarSyncNewBadge'
import { useOpenCalendarSync } from './useOpenCalendarSync'

const ids = testIDs.screens.hostCalendar.tips
const texts = 'host_calendar.sync.nux'
const SHOW_DELAY = 500

/** Points at the menu. Shown once, on an app start after the one that has shown the introduction sheet. */
export function CalendarSyncToolTip() {
  const dispatch = useDispatch()
  const store = useStore<RootState>()
  const openCalendarSync = useOpenCalendarSync()
  const { consumeNuxIfAvailable, hasNuxBeenConsumed } = useNuxManager()
  const canSync = useGate('mobile_cal_sync')
  const isNuxViewed = useAppSelector(selectNuxViewed)
  const [isVisible, setIsVisible] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // The empty dependency list makes this cleanup run on unmounting, so a pending timer can't set
  // the state of a component that is gone.
  useEffect(() => () => clearTimeout(timer.current), [])

  const show = () => {
    timer.current = setTimeout(() => {
      // The flag is read from the store again because the host may have opened the menu during the
      // delay. The `isNuxViewed` of the render that started the timer would still be false.
      if (!selectNuxViewed(store.getState())) setIsVisible(true)
    }, SHOW_DELAY)
  }
  // The focus effect depends on this function, so its identity has to stay the same between
  // renders. A new one each time would repeat the check after every render.
  const check = useStableCallback<boolean>(async (isViewed) => {
    const isSheetSeen = await hasNuxBeenConsumed(nuxKey.CalendarSyncSheet)
    // As long as the sheet hasn't been seen, the tooltip's own NUX isn't consumed here, so it
    // stays available for a later check.
    if (!isSheetSeen || isViewed) setIsVisible(false)
    else consumeNuxIfAvailable(nuxKey.CalendarSyncTooltip, show)
  })
  useFocusEffect(
    useCallback(() => {
      if (canSync) check(isNuxViewed)
      // Opening the menu changes `isNuxViewed`, which hides the tooltip.
    }, [canSync, isNuxViewed, check]),
  )

  // Both steps are needed: the flag in the store makes later checks hide the tooltip, and the
  // local state hides it at once, without waiting for the asynchronous check.
  const dismiss = () => {
    dispatch(setNuxViewed())
    setIsVisible(false)
  }
  if (!isVisible) return null
  return (
    <ToolTip
      style={styles.place}
      triangleColor={colorTokens.gray400}
      rectangleStyle={styles.bubble}
    >
      <View style={styles.content}>
        <View style={styles.header}>
          <CalendarSyncNewBadge />
          <CloseButton onPress={dismiss} testID={resolveTestID(ids.closeButton)} />
        </View>
        <Text style={typography.headline2M}>{localized(`${texts}.tooltip_title`)}</Text>
        <Text style={typography.body2}>{localized(`${texts}.desc`)}</Text>
        <PrimaryButton
          titleStyle={styles.button}
          onPress={() => {
            dismiss()
            openCalendarSync()
          }}
          testID={resolveTestID(ids.syncButton)}
        >
          {localized(`${texts}.cta_button`)}
        </PrimaryButton>
      </View>
    </ToolTip>
  )
}

/**
 * iOS draws the shadow from the `shadow` properties and Android from `elevation`, so adjust them
 * together.
 */
const styles = StyleSheet.create({
  place: { top: -5, right: 28 },
  bubble: {
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    backgroundColor: colorTokens.baseWhite,
    shadowColor: colorTokens.baseBlack,
    shadowOpacity: 0.1,
    shadowOffset: { width: 0, height: 4 },
    shadowRadius: 4,
    elevation: 4,
  },
  content: { width: 220, gap: 8, paddingVertical: 8 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  button: { ...typography.body2M, color: colorTokens.baseWhite },
})
