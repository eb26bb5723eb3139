import { Text } from 'react-native'
import { typography } from 'app/theme/typography'
import { getAppNeededText } from './absentPayments'
import { MockCardField } from './MockCardField'
import type { CardFieldProps } from './payments'
import { arePaymentsMocked } from './paymentService'

/** Nobody may type a real card into a page of ours. */
export const CardField = (props: CardFieldProps) =>
  arePaymentsMocked() ? (
    <MockCardField {...props} />
  ) : (
    <Text style={typography.body2}>{getAppNeededText()}</Text>
  )
