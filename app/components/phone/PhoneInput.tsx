import { useId, useRef, useState } from 'react'
import { StyleSheet, Text, TextInput, View } from 'react-native'
import { ErrorMessage } from 'app/components/fields/ErrorMessage'
import { fieldFrame } from 'app/components/fields/fieldFrame'
import { useCursorInAmount } from 'app/components/fields/useCursorInAmount'
import { localized } from 'app/i18n/localized'
import { ArrowDownIcon } from 'app/icons/namedIcons'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { fieldError } from 'app/platform/views/fieldError'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { callingCodeOf, type PhoneCountry } from './countries'
import { CountryFlag } from './CountryFlag'
import { CountryPicker } from './CountryPicker'
import { formatPhoneNumber, isPhoneNumber, parsePhoneEdit } from './phoneNumbers'

export type PhoneChange = {
  /** The digits of the number in its national format. One with a calling code keeps its "+" until it is whole. */
  phoneNumber: string
  isValid: boolean
}

type PhoneInputProps = {
  value: string
  /** A two-letter code. */
  country: string
  onChange: (change: PhoneChange) => void
  onChangeCountry: (country: Pick<PhoneCountry, 'cca2' | 'callingCode'>) => void
  errorMessage?: string
  autoFocus?: boolean
  testID?: string
  countryTestID?: string
  countryFilterTestID?: string
}

/** A phone number with its country. Session replays never show it. */
export function PhoneInput({
  value,
  country,
  onChange,
  onChangeCountry,
  errorMessage = '',
  autoFocus = false,
  testID,
  countryTestID,
  countryFilterTestID,
}: PhoneInputProps) {
  const hasError = !!errorMessage
  const messageID = useId()
  const [isFocused, setIsFocused] = useState(false)
  const [isPickerShown, setIsPickerShown] = useState(false)
  const placeholder = localized('sign_up_stepper.name.phone')
  const shown = formatPhoneNumber(value, country)
  const callingCode = callingCodeOf(country)
  const field = useRef<TextInput>(null)
  const keepCursor = useCursorInAmount(field, shown)

  const change = (phoneNumber: string, inCountry: string) =>
    onChange({ phoneNumber, isValid: isPhoneNumber(phoneNumber, inCountry) })

  function changeCountry(next: Pick<PhoneCountry, 'cca2' | 'callingCode'>, number = value) {
    onChangeCountry(next)
    // In another country the same digits are another number.
    if (number) change(number, next.cca2)
  }

  function edit(text: string) {
    const { number, country: named } = parsePhoneEdit(text, value, country)
    const code = named && callingCodeOf(named)
    if (named && code && named !== country) {
      changeCountry({ cca2: named, callingCode: [code] }, number)
    } else {
      change(number, country)
    }
  }

  return (
    <>
      <ReplayMask>
        <View
          style={[
            fieldFrame.normal,
            styles.row,
            isFocused && fieldFrame.active,
            hasError && fieldFrame.error,
          ]}
        >
          <TouchableOpacity
            role="button"
            aria-label={`${localized('select_billing_screen.header.country_title')} ${country} +${callingCode ?? ''}`}
            activeOpacity={opacityTokens.active}
            onPress={() => setIsPickerShown(true)}
            style={styles.country}
            testID={countryTestID}
          >
            <CountryFlag country={country} />
            <ArrowDownIcon width={18} height={18} />
            {!!callingCode && <Text style={styles.code}>{`+${callingCode}`}</Text>}
          </TouchableOpacity>
          <TextInput
            ref={field}
            aria-label={placeholder}
            autoFocus={autoFocus}
            autoComplete="tel"
            keyboardType="phone-pad"
            value={shown}
            onChange={keepCursor}
            onChangeText={edit}
            onFocus={() => setIsFocused(true)}
            onBlur={() => setIsFocused(false)}
            placeholder={placeholder}
            placeholderTextColor={colorTokens.gray600}
            cursorColor={colorTokens.gray900}
            style={styles.number}
            testID={testID}
            {...fieldError({ hasError, message: errorMessage, messageID })}
          />
        </View>
        {isPickerShown && (
          <CountryPicker
            filterTestID={countryFilterTestID}
            onClose={() => setIsPickerShown(false)}
            onSelect={(next) => {
              setIsPickerShown(false)
              changeCountry(next)
            }}
          />
        )}
      </ReplayMask>
      {hasError && <ErrorMessage id={messageID}>{errorMessage}</ErrorMessage>}
    </>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 40,
    backgroundColor: colorTokens.baseWhite,
  },
  country: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    alignSelf: 'stretch',
    paddingLeft: 12,
    paddingRight: 8,
  },
  code: { ...corvantiaTypography.Regular, color: colorTokens.gray600, marginLeft: 4 },
  number: {
    ...corvantiaTypography.Regular,
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    // Android has a padding by default.
    paddingLeft: 0,
    paddingRight: 12,
    // With a line height iOS places the text too low.
    lineHeight: undefined,
    // The frame shows the focus instead of the browser's outline.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
})
