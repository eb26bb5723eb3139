/*
 * Lets the user choose a photo and keeps it in the stepper slice, without uploading it. A press
 * raises the loading flag, waits for the picker, stores the path and name, and lowers the flag
 * again. ConfirmAvatar reads the same state to enable its button and submits the photo later.
 */
import { Image, Platform, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { reportFailure } from 'app/analytics/reportFailure'
import { Spinner } from 'app/components/buttons/Spinner'
import { selectImage } from 'app/components/photos/selectImage'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { localized } from 'app/i18n/localized'
import { PlusIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { authStepperAvatarSelector } from 'app/screens/Auth/authSelectors'
import { changeAvatar, changeAvatarLoading } from 'app/screens/Auth/authStepperSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

/** On iOS the upload needs a path without the scheme. */
const convertImagePath = (path: string) =>
  Platform.OS === 'ios' ? path.replace('file://', '') : path

/** Shows the chosen photo, and lets the user choose another one. */
export function ImageUploader() {
  const dispatch = useDispatch()
  const { image, isLoading } = useAppSelector(authStepperAvatarSelector)

  async function onImageAddPress() {
    // Set before the await, so that the spinner replaces the button and a second press can't open
    // another picker.
    dispatch(changeAvatarLoading(true))
    try {
      const photo = await selectImage()
      // Without a result, the photo chosen earlier stays.
      if (photo) {
        dispatch(changeAvatar({ url: convertImagePath(photo.uri), name: photo.fileName }))
      }
    } catch (error) {
      reportFailure('onImageAddPress', error)
      showErrorToast(localized('common.exceptions.image_uploading'))
    }
    // Reached after a photo, after no photo and after a failure, because the catch block doesn't
    // rethrow. A return inside the try block would skip it and leave the spinner running.
    dispatch(changeAvatarLoading(false))
  }

  // Uses the same box as the photo, so the content below doesn't move.
  if (isLoading) return <Spinner style={styles.box} />
  return (
    <View style={styles.box}>
      <TouchableOpacity
        role="button"
        aria-label={localized('sign_up_stepper.profile_picture.title')}
        activeOpacity={opacityTokens.active}
        onPress={() => void onImageAddPress()}
        testID={resolveTestID(testIDs.screens.accountAuthorization.confirmAvatar.addPhotoButton)}
      >
        {image?.url ? (
          <Image source={{ uri: image.url }} style={[styles.circle, styles.photo]} />
        ) : (
          <View style={[styles.circle, styles.empty]}>
            <PlusIcon color={colorTokens.purple600} />
          </View>
        )}
      </TouchableOpacity>
    </View>
  )
}

/**
 * The box is as high as the circle, 90, and spans the full width to centre it.
 */
const styles = StyleSheet.create({
  box: { width: '100%', height: 90, alignItems: 'center', justifyContent: 'center' },
  circle: { width: 90, height: 90, borderRadius: radiusTokens.roundedCircular },
  photo: { backgroundColor: colorTokens.gray200 },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorTokens.purple600,
  },
})
