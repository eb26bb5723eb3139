/*
 * Shows a dialog over a skeleton, with the expected end of the maintenance if there is one and a
 * link to the support portal. `maintenanceText` picks the sentence, and the component builds the
 * frame around it. On mounting it also hides the page's loader, because `AppLoader`, whose cleanup
 * does so on the web, is not mounted at that time.
 */
import { useLayoutEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { formatTimeUseCountry } from 'app/i18n/dates'
import { getDeviceLocale, localized, localizedWithArgs } from 'app/i18n/localized'
import { Modal } from 'app/platform/views/modal'
import { hidePageLoader } from 'app/platform/views/pageLoader'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { shadowStyles } from 'app/theme/shadowStyles'
import { typography } from 'app/theme/typography'
import { AppSkeleton } from './AppSkeleton'
import { MaintenanceIcon } from './MaintenanceIcon'

/** With the time of day at which the maintenance ends, when it is known. */
const maintenanceText = (time: number | null) =>
  time
    ? localizedWithArgs(
        'maintenance_modal.content',
        formatTimeUseCountry(getDeviceLocale(), new Date(time * 1000)),
      )
    : localized('maintenance_modal.content_variant')

/** Replaces the whole app. `time` is the expected end, a Unix timestamp in seconds. */
export function MaintenanceModal({ time }: { time: number | null }) {
  const { openSupportPortalLink } = useLinking()
  // A page that opens during the maintenance still shows its loader.
  useLayoutEffect(hidePageLoader, [])
  // `time` counts seconds and `Date` takes milliseconds: 1700000000 without the factor 1000 would
  // land in January 1970. A `time` of 0 is treated like null. The full stops after the text and
  // after the link are added here, so translations must come without one. `visible` is constant
  // and no close handler is passed, so the dialog goes when `AppBlockers` stops rendering this
  // component.
  return (
    <View style={styles.screen}>
      <AppSkeleton />
      <Modal transparent visible aria-label={localized('maintenance_modal.title')}>
        <View style={styles.center}>
          <View style={styles.card}>
            <MaintenanceIcon />
            <Text style={styles.title} role="heading" aria-level={1}>
              {localized('maintenance_modal.title')}
            </Text>
            <Text style={styles.content}>{`${maintenanceText(time)}.`}</Text>
            <Text style={styles.disclaimer}>
              {localized('maintenance_modal.disclaimer_1')}{' '}
              <Text role="link" style={styles.link} onPress={openSupportPortalLink}>
                {localized('maintenance_modal.disclaimer_2')}
              </Text>
              .
            </Text>
          </View>
        </View>
      </Modal>
    </View>
  )
}

/**
 * `screen` takes its height from `flex` because the skeleton is positioned absolutely and adds
 * none. The card starts as a square of 280 and grows in height with longer texts.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  center: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: 280,
    minHeight: 280,
    paddingVertical: 32,
    paddingHorizontal: 20,
    gap: 20,
    alignItems: 'center',
    borderRadius: radiusTokens.rounded12,
    backgroundColor: colorTokens.baseWhite,
    ...shadowStyles.shadowXl,
  },
  title: { ...typography.headline2M, textAlign: 'center' },
  content: { ...typography.body1Long, textAlign: 'center' },
  disclaimer: { ...typography.caption2, color: colorTokens.gray600, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
})
