import { useRoute, type RouteProp } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import { colorTokens } from 'app/theme/colorTokens'
import { ArrivalInstructionsHelp } from './ArrivalInstructionsHelp'
import { CancellationPolicyHelp } from './CancellationPolicyHelp'
import { DescriptionHelp } from './DescriptionHelp'
import { DiscountsHelp } from './DiscountsHelp'
import type { HelpKey } from './helpKeys'
import { HouseRulesHelp } from './HouseRulesHelp'
import { SizeHelp } from './SizeHelp'
import { TitleHelp } from './TitleHelp'

const pages: Record<HelpKey, ComponentType> = {
  title: TitleHelp,
  size: SizeHelp,
  description: DescriptionHelp,
  house_rules: HouseRulesHelp,
  cancellation_policy: CancellationPolicyHelp,
  arrival_instructions: ArrivalInstructionsHelp,
  discounts: DiscountsHelp,
}

/** Explains to the host how to fill in a field. */
export function EditListingSettingsHelpScreen() {
  const { params } = useRoute<RouteProp<EditListingParams, 'EditListingSettingsHelp'>>()
  const Page = pages[params.subsectionVariant]
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      {Page && <Page />}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colorTokens.baseWhite },
  content: { paddingVertical: 24, paddingHorizontal: 16 },
})
