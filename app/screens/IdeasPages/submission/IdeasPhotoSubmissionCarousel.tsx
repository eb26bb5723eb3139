/*
 * Shows the photos waiting for upload in a horizontal row, with an error line above if at least
 * one has an invalid size. Each image plays its own exit animation and then calls back with its
 * uri, upon which the remaining photos are validated and stored again. Removing the last one also
 * leaves the screen.
 */
import { useNavigation } from '@react-navigation/native'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useDispatch, useStore } from 'react-redux'
import { RemovalShield } from 'app/components/layout/PressShield'
import { AlertText } from 'app/components/text/AlertText'
import { localized } from 'app/i18n/localized'
import { selectPhotosToUpload } from 'app/screens/IdeasPages/ideasSelectors'
import { setAndValidatePhotosToUpload } from 'app/screens/IdeasPages/ideasSlice'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { IdeasCarouselImage } from './IdeasCarouselImage'

/** The selected photos. The ones that are too large come first. */
export function IdeasPhotoSubmissionCarousel() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  // The store itself is needed because a removal finishes after the render that created its
  // callback.
  const store = useStore<RootState>()
  const photos = useAppSelector(selectPhotosToUpload)
  if (!photos.length) return null

  /** Reads the store: another photo may have been removed while this one faded out. */
  const remove = (uri: string) => {
    // With photos A, B and C, suppose A is dropped while B is fading. The list from B's older
    // render would give A and C and bring A back, whereas the current state gives just C. The uri
    // serves as identity here and as the React key, so it has to be unique.
    const left = selectPhotosToUpload(store.getState()).filter((photo) => photo.uri !== uri)
    dispatch(setAndValidatePhotosToUpload(left))
    // Without photos there is nothing left to submit, so the guest returns to the previous screen.
    if (!left.length) navigation.goBack()
  }

  return (
    <View>
      {photos.some(({ isValidSize }) => !isValidSize) && (
        <AlertText style={styles.error}>
          {localized('ideas_pages.submission.photo_error')}
        </AlertText>
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.row}
      >
        {photos.map(({ uri, fileName, isValidSize }) => (
          <IdeasCarouselImage
            key={uri}
            uri={uri}
            name={fileName}
            isValidSize={isValidSize}
            onPressRemove={remove}
          />
        ))}
        {/* Shorter than elsewhere: a double tap has begun before the photo faded out. */}
        <RemovalShield count={photos.length} duration={150} />
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  error: {
    ...typography.body1Long,
    marginBottom: 12,
    paddingHorizontal: 16,
    color: colorTokens.feedbackRed,
  },
  row: { gap: 8, paddingHorizontal: 16 },
})
