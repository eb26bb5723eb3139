/*
 * Shows three notification switches and, as long as the device hasn't granted notifications, a
 * banner that leads to the permission. The values are read from the push permissions in the store,
 * and no copy is kept here. A change dispatches `setPushPermissions` with just the field that was
 * switched, and the switch follows once the store has the new value. The banner and the switches
 * don't depend on each other: choices can be made and sent while the device still blocks
 * notifications.
 */
import { Fragment } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { Divider } from 'app/components/layout/Divider'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { WarningIcon } from 'app/icons/namedIcons'
import { GoBack } from 'app/navigation/navigationService'
import { requestPushPermission } from 'app/platform/device/push'
import { useOneSignal } from 'app/screens/Account/OneSignalProvider'
import { OwnProfilePlaceholder } from 'app/screens/Account/OwnProfilePlaceholder'
import { useOwnProfile } from 'app/screens/Account/useOwnProfile'
import { selectPushPermissions } from 'app/session/profileSelectors'
import { setPushPermissions } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { ToggleSetting } from './ToggleSetting'

const ids = testIDs.screens.notificationCenter

/**
 * The order here is the order on the screen. `field` is the name in the store and in the
 * dispatched payload, while `key` is the middle part of the text keys, as in
 * `notification_center_screen.alerts_and_recs.title`. `as const` keeps the literal types, so that
 * a misspelled `field` fails to compile at `current[field]`.
 */
const settings = [
  { field: 'transactional', key: 'account_activity', testID: ids.accountActivitySwitch },
  { field: 'alerts', key: 'alerts_and_recs', testID: ids.alertsSwitch },
  { field: 'inspire', key: 'offers_and_news', testID: ids.offersSwitch },
] as const

/** Lets the user choose which notifications the marketplace may send. */
export function NotificationSettings() {
  const dispatch = useDispatch()
  const ssoId = useAppSelector(ssoIdSelector)
  const profile = useOwnProfile()
  const permissions = useAppSelector(selectPushPermissions)
  const { granted } = useOneSignal()
  const { alerts, inspire, transactional } = permissions
  // A permission that is missing counts as off. If `alerts` is undefined, its switch is off, and
  // pressing it dispatches `{ alerts: true }`.
  const current = {
    alerts: Boolean(alerts),
    inspire: Boolean(inspire),
    transactional: Boolean(transactional),
  }

  // The placeholder stands in for the switches only if a user is known but the profile isn't there
  // yet, so that nobody changes values that haven't been loaded. The new value is the opposite of
  // the rendered one; the argument of `onValueChange` isn't used. Only `transactional` has the
  // warning, so the other two switch off without a question.
  return (
    <ScreenContainer>
      <ScrollView contentContainerStyle={styles.content}>
        <CloseButton onPress={GoBack} style={styles.close} />
        <Text role="heading" aria-level={1} style={styles.title}>
          {localized('notification_center_screen.title')}
        </Text>
        {!granted && <EnableBanner />}
        <Text role="heading" aria-level={2} style={styles.subtitle}>
          {localized('notification_center_screen.subtitle')}
        </Text>
        {ssoId && !profile ? (
          <OwnProfilePlaceholder ssoId={ssoId} />
        ) : (
          settings.map(({ field, key, testID }, index) => (
            <Fragment key={field}>
              {index > 0 && <Divider variant="extraSmall" />}
              <ToggleSetting
                title={localized(`notification_center_screen.${key}.title`)}
                description={localized(`notification_center_screen.${key}.description`)}
                value={current[field]}
                onValueChange={() =>
                  void dispatch(setPushPermissions({ [field]: !current[field] }))
                }
                testID={testID}
                hasWarning={field === 'transactional'}
              />
            </Fragment>
          ))
        )}
      </ScrollView>
    </ScreenContainer>
  )
}

/** Shown if the device doesn't allow notifications. */
const EnableBanner = () => (
  <View style={styles.banner} testID={resolveTestID(ids.enableBanner)}>
    <WarningIcon width={20} height={20} color={colorTokens.yellow900} />
    <Text style={styles.bannerText}>
      {localized('notification_center_screen.enable_banner.text')}
    </Text>
    <LinkButton
      highlighted={false}
      onPress={() => requestPushPermission({ fallbackToSettings: true })}
      textStyle={styles.bannerLink}
      containerStyle={styles.bannerButton}
      testID={resolveTestID(ids.enableLink)}
    >
      {localized('notification_center_screen.enable_banner.link_text')}
    </LinkButton>
  </View>
)

/**
 * The banner has no vertical padding of its own. Its height comes from the 12 above and below the
 * text or from the 44 of the button, whichever is larger, which also keeps the link easy to hit.
 * `flex: 1` lets a long text wrap instead of pushing the link out of the row.
 */
const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 16, paddingBottom: 32 },
  close: { alignSelf: 'flex-start' },
  title: { ...typography.headline4M, marginTop: 24, marginBottom: 24 },
  subtitle: { ...typography.headline2M, marginBottom: 24 },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    marginBottom: 24,
    paddingHorizontal: 12,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.yellow200,
  },
  bannerText: {
    ...typography.body1Long,
    flex: 1,
    paddingVertical: 12,
    color: colorTokens.yellow900,
  },
  bannerButton: { minHeight: 44, justifyContent: 'center' },
  bannerLink: { ...typography.body1MLink, color: colorTokens.yellow900 },
})
