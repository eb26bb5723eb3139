/*
 * Draws the home screen's main heading, which names the city of the current search if there is
 * one. `titleKey` chooses the text, and the component splits it at its placeholder to insert the
 * city as a pressable link. Pressing the city records the tap and opens `TypeLocationScreen`.
 */
import { Fragment } from 'react'
import { StyleSheet, Text } from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { Navigate } from 'app/navigation/navigationService'
import { selectAddressType, selectFilterLocation } from 'app/records/search/searchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

/**
 * Without a city the address type doesn't matter. Any address type other than 'city' gives 'near'.
 */
function titleKey(city: string, addressType: string): TextKey {
  if (!city) return 'form_placeholders.field_labels.planning_activity'
  const preposition = addressType === 'city' ? 'in' : 'near'
  return `landing.landing_header.what_are_you_planning.${preposition}`
}

/** Asks what the guest is planning. The city in the title is a link to choose another one. */
export function PlanningTitleSection() {
  const setTapSource = useTapSource()
  // Keeps what precedes the first comma: 'Austin, TX, USA' becomes 'Austin'. No location gives an
  // empty string, which `titleKey` treats as no city.
  const city = useAppSelector(selectFilterLocation)?.split(',')[0] ?? ''
  const addressType = useAppSelector(selectAddressType)
  // A text such as 'Planning in {0}?' gives the pieces 'Planning in ' and '?', and the city goes
  // after the first. A translation may put the placeholder anywhere, even at the start, where the
  // first piece is empty. A text without it stays one piece and gets no link.
  const pieces = localized(titleKey(city, addressType)).split('{0}')

  const choosePlace = () => {
    setTapSource(referrerSources.LandingHeaderCityButton)
    Navigate('TypeLocationScreen')
  }

  return (
    <Text
      role="heading"
      aria-level={1}
      style={styles.title}
      testID={resolveTestID(testIDs.screens.landing.whatAreYouPlanningLabel)}
    >
      {pieces.map((piece, index) => (
        <Fragment key={index}>
          <Text>{piece}</Text>
          {index === 0 && pieces.length > 1 && (
            <Text role="link" onPress={choosePlace} style={styles.city}>
              {city}
            </Text>
          )}
        </Fragment>
      ))}
    </Text>
  )
}

const styles = StyleSheet.create({
  title: { ...typography.headline4M, paddingTop: 20, paddingBottom: 12 },
  // Enlarges the touch area, but not the line height.
  city: { paddingVertical: 4, color: colorTokens.purple600 },
})
