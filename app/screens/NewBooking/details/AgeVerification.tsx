/*
 * Shows a required checkbox with a description and a hint, and keeps the answer in the store under
 * the listing's id. The parent decides whether the block is shown and when the missing answer
 * counts as an error. This component only displays that error and dispatches the toggle.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { CheckboxRow } from 'app/components/selection/CheckboxRow'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getRequiredFieldLabel } from 'app/i18n/labels'
import { textsUnder } from 'app/i18n/localized'
import { toggleAgeVerification } from 'app/records/bookingInProgress/bookingDetailsSlice'
import { selectIsAgeVerified } from 'app/records/bookingInProgress/newBookingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.bookingDetails
const text = textsUnder('screens.booking_details_v2.age_verification')

/**
 * `hasError` comes from outside because the hint should turn into an error only after the guest
 * has tried to go on.
 */
type Props = { listingId: string; hasError: boolean }

/** The guest confirms that drinking requires a proof of age. */
export function AgeVerification({ listingId, hasError }: Props) {
  const dispatch = useDispatch()
  const isVerified = useAppSelector((state) => selectIsAgeVerified(state, listingId))
  // The row hands over the value from before the press, so the handler stores its opposite:
  // `false` becomes `isVerified: true`. With an error, the hint keeps its wording but takes the
  // `alert` role, so that screen readers can announce it.
  return (
    <View style={styles.block} testID={resolveTestID(ids.ageVerificationContainer)}>
      <Text style={typography.body2M}>{getRequiredFieldLabel(text('title'))}</Text>
      <CheckboxRow
        name="age-verification"
        aria-label={text('description')}
        size={16}
        value={isVerified}
        onToggle={(wasChecked) =>
          void dispatch(toggleAgeVerification({ listingId, isVerified: !wasChecked }))
        }
        testID={resolveTestID(ids.ageVerificationCheckbox)}
      >
        <View style={styles.texts}>
          <Text style={typography.body2}>{text('description')}</Text>
          <Text
            role={hasError ? 'alert' : undefined}
            style={[styles.hint, hasError && styles.error]}
          >
            {text('hint')}
          </Text>
        </View>
      </CheckboxRow>
    </View>
  )
}

/**
 * `error` sets only the colour and comes after `hint` in the style array, so it overrides the grey
 * and keeps the typography.
 */
const styles = StyleSheet.create({
  block: { gap: 8 },
  texts: { flex: 1, gap: 4 },
  hint: { ...typography.body1, color: colorTokens.gray600 },
  error: { color: colorTokens.red800 },
})
