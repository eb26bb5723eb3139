import { useEffect, useRef, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { IconButton } from 'app/components/buttons/IconButton'
import { Input } from 'app/components/fields/Input'
import { getRangeDash, parseNumberInput } from 'app/components/fields/parseNumberInput'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { getRequiredFieldLabel } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { localizedCount } from 'app/i18n/localizedCount'
import { TooltipIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

/** The number is stored after this time without typing. */
const DEBOUNCE_MS = 400

type Props = {
  numberOfAttendees: number
  setNumberOfAttendees?: (count: number) => void
  errorMessage?: string
  setErrorMessage?: (text: string) => void
  /** No limit when absent. */
  maximumValue?: number
  /** Explains what more attendees cost. */
  showHelp?: boolean
  /** Shows the number as plain text. */
  disabled?: boolean
}

/** How many people will attend. */
export const AttendeesInput = (props: Props) =>
  props.disabled ? (
    <View>
      <Text role="heading" aria-level={2} style={styles.title}>
        {localized('components.attendees.title')}
      </Text>
      <Text
        style={styles.value}
        testID={resolveTestID(testIDs.components.attendees.numberOfGuestLabel)}
      >
        {props.numberOfAttendees}
      </Text>
    </View>
  ) : (
    <AttendeesField {...props} />
  )

function AttendeesField({
  numberOfAttendees,
  setNumberOfAttendees = () => {},
  errorMessage,
  setErrorMessage = () => {},
  maximumValue,
  showHelp = false,
}: Props) {
  const [text, setText] = useState(String(numberOfAttendees))
  const [shownNumber, setShownNumber] = useState(numberOfAttendees)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // A number that is stored after the form has closed would appear at the next visit.
  useEffect(() => () => clearTimeout(timer.current), [])
  const { openBottomSheet } = useBottomSheet()
  const title = getRequiredFieldLabel(
    localized('screens.booking_details.label.how_many_will_attend'),
  )

  if (shownNumber !== numberOfAttendees) {
    setShownNumber(numberOfAttendees)
    if (parseNumberInput(text, 0) !== numberOfAttendees) setText(String(numberOfAttendees))
  }

  function change(input: string) {
    const count = parseNumberInput(input, 0)
    // Not a whole number: the field stays as it was.
    if (count === undefined) return
    clearTimeout(timer.current)
    if (!count) {
      setText('')
      return setErrorMessage(
        localized('manage_booking.update_booking.attendees.empty_error_message'),
      )
    }
    // A separator at the end stays: without it "1." would become "1", and typing "1.5" would give 15.
    setText(/\d[.,]$/.test(input) ? input : count + getRangeDash(input))
    setErrorMessage(
      maximumValue && count > maximumValue
        ? localizedCount('manage_booking.update_booking.attendees.max_error_message', maximumValue)
        : '',
    )
    timer.current = setTimeout(() => setNumberOfAttendees(count), DEBOUNCE_MS)
  }

  return (
    <View>
      <View style={styles.row}>
        <Text role="heading" aria-level={2} style={styles.title}>
          {title}
        </Text>
        {showHelp && (
          <IconButton
            aria-label={localized('manage_booking.booking_details.attendees')}
            onPress={() => openBottomSheet(BottomSheetNames.UpdateAttendeePricing)}
            style={styles.help}
          >
            <TooltipIcon />
          </IconButton>
        )}
      </View>
      <Input
        value={text}
        onChange={change}
        aria-label={title}
        keyboardType="number-pad"
        hasError={!!errorMessage}
        errorMessage={errorMessage}
        testID={resolveTestID(testIDs.screens.attendees.numberOfAttendeesInput)}
      />
    </View>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  title: { ...corvantiaHeadlines.H6, marginTop: 20, marginBottom: 10 },
  help: { marginTop: 10, marginLeft: 4 },
  value: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
})
