import { StyleSheet, Text, View } from 'react-native'
import { reportFailure } from 'app/analytics/reportFailure'
import { Spinner } from 'app/components/buttons/Spinner'
import { usePressLock } from 'app/components/buttons/usePressLock'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { selectImage } from 'app/components/photos/selectImage'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { localized } from 'app/i18n/localized'
import { PlusIcon } from 'app/icons/namedIcons'
import { withTimeout } from 'app/platform/device/withTimeout'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { IMAGE_UPLOAD_TIMEOUT, uploadImage } from 'app/services/images/imageService'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

const ids = testIDs.screens.createAddOns
const PICTURE_SIZE = 250
const PLUS_SIZE = 18

type Props = {
  imageId: string | null
  onChange: (imageId: string) => void
  uploading: boolean
  setUploading: (uploading: boolean) => void
}

/** The photo of an add-on. A picked photo is uploaded at once, and then replaces the previous one in the form. */
export function AddPhoto({ imageId, onChange, uploading, setUploading }: Props) {
  const isStillFocused = useIsStillFocused()
  const label = localized('create_addon.photo.add_photo')

  const choose = usePressLock(async () => {
    setUploading(true)
    try {
      const photo = await selectImage()
      const upload = photo && uploadImage(photo.uri, photo.fileName)
      const uploaded = upload && (await withTimeout(upload, IMAGE_UPLOAD_TIMEOUT))
      // After the user has left, the open form may belong to another add-on.
      if (uploaded && isStillFocused()) onChange(uploaded.public_id)
    } catch (error) {
      reportFailure('AddPhoto', error)
      showErrorToast(localized('common.exceptions.image_uploading'))
    }
    setUploading(false)
  })

  return (
    <View>
      <Text style={styles.title}>{localized('create_addon.photo.add_photo.label')}</Text>
      <TouchableOpacity
        role="button"
        aria-label={label}
        aria-busy={uploading}
        disabled={uploading}
        activeOpacity={opacityTokens.active}
        onPress={choose}
        style={styles.box}
        testID={resolveTestID(ids.addPhotoButton)}
      >
        {uploading ? (
          <Spinner />
        ) : imageId ? (
          <View style={styles.picture}>
            <CloudinaryImage
              imageId={imageId}
              width={PICTURE_SIZE}
              height={PICTURE_SIZE}
              testID={resolveTestID(ids.itemImage)}
            />
          </View>
        ) : (
          <View style={styles.button}>
            <PlusIcon width={PLUS_SIZE} height={PLUS_SIZE} color={colorTokens.baseWhite} />
            <Text style={styles.buttonText}>{label}</Text>
          </View>
        )}
      </TouchableOpacity>
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  title: { ...corvantiaTypography.Medium, marginBottom: 8 },
  box: {
    height: 240,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.gray150,
  },
  picture: { width: PICTURE_SIZE, height: PICTURE_SIZE },
  // Only looks like a button: the box around it handles the tap.
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.gray900,
  },
  buttonText: { ...corvantiaTypography.Medium, color: colorTokens.baseWhite },
})
