import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { useAnnouncement } from 'app/platform/views/announcement'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { hideToast } from './NotifyUser'

type ToastMessageProps = {
  title?: string
  /** Follows the title, or the picture, on the same line. */
  subtitle?: string
  buttonLabel?: string
  /** A picture of the image service, shown instead of the title. */
  imageId?: string | null
  /** Without it there is no button. */
  onPress?: () => void
  /** 0 lets the title take all the lines it needs. */
  numberOfLines?: number
  contentContainerStyle?: StyleProp<ViewStyle>
  /** Shows a button that closes all toasts. */
  showCloseButton?: boolean
}

/** The usual content of a toast. */
export function ToastMessage({
  title = '',
  subtitle = '',
  buttonLabel = localized('components.toasts.listing_in_boards_message.button.view'),
  imageId,
  onPress,
  numberOfLines = 1,
  contentContainerStyle,
  showCloseButton = false,
}: ToastMessageProps) {
  useAnnouncement(`${title} ${subtitle}`)
  return (
    <View style={styles.row} testID={resolveTestID(ids.container)}>
      <View style={[styles.content, contentContainerStyle]}>
        {imageId ? (
          <View style={styles.picture}>
            <CloudinaryImage imageId={imageId} width={PICTURE_SIDE} height={PICTURE_SIDE} />
          </View>
        ) : (
          <Text
            numberOfLines={numberOfLines}
            style={[styles.text, styles.shrinking]}
            testID={resolveTestID(ids.title)}
          >
            {title}
          </Text>
        )}
        {!!subtitle && (
          <Text
            numberOfLines={1}
            style={[styles.text, imageId ? styles.shrinking : styles.whole]}
            testID={resolveTestID(ids.subtitle)}
          >
            {/* A no-break space: a browser drops a normal one at the start of a line. */}
            {`\u00A0${subtitle}`}
          </Text>
        )}
      </View>
      {!!onPress && (
        <TouchableOpacity
          role="button"
          activeOpacity={opacityTokens.active}
          hitSlop={12}
          onPress={onPress}
          testID={resolveTestID(ids.button)}
        >
          <Text style={[styles.text, styles.buttonLabel]}>{buttonLabel}</Text>
        </TouchableOpacity>
      )}
      {showCloseButton && (
        <CloseButton onPress={hideToast} color={colorTokens.baseWhite} style={styles.close} />
      )}
    </View>
  )
}

const ids = testIDs.components.toast
const { corvantiaTypography } = legacyTheme
const PICTURE_SIDE = 32

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  content: { flexDirection: 'row', alignItems: 'center', flexGrow: 0.8, flexShrink: 1 },
  picture: { width: PICTURE_SIDE, height: PICTURE_SIDE, marginRight: 8 },
  text: { ...corvantiaTypography.Medium, color: colorTokens.baseWhite },
  /** Truncates a long title, not the text after it. */
  shrinking: { flexShrink: 1 },
  whole: { flexShrink: 0 },
  buttonLabel: { textDecorationLine: 'underline' },
  close: { alignSelf: 'center' },
})
