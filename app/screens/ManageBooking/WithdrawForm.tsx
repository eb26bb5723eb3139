/*
 * Shows a list of reasons, an optional text field, an optional note and the button that submits
 * the withdrawal. The form keeps no state: the chosen reason and the typed text come in as props
 * and go back through the two change callbacks, so the parent must store them for the fields to
 * change. The parent also decides when the button is disabled or loading.
 */
import { StyleSheet, Text } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { TextArea } from 'app/components/fields/TextArea'
import { Divider } from 'app/components/layout/Divider'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { RadioButtonList } from 'app/components/selection/RadioButtonList'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { legacyTheme } from 'app/theme/legacyTheme'
import type { ReasonOption } from './declineReasons'
import { WithdrawReasons } from './reasons'

type Props = {
  withdrawDescription: string
  withdrawReasonVariants: ReasonOption[]
  /**
   * Compared with `WithdrawReasons.Other` to show the text field, so the variants must use that
   * same value for the field to appear.
   */
  withdrawReason: string
  onVariantChange: (value: string) => void
  /** The user's own text, for the reason "Other". */
  otherText: string
  /**
   * The form doesn't clear the text when another reason is picked; the field just disappears.
   * While its keyboard is open, `keyboardShouldPersistTaps="handled"` lets a tap reach the button
   * or a reason at once instead of first closing the keyboard.
   */
  onOtherTextChange: (text: string) => void
  /**
   * Null or an empty string removes the divider along with the note.
   */
  withdrawSubtitle: string | null
  /**
   * Independent of `isLoading`: nothing here checks that a reason was chosen or a text written, so
   * the parent has to.
   */
  withdrawDisabled: boolean
  onPressWithdraw: () => unknown
  isLoading: boolean
  buttonTitle: string
}

/** Asks why the user withdraws a pending request, change or offer. */
export const WithdrawForm = ({
  withdrawDescription,
  withdrawReasonVariants,
  withdrawReason,
  onVariantChange,
  otherText,
  onOtherTextChange,
  withdrawSubtitle,
  withdrawDisabled,
  onPressWithdraw,
  isLoading,
  buttonTitle,
}: Props) => (
  <KeyboardAvoidingScrollView
    contentContainerStyle={styles.content}
    keyboardShouldPersistTaps="handled"
  >
    <SafeAreaView edges={['bottom']}>
      <RadioButtonList
        title={withdrawDescription}
        titleStyle={styles.description}
        items={withdrawReasonVariants}
        value={withdrawReason}
        onChange={onVariantChange}
      />
      {withdrawReason === WithdrawReasons.Other && (
        <TextArea
          value={otherText}
          onChange={onOtherTextChange}
          aria-label={localized('bookings.withdraw_booking.variants.other')}
          containerStyle={styles.field}
        />
      )}
      {!!withdrawSubtitle && (
        <>
          <Divider style={styles.divider} />
          <Text style={styles.subtitle}>{withdrawSubtitle}</Text>
        </>
      )}
      <PrimaryButton
        onPress={onPressWithdraw}
        disabled={withdrawDisabled}
        loading={isLoading}
        containerStyle={styles.button}
        testID={resolveTestID(testIDs.screens.manageBooking.withdrawBooking.withdrawBookingButton)}
      >
        {buttonTitle}
      </PrimaryButton>
    </SafeAreaView>
  </KeyboardAvoidingScrollView>
)

const styles = StyleSheet.create({
  content: { padding: 16 },
  description: { marginBottom: 16 },
  field: { marginTop: 16 },
  divider: { marginTop: 34 },
  subtitle: { ...legacyTheme.corvantiaTypography.Small, textAlign: 'center' },
  button: { marginTop: 24 },
})
