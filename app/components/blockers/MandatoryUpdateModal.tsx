/*
 * Compares the installed version with a remotely configured minimum and, when it is too old,
 * covers the app with a dialog that leads to the store. Whether it is shown is decided at mounting
 * and held in state; after that a tap on the backdrop can close it, provided that a flag permits.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { getDismissibleUpgradeModalFlag, getMinimumAppVersion } from 'app/analytics/remoteConfig'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { DownloadIcon } from 'app/icons/namedIcons'
import { device } from 'app/platform/device/device'
import { Backdrop, Modal } from 'app/platform/views/modal'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { isVersionSupported } from './isVersionSupported'

const ids = testIDs.components.mandatoryUpdateModal

/** Asks the user to update an outdated version. The flags are those of the previous launch. */
export function MandatoryUpdateModal() {
  const { openAppStorePage } = useLinking()
  // Passed as a function so that the comparison runs on mounting and not with each render. Version
  // 1.2.3 with minimum 1.2.4 opens the dialog, an empty minimum does not. A value that changes
  // later has no effect until the component mounts again, as it does after a maintenance.
  const [isShown, setIsShown] = useState(
    () => !isVersionSupported(device.version, getMinimumAppVersion()),
  )
  // The flag is read at the moment of the tap. Dismissal lives in this state alone, so the dialog
  // can return at the next mount.
  const onDismiss = () => {
    if (getDismissibleUpgradeModalFlag()) setIsShown(false)
  }
  if (!isShown) return null
  return (
    <Modal transparent visible aria-label={localized('app.minimum_version_modal.title')}>
      <View style={styles.page}>
        <Backdrop style={styles.backdrop} onPress={onDismiss} />
        <View style={styles.card} testID={resolveTestID(ids.container)}>
          <View style={styles.upper}>
            <DownloadIcon width={32} />
            <Text
              style={styles.title}
              role="heading"
              aria-level={1}
              testID={resolveTestID(ids.title)}
            >
              {localized('app.minimum_version_modal.title')}
            </Text>
            <Text style={styles.message}>{localized('app.minimum_version_modal.content')}</Text>
          </View>
          <PrimaryButton onPress={openAppStorePage} testID={resolveTestID(ids.updateButton)}>
            {localized('app.minimum_version_modal.button.update')}
          </PrimaryButton>
        </View>
      </View>
    </Modal>
  )
}

/**
 * The suffix `80` is the alpha byte of a hex colour, 128 of 255 or about half, so `gray900` must
 * be a six-digit hex value. The card fills narrow pages: 300 wide less twice 24 leaves 252, below
 * its limit of 280.
 */
const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: `${colorTokens.gray900}80` },
  card: {
    width: '100%',
    maxWidth: 280,
    padding: 24,
    gap: 24,
    borderRadius: radiusTokens.rounded12,
    backgroundColor: colorTokens.baseWhite,
  },
  upper: { alignItems: 'center', gap: 12 },
  title: { ...typography.headline1M, textAlign: 'center' },
  message: { ...typography.body1Long, color: colorTokens.gray600, textAlign: 'center' },
})
