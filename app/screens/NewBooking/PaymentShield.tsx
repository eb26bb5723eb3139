import { useIsFocused } from '@react-navigation/native'
import { useRef, type ReactNode } from 'react'
import { View } from 'react-native'
import { PressShield } from 'app/components/layout/PressShield'

/** The previous screen has its button in the same place, and some people tap twice slowly. */
const AFTER_OPENING_MS = 600
/** Nobody has read the price before. */
const AFTER_PRICE_MS = 250

type Props = {
  /** The price is up to date. */
  hasPrice: boolean
  /** The button that pays. It always takes the keys. */
  children: ReactNode
}

/**
 * Catches the presses on a button that pays which can't be meant for it: just after its screen has come to the front,
 * and just after the price has arrived.
 */
export function PaymentShield({ hasPrice, children }: Props) {
  const isFocused = useIsFocused()
  const isTooEarly = useRef(false)
  return (
    <View
      // A browser also makes a click of a touch that began on the grey button, however long ago.
      onTouchStart={() => {
        isTooEarly.current = !hasPrice
      }}
      onTouchEnd={(event) => {
        if (isTooEarly.current) event.preventDefault()
      }}
    >
      {children}
      <PressShield inFront={isFocused ? 'screen' : ''} previous="" duration={AFTER_OPENING_MS} />
      <PressShield inFront={hasPrice ? 'price' : ''} duration={AFTER_PRICE_MS} />
    </View>
  )
}
