import { StyleSheet, Text, View } from 'react-native'
import { CounterSteps } from 'app/components/buttons/CounterSteps'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

type Props<Data> = {
  value: number
  maxCount?: number
  /** Passed to the callbacks. */
  extraData: Data
  /** What is counted, for screen readers. */
  name?: string
  onIncrement: (value: number, extraData: Data) => void
  onDecrement: (value: number, extraData: Data) => void
}

/** How many of something are ordered. */
export function Counter<Data>({
  value,
  maxCount = Infinity,
  extraData,
  name = '',
  onIncrement,
  onDecrement,
}: Props<Data>) {
  return (
    <View style={styles.row}>
      <Text style={styles.title}>{localized('screens.add_ons.counter.title.quantity')}</Text>
      <CounterSteps
        value={value}
        maxCount={maxCount}
        name={name}
        onIncrement={(next) => onIncrement(next, extraData)}
        onDecrement={(next) => onDecrement(next, extraData)}
        valueStyle={styles.value}
      />
    </View>
  )
}

const { corvantiaHeadlines } = legacyTheme

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: colorTokens.gray300,
  },
  title: { ...corvantiaHeadlines.H6, flex: 1 },
  value: { minWidth: 48, paddingHorizontal: 8 },
})
