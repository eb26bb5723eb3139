import { useState } from 'react'
import { StyleSheet, TextInput, View, type TextInputProps } from 'react-native'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { setCardInput } from './mockPayments'
import type { CardFieldProps } from './payments'

const digits = (text: string, maxLength: number) => text.replace(/\D/g, '').slice(0, maxLength)
const grouped = (number: string) => number.replace(/(\d{4})(?=\d)/g, '$1 ')
const withSlash = (expiry: string) => expiry.replace(/^(\d\d)(\d)/, '$1/$2')

/** Whether a card can still be used, by its four digits of month and year. */
function isUsable(expiry: string) {
  const month = Number(expiry.slice(0, 2))
  const end = new Date(2000 + Number(expiry.slice(2)), month)
  return expiry.length === 4 && month >= 1 && month <= 12 && end > new Date()
}

const empty = { number: '', expiration: '', cvc: '', postalCode: '' }

/** Mocks the card field of the payment service: only test cards can be saved. */
export function MockCardField({ onChange, placeholders, style }: CardFieldProps) {
  const [card, setCard] = useState(empty)

  function change(changes: Partial<typeof empty>) {
    const next = { ...card, ...changes }
    setCard(next)
    setCardInput(next)
    const { number, expiration, cvc, postalCode } = next
    const isCardComplete = number.length === 16 && isUsable(expiration) && cvc.length >= 3
    onChange({ complete: isCardComplete && postalCode !== '', postalCode })
  }
  const field = (name: keyof typeof empty, props: TextInputProps) => (
    <TextInput
      aria-label={placeholders[name]}
      placeholder={placeholders[name]}
      placeholderTextColor={colorTokens.gray600}
      inputMode="numeric"
      {...props}
      style={[styles.field, props.style]}
    />
  )

  return (
    <ReplayMask style={[styles.box, style]}>
      {field('number', {
        value: grouped(card.number),
        onChangeText: (text) => change({ number: digits(text, 16) }),
        autoComplete: 'cc-number',
      })}
      <View style={styles.row}>
        {field('expiration', {
          value: withSlash(card.expiration),
          onChangeText: (text) => change({ expiration: digits(text, 4) }),
          autoComplete: 'cc-exp',
          style: styles.third,
        })}
        {field('cvc', {
          value: card.cvc,
          onChangeText: (text) => change({ cvc: digits(text, 4) }),
          autoComplete: 'cc-csc',
          style: styles.third,
        })}
        {field('postalCode', {
          value: card.postalCode,
          onChangeText: (text) => change({ postalCode: text.slice(0, 10) }),
          autoComplete: 'postal-code',
          inputMode: 'text',
          style: styles.third,
        })}
      </View>
    </ReplayMask>
  )
}

const styles = StyleSheet.create({
  box: {
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.baseWhite,
  },
  row: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: colorTokens.gray300 },
  field: { ...typography.body2, lineHeight: undefined, height: 46, paddingHorizontal: 12 },
  third: { flex: 1, minWidth: 0 },
})
