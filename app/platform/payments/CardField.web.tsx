import { Text } from 'react-native'
import { typography } from 'app/theme/typography'
import { MockCardField } from './MockCardField'
import type { CardFieldProps } from './payments'
import { arePaymentsMocked } from './paymentService'
import { getAppNeededText } from './unavailablePayments'

/** Real card numbers must not be entered into the app's own page. */
export const CardField = (props: CardFieldProps) =>
  arePaymentsMocked() ? (
    <MockCardField {...props} />
  ) : (
    <Text style={typography.body2}>{getAppNeededText()}</Text>
  )
