import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { NumberInput } from 'app/components/fields/NumberInput'
import { localized } from 'app/i18n/localized'
import { isOfferAmount } from './amounts'

type Props = Omit<ComponentProps<typeof NumberInput>, 'hasError' | 'isAllowed' | 'containerStyle'>

/** A field for what the host asks. Emptied, it is marked: a 0 is an amount, too. */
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
