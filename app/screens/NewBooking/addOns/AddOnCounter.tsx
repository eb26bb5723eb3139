/*
 * Lays out the stepper of an add-on card and ties it to one add-on. CounterSteps reports just the
 * next value, and this wrapper adds the id, so the card's callbacks learn which add-on was
 * changed.
 */
import { StyleSheet, View } from 'react-native'
import { CounterSteps } from 'app/components/buttons/CounterSteps'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

type Props = {
  value: number
  maxCount: number
  /** The add-on's id. */
  extraData: string
  /** What is counted, for screen readers. */
  name?: string
  /**
   * Called with the value after the step, not with the difference.
   */
  onIncrement: (value: number, id: string) => void
  onDecrement: (value: number, id: string) => void
}

export const AddOnCounter = (props: Props) => {
  // The id arrives as extraData and is renamed here; it is handed back unchanged.
  const { value, maxCount, extraData: id, name = '', onIncrement, onDecrement } = props
  return (
    <View style={styles.row}>
      <CounterSteps
        value={value}
        maxCount={maxCount}
        name={name}
        onIncrement={(next) => onIncrement(next, id)}
        onDecrement={(next) => onDecrement(next, id)}
        buttonStyle={styles.button}
        valueStyle={styles.value}
      />
    </View>
  )
}

/**
 * With flex 2 against 1 for a button, the value takes half of the row beside two buttons, apart
 * from the gaps.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  button: {
    flex: 1,
    minHeight: 32,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded4,
  },
  value: { flex: 2 },
})
