import { useEffect } from 'react'
import {
  ActivityIndicator,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { BackButton } from 'app/components/buttons/BackButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

type ScreenLoaderProps = {
  containerStyle?: StyleProp<ViewStyle>
  /**
   * Shows the back button. Also called when the user chooses to go back in the error dialog. Pass a stable
   * function: a new one opens the dialog again.
   */
  goBack?: () => void
  /** If not empty, a dialog asks whether to go back or to wait. The text itself is not shown. */
  errorMessage?: string
  /** Says below the spinner that the request is being sent, and hides the back button. */
  loadingText?: boolean
  color?: string
}

/** Covers a screen while it loads or submits. In place of missing content use `BouncyLoader`. */
export function ScreenLoader({
  containerStyle,
  goBack,
  errorMessage,
  loadingText = false,
  color = colorTokens.purple600,
}: ScreenLoaderProps) {
  useEffect(() => {
    if (!errorMessage) return
    void showDialog(
      localized('components.screen_loader.problem'),
      localized('components.screen_loader.message'),
      [
        {
          text: localized('components.screen_loader.button.go_back'),
          style: 'cancel',
          onPress: goBack,
        },
        { text: localized('components.screen_loader.button.wait') },
      ],
    )
  }, [errorMessage, goBack])

  return (
    <View
      style={[styles.overlay, containerStyle]}
      testID={resolveTestID(testIDs.assets.loaderSpinnerContainer)}
    >
      <View style={styles.backRow}>
        {!!goBack && !loadingText && <BackButton onPress={goBack} style={styles.back} />}
      </View>
      <ActivityIndicator
        aria-label={localized('spoken.loading')}
        size={legacyTheme.loaderSize.small}
        color={color}
        testID={resolveTestID(testIDs.assets.loaderSpinner)}
      />
      {loadingText && (
        <Text style={styles.text}>{localized('components.screen_reader.loading_text')}</Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  overlay: {
    ...StyleSheet.absoluteFill,
    zIndex: 999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colorTokens.baseWhite,
    opacity: 0.75,
    // A double click on the button below would select the text of the whole screen.
    userSelect: 'none',
  },
  backRow: { position: 'absolute', top: 40, width: '100%', flexDirection: 'row' },
  back: { marginLeft: 15 },
  text: { ...legacyTheme.corvantiaHeadlines.H5, marginTop: 10, textAlign: 'center' },
})
