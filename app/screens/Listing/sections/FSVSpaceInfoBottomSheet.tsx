/*
 * Shows one picture of a space across the sheet, with a close button below it. The picture is
 * asked for at a fixed size, while its frame may shrink in height so that the button stays in
 * view.
 */
import { StyleSheet, View } from 'react-native'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { localized } from 'app/i18n/localized'
import { radiusTokens } from 'app/theme/radiusTokens'
import { windowWidth } from 'app/theme/window'

/**
 * Worked out once when the module loads: a window 390 wide gives 358. The image and its frame
 * share the value, so they stay equally wide.
 */
const IMAGE_WIDTH = windowWidth - 32
const IMAGE_HEIGHT = 493

/** A large picture of the room. */
export function FSVSpaceInfoBottomSheet({ imageId }: { imageId: string }) {
  return (
    <View style={styles.sheet}>
      <View style={styles.frame}>
        <CloudinaryImage
          imageId={imageId}
          width={IMAGE_WIDTH}
          height={IMAGE_HEIGHT}
          styles={styles.picture}
        />
      </View>
      <PrimaryButton onPress={() => closeGenericSheet()}>
        {localized('common.actions.close')}
      </PrimaryButton>
    </View>
  )
}

/**
 * The picture's maxHeight of 100% makes it follow the frame when that shrinks below 493.
 */
const styles = StyleSheet.create({
  sheet: { flex: 1, flexShrink: 1, justifyContent: 'space-between', gap: 16, paddingTop: 16 },
  // A small phone leaves less room above the button.
  frame: { width: IMAGE_WIDTH, height: IMAGE_HEIGHT, flexShrink: 1 },
  picture: { maxHeight: '100%', borderRadius: radiusTokens.rounded6 },
})
