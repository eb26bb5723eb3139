/*
 * Shows the selected booking, four rules for photos and a button that opens the picker. Picked
 * photos go into the store, where the submission screen finds them, and only then is that screen
 * pushed. Without a selected booking in the store the screen renders nothing.
 */
import { StackActions, useNavigation } from '@react-navigation/native'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { useTapSource } from 'app/analytics/useTapSource'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { LinkedText, fillPlaceholders } from 'app/components/text/LinkedText'
import { localized } from 'app/i18n/localized'
import { SpecialCharacters } from 'app/i18n/specialCharacters'
import { selectSelectedUgcBooking } from 'app/screens/IdeasPages/ideasSelectors'
import { setAndValidatePhotosToUpload } from 'app/screens/IdeasPages/ideasSlice'
import { useLinking } from 'app/services/links/useLinking'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'
import { useAppSelector } from 'app/session/useAppSelector'
import { typography } from 'app/theme/typography'
import { ChosenBooking } from './ChosenBooking'
import { pickSubmissionPhotos } from './pickSubmissionPhotos'
import { useTapSourceOnBack } from './useTapSourceOnBack'

/**
 * Prefix of the text keys here. The rules are read as bullet_1 to bullet_4, so a fifth rule needs
 * both a new text and a new number in the list below.
 */
const texts = 'ideas_pages.photo_selection'

/** The rules for photos, and the button that opens the picker. */
export function IdeasPhotoSelectionScreen() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const setTapSource = useTapSource()
  // A function rather than a flag, because the answer is needed after the picker has closed, when
  // values captured by the render that started it may be stale.
  const isStillFocused = useIsStillFocused()
  const { openServicesAgreement, openPrivacyPolicyURL } = useLinking()
  const booking = useAppSelector(selectSelectedUgcBooking)
  useTapSourceOnBack('ideas select photos back button')
  // Has to stay below the hooks: React needs the same hooks in the same order on each render,
  // whether or not a booking is selected.
  if (!booking) return null

  const onSelectPhotos = async () => {
    // Empties the selection before the picker opens. Closing the picker without a choice therefore
    // leaves no photos from an earlier round in the store.
    dispatch(setAndValidatePhotosToUpload([]))
    const photos = await pickSubmissionPhotos()
    // The user may have left this screen by the time the picker closes.
    if (!photos.length || !isStillFocused()) return
    // Must precede the push, since the carousel on the next screen renders nothing while the list
    // is empty.
    dispatch(setAndValidatePhotosToUpload(photos))
    setTapSource('ideas select photos select photos button')
    navigation.dispatch(StackActions.push('IdeasPhotoSubmissionScreen'))
  }

  // The same two links are offered to each of the four rules, and the placeholders in the rule's
  // text determine where they appear.
  const links = [
    { text: localized(`${texts}.agreement`), open: openServicesAgreement },
    { text: localized(`${texts}.privacy_policy`), open: openPrivacyPolicyURL },
  ]
  return (
    <ScreenContainer edges={['left', 'right', 'bottom']}>
      <ChosenBooking booking={booking} />
      <ScrollView contentContainerStyle={styles.content}>
        <Text style={typography.body2}>{localized(`${texts}.caption`)}</Text>
        {([1, 2, 3, 4] as const).map((number) => (
          <View key={number} style={styles.row}>
            <Text style={typography.body2}>{`  ${SpecialCharacters.Circle}  `}</Text>
            <LinkedText
              parts={fillPlaceholders(localized(`${texts}.bullet_${number}`), links)}
              style={styles.rule}
              linkStyle={typography.body2Link}
            />
          </View>
        ))}
      </ScrollView>
      <ScreenFooter>
        <PrimaryButton onPress={onSelectPhotos}>{localized(`${texts}.button`)}</PrimaryButton>
      </ScreenFooter>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  content: { gap: 12, padding: 16 },
  row: { flexDirection: 'row' },
  rule: { ...typography.body2, flex: 1 },
})
