/*
 * Draws the mark of a payment card, trying a brand icon first, then the card's own image, then a
 * generic icon.
 */
import { Image } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { CreditCardIconNew } from 'app/icons/namedIcons'
import type { PaymentCard } from 'app/services/profile/profile'
import { radiusTokens } from 'app/theme/radiusTokens'
import { PaymentProvidersIcons } from './cardIcons'

type Props = { card: PaymentCard; width?: number }

/** The logo of the card's brand, or else the image that the payment sheet has returned for it. */
export function CardMark({ card: { brand = '', base64 }, width = 32 }: Props) {
  const testID = resolveTestID(testIDs.components.payment.paymentCardIcon)
  // A missing brand becomes an empty string, and like an unknown brand it falls through to the
  // next choice.
  const BrandIcon = PaymentProvidersIcons[brand]
  if (BrandIcon) return <BrandIcon width={width} testID={testID} />
  if (!base64) return <CreditCardIconNew testID={testID} />
  // The image keeps a ratio of 4 to 3: the default width of 32 gives a height of 24.
  const size = { width, height: width * 0.75, borderRadius: radiusTokens.rounded2 }
  return (
    <Image
      source={{ uri: `data:image/jpeg;base64,${base64}` }}
      resizeMode="contain"
      style={size}
      testID={testID}
    />
  )
}
