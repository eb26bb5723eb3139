import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Checkbox } from 'app/components/selection/Checkbox'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getRequiredFieldLabel } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { toggleAgeVerification } from 'app/screens/NewBooking/bookingDetailsSlice'
import { selectIsAgeVerified } from 'app/screens/NewBooking/newBookingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.bookingDetails
const text = (key: string) => localized(`screens.booking_details_v2.age_verification.${key}`)

/** The guest knows that drinking takes a proof of age. */
export function AgeVerification() {
  const dispatch = useDispatch()
  const isVerified = useAppSelector(selectIsAgeVerified)
  return (
    <View style={styles.block} testID={resolveTestID(ids.ageVerificationContainer)}>
      <Text style={typography.body2M}>{getRequiredFieldLabel(text('title'))}</Text>
      <View style={styles.row}>
        <View style={styles.box}>
          <Checkbox
            name="age-verification"
            aria-label={text('title')}
            size={16}
            value={isVerified}
            onToggle={(shown) => void dispatch(toggleAgeVerification(!shown))}
            testID={resolveTestID(ids.ageVerificationCheckbox)}
          />
        </View>
        <View style={styles.texts}>
          <Text style={typography.body2}>{text('description')}</Text>
          <Text style={styles.hint}>{text('hint')}</Text>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 12 },
  // In the middle of the first line.
  box: { paddingTop: 4 },
  texts: { flex: 1, gap: 4 },
  hint: { ...typography.body1, color: colorTokens.gray600 },
})
