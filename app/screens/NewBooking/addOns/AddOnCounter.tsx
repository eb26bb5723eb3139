import { StyleSheet, Text, View } from 'react-native'
import { StepButton } from 'app/components/buttons/StepButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { AdditionIcon, SubtractionIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components.addOnsItem

type Props = {
  value: number
  maxCount: number
  /** The add-on's id. */
  extraData: string
  /** What is counted, for screen readers. */
  name?: string
  onIncrement: (value: number, id: string) => void
  onDecrement: (value: number, id: string) => void
}

export const AddOnCounter = (props: Props) => {
  const { value, maxCount, extraData: id, name = '', onIncrement, onDecrement } = props
  return (
    <View style={styles.row}>
      <StepButton
        Sign={SubtractionIcon}
        label={`${name} -1`}
        disabled={value <= 0}
        onStep={() => onDecrement(value - 1, id)}
        style={styles.button}
        testID={ids.decreaseAddOnItemAmountButton}
      />
      <Text
        aria-label={`${localized('screens.add_ons.counter.title.quantity')}: ${value}`}
        aria-live="polite"
        style={[styles.value, value > 0 && styles.chosen]}
        testID={resolveTestID(ids.addOnItemAmountLabel)}
      >
        {value}
      </Text>
      <StepButton
        Sign={AdditionIcon}
        label={`${name} +1`}
        disabled={value >= maxCount}
        onStep={() => onIncrement(value + 1, id)}
        style={styles.button}
        testID={ids.increaseAddOnItemAmountButton}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  button: {
    flex: 1,
    minHeight: 32,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded4,
  },
  value: { ...typography.body2M, flex: 2, color: colorTokens.gray600, textAlign: 'center' },
  chosen: { color: colorTokens.gray900 },
})
