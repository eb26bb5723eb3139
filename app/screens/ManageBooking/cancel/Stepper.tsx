import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { colorTokens } from 'app/theme/colorTokens'

type Props = {
  /** Counted from 1. */
  activeStep: number
  steps: { content: ReactNode }[]
}

/** A timeline that is read from the bottom up: the first step comes last. */
export const Stepper = ({ activeStep, steps }: Props) => (
  <View role="list">
    {steps
      .map(({ content }, index) => {
        const number = index + 1
        const isReached = number <= activeStep
        return (
          <View key={number} role="listitem" style={styles.row}>
            <View style={styles.track}>
              <View
                style={[
                  styles.mark,
                  isReached && styles.reached,
                  number === activeStep && styles.current,
                ]}
              />
              {index > 0 && <View style={[styles.line, isReached && styles.reached]} />}
            </View>
            <View style={[styles.content, index > 0 && styles.space]}>{content}</View>
          </View>
        )
      })
      .reverse()}
  </View>
)

const MARK = 20

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 16 },
  track: { width: MARK, alignItems: 'center' },
  mark: { width: MARK, height: MARK, borderRadius: MARK / 2, backgroundColor: colorTokens.gray300 },
  line: { flex: 1, width: 2, backgroundColor: colorTokens.gray300 },
  reached: { backgroundColor: colorTokens.purple600 },
  current: {
    borderWidth: 6,
    borderColor: colorTokens.purple600,
    backgroundColor: colorTokens.baseWhite,
  },
  content: { flex: 1 },
  space: { paddingBottom: 32 },
})
