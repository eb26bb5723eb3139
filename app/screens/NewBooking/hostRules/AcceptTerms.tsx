/*
 * Renders the checkbox with which a guest accepts the terms. The sentence is put together from
 * translated parts, once as styled text and once as a plain label for assistive technology. The
 * ticked state belongs to the caller, so a tap changes nothing until a new value comes in.
 */
import { StyleSheet, Text, View } from 'react-native'
import { CheckboxRow } from 'app/components/selection/CheckboxRow'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { typography } from 'app/theme/typography'

type Props = {
  value: boolean
  /** Called with the value before the tap. */
  onToggle: (value: boolean) => void
  mentionEventPolicy?: boolean
}

/**
 * The order is that of the sentence, and the first two parts have to make sense alone, since the
 * short form is cut from the front.
 */
const allParts = ['one', 'two', 'three', 'four'] as const

export function AcceptTerms({ value, onToggle, mentionEventPolicy = true }: Props) {
  // The parts are joined without a separator, so each translation has to carry its own spaces.
  const part = (name: (typeof allParts)[number]) =>
    localized(`screens.host_rules_v2.checkbox.label_${name}`)
  // Gives four parts with the event policy and "one" and "two" without it. The visible text below
  // makes the same choice separately, so a new part has to be added in both places.
  const parts = mentionEventPolicy ? allParts : allParts.slice(0, 2)
  return (
    <View style={styles.block}>
      <Text role="heading" aria-level={2} style={typography.headline2M}>
        {localized('screens.host_rules_v2.rules.accept_terms')}
      </Text>
      <CheckboxRow
        name="accept-host-rules-policies"
        aria-label={`${parts.map(part).join('')}.`}
        size={16}
        value={value}
        onToggle={onToggle}
        testID={resolveTestID(testIDs.components.hostRulesAcceptanceCheckbox.checkbox)}
      >
        <Text style={styles.sentence}>
          {part('one')}
          <Text style={typography.body2Link}>{part('two')}</Text>
          {mentionEventPolicy && (
            <>
              <Text>{part('three')}</Text>
              <Text style={typography.body2Link}>{part('four')}</Text>
            </>
          )}
          <Text>.</Text>
        </Text>
      </CheckboxRow>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { gap: 12 },
  sentence: { ...typography.body2, flex: 1 },
})
