import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { NumberInput } from 'app/components/fields/NumberInput'
import { localized } from 'app/i18n/localized'
import { isOfferAmount } from './amounts'

type Props = Omit<ComponentProps<typeof NumberInput>, 'hasError' | 'isAllowed' | 'containerStyle'>

/** A field for an amount of the offer. An empty one is invalid, while 0 is a valid amount. */
export const OfferAmount = (props: Props) => (
  <NumberInput
    errorMessage={localized('create_addon.price.error')}
    {...props}
    hasError={props.value === ''}
    isAllowed={isOfferAmount}
    containerStyle={styles.field}
  />
)

const styles = StyleSheet.create({ field: { marginVertical: 4 } })
