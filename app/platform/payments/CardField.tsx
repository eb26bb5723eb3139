import { StyleSheet } from 'react-native'
import { isDevBuild } from 'app/platform/settings/isDevBuild'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { MockCardField } from './MockCardField'
import type { CardFieldProps } from './payments'
import { stripe, useHasStripe } from './stripePayments'

/**
 * The card field of the payment service. The app learns only whether the card is complete, and its postal
 * code.
 */
export function CardField(props: CardFieldProps) {
  const { onChange, placeholders, style } = props
  const hasStripe = useHasStripe()
  if (!stripe || !hasStripe) return isDevBuild() ? <MockCardField {...props} /> : null
  return (
    <stripe.CardField
      postalCodeEnabled
      placeholders={placeholders}
      cardStyle={cardStyle}
      onCardChange={({ complete, postalCode = '' }) => onChange({ complete, postalCode })}
      style={[styles.field, style]}
    />
  )
}

const cardStyle = {
  backgroundColor: colorTokens.baseWhite,
  borderColor: colorTokens.gray300,
  borderRadius: radiusTokens.rounded4,
  borderWidth: 1,
  fontSize: typography.body2.fontSize,
  placeholderColor: colorTokens.gray600,
  textColor: colorTokens.gray900,
}

const styles = StyleSheet.create({ field: { width: '100%', height: 46 } })
