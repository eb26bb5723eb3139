/*
 * Shows the name of the policy with a link that opens a sheet, which repeats the name above the
 * paragraphs of the description. Row and sheet both take the name from nameOf, so they can't
 * differ for the same policy. The sheet's content is created at the press, from the policy that
 * the component has at that moment.
 */
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { LearnMoreButton } from 'app/components/buttons/LearnMoreButton'
import { openTooltipSheet } from 'app/components/sheets/tooltipSheet'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { CancellationPolicyRecord } from 'app/session/envConfig'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components.cancellationPolicy

type Props = {
  cancellationPolicy: CancellationPolicyRecord
  /** The label of the link that opens the policy's description. */
  linkText?: string
  containerStyle?: StyleProp<ViewStyle>
}

/**
 * The title stands in only for a name that is null or undefined; an empty name would be shown as
 * it is.
 */
const nameOf = ({ name, title }: CancellationPolicyRecord) => name ?? title

/** The name of the cancellation policy, with a link to its description. */
export function CancellationPolicy({ cancellationPolicy, linkText, containerStyle }: Props) {
  // Refers to a constant declared further down, which works because this runs only on a press,
  // after the module has loaded.
  const explain = () =>
    openTooltipSheet(<CancellationPolicyBottomSheet cancellationPolicy={cancellationPolicy} />, {
      title: localized('screens.checkout.cancellation_policy_bottom_sheet.title'),
      testID: resolveTestID(ids.cancellationPolicyModalTitle),
    })
  return (
    <View style={containerStyle}>
      <Text role="heading" aria-level={2} style={typography.body2M}>
        {localized('screens.checkout.cancellation_policy.title')}
      </Text>
      <View style={styles.row}>
        <Text style={styles.name} testID={resolveTestID(ids.cancellationPolicyValueLabel)}>
          {nameOf(cancellationPolicy)}
        </Text>
        <LearnMoreButton
          onPress={explain}
          text={linkText}
          testID={ids.cancellationPolicyLearnMoreButton}
        />
      </View>
    </View>
  )
}

/**
 * The description may be a text, a list or missing. Wrapping and flattening evens this out: "A"
 * gives one paragraph, ["A", "B"] gives two, and a missing one gives none, so the sheet shows just
 * the name. The index is enough as a key because the paragraphs keep no state.
 */
const CancellationPolicyBottomSheet = ({
  cancellationPolicy,
}: Pick<Props, 'cancellationPolicy'>) => (
  <View style={styles.sheet}>
    <Text style={typography.body2M} testID={resolveTestID(ids.cancellationPolicyModalCancelName)}>
      {nameOf(cancellationPolicy)}
    </Text>
    <View style={styles.paragraphs}>
      {[cancellationPolicy.description ?? []].flat().map((paragraph, index) => (
        <Text
          key={index}
          style={styles.gray}
          testID={resolveTestID(ids.cancellationPolicyModalText)}
        >
          {paragraph}
        </Text>
      ))}
    </View>
  </View>
)

/**
 * The name takes the width that the link leaves over, so a long name wraps within the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: 16, marginTop: 8 },
  name: { ...typography.body2, flex: 1, color: colorTokens.gray600 },
  gray: { ...typography.body2, color: colorTokens.gray600 },
  sheet: { gap: 16, paddingVertical: 8 },
  paragraphs: { gap: 24 },
})
