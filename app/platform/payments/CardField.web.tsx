import { Text } from 'react-native'
import { typography } from 'app/theme/typography'
import { getAppNeededText } from './absentPayments'
import type { CardFieldProps } from './payments'
import { arePaymentsPlayed } from './paymentService'
import { PlayedCardField } from './PlayedCardField'

/** Nobody may type a real card into a page of ours. */
export const CardField = (props: CardFieldProps) =>
  arePaymentsPlayed() ? (
    <PlayedCardField {...props} />
  ) : (
    <Text style={typography.body2}>{getAppNeededText()}</Text>
  )
