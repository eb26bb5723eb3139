import { StyleSheet, Text, View } from 'react-native'
import { StepButton } from 'app/components/buttons/StepButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { AdditionIcon, SubtractionIcon } from 'app/icons/namedIcons'
import { legacyTheme } from 'app/theme/legacyTheme'

const ids = testIDs.components.addOnsItem

type Props<Data> = {
  value: number
  maxCount?: number
  /** Handed back with each step. */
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
  const title = localized('screens.add_ons.counter.title.quantity')
  return (
    <View style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      <StepButton
        Sign={SubtractionIcon}
        label={`${name} -1`}
        disabled={value <= 0}
        onStep={() => onDecrement(value - 1, extraData)}
        testID={ids.decreaseAddOnItemAmountButton}
      />
      <Text
        aria-label={`${title}: ${value}`}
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
        onStep={() => onIncrement(value + 1, extraData)}
        testID={ids.increaseAddOnItemAmountButton}
      />
    </View>
  )
}

const { colors, corvantiaHeadlines, corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: colors.gray300,
  },
  title: { ...corvantiaHeadlines.H6, flex: 1 },
  value: {
    ...corvantiaTypography.Medium,
    minWidth: 48,
    paddingHorizontal: 8,
    color: colors.gray600,
    textAlign: 'center',
  },
  chosen: { color: colors.gray900 },
})
