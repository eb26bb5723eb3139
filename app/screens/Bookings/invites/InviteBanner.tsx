/*
 * Draws the header of an invitation step: its title and a close button, with centered lines of
 * text below. The photo and an even dark tint fill the banner absolutely and come first in the
 * tree, so the text is painted over them. `closeInvite` lives here too and pops the stack to its
 * first screen; the close button and other parts of the flow share it, so they leave in the same
 * way.
 */
import { StackActions } from '@react-navigation/native'
import { LinearGradient } from 'expo-linear-gradient'
import { Image, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { appImages } from 'app/components/images/appImages'
import { useCloudinaryImage } from 'app/components/images/useCloudinaryImage'
import { Dispatch } from 'app/navigation/navigationService'
import { absoluteFillImage } from 'app/theme/absoluteFillImage'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { windowWidth } from 'app/theme/window'

/** Closes both steps of the invitation. */
export const closeInvite = () => Dispatch(StackActions.popToTop())

/**
 * Each entry of `lines` is also its React key, so the entries must differ from one another.
 */
type Props = { step: string; lines: string[]; imageId?: string }

/** The header of a step, with a photo of the booked space as its background. */
export function InviteBanner({ step, lines, imageId }: Props) {
  // The inset is added to the padding, not the margin, so the photo reaches up behind the status
  // bar while the text starts below it: an inset of 44 gives a padding of 60.
  const { top } = useSafeAreaInsets()
  // As long as there is no URL, the bundled banner picture is shown.
  const { imageURL } = useCloudinaryImage({ imageId, width: windowWidth })
  return (
    <View style={[styles.banner, { paddingTop: top + 16 }]}>
      <Image
        source={imageURL ? { uri: imageURL } : appImages.invitesBanner}
        resizeMode="cover"
        aria-hidden
        style={absoluteFillImage}
      />
      <LinearGradient
        colors={[colorTokens.baseBlackAt60, colorTokens.baseBlackAt60]}
        style={StyleSheet.absoluteFill}
      />
      <View style={styles.top}>
        <Text style={styles.step}>{step}</Text>
        <CloseButton onPress={closeInvite} color={colorTokens.baseWhite} style={styles.close} />
      </View>
      <View accessible role="heading" aria-level={1} style={styles.lines}>
        {lines.map((line) => (
          <Text key={line} style={styles.line}>
            {line}
          </Text>
        ))}
      </View>
    </View>
  )
}

/**
 * A minimum height lets the banner grow with long or enlarged text, and `overflow` clips the photo
 * to its bounds.
 */
const styles = StyleSheet.create({
  banner: { minHeight: 250, paddingHorizontal: 16, paddingBottom: 16, overflow: 'hidden' },
  top: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  step: { ...typography.body2M, color: colorTokens.baseWhite },
  close: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colorTokens.baseBlackAt60,
  },
  lines: { flex: 1, justifyContent: 'center', gap: 4 },
  line: { ...typography.headline2M, color: colorTokens.baseWhite, textAlign: 'center' },
})
