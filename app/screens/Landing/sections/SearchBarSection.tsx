/*
 * Shows a rounded search field on a white band, and uses it as a button: the section passes a
 * press handler and no value or change handler, so nothing is typed here. A press records the tap
 * source and then opens the location screen.
 */
import { StyleSheet, View } from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { ActivityForm } from 'app/components/fields/ActivityForm'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { IconProperties } from 'app/icons/iconProperties'
import { SearchIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { LANDING_HORIZONTAL_PADDING } from 'app/screens/Landing/landingLayout'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

/**
 * Fixes the size at 20 by 20 and passes on only the colour. It is declared outside the section
 * because a component created during rendering would be a new type each time, and React would
 * remount the icon.
 */
const SmallSearchIcon = ({ color }: IconProperties) => (
  <SearchIcon width={20} height={20} color={color} />
)

/** Looks like an input, but opens the screen where the guest enters activity and city. */
export function SearchBarSection() {
  const setTapSource = useTapSource()
  // Sets the source first, so that it is in place before the next screen opens.
  const chooseActivity = () => {
    setTapSource(referrerSources.LandingEnterActivityButton)
    Navigate('TypeLocationScreen')
  }
  return (
    <View style={styles.band}>
      <ActivityForm
        label={localized('landing.landing_header.enter_your_activity')}
        Icon={SmallSearchIcon}
        testID={resolveTestID(testIDs.screens.landing.enterActivityInput)}
        inputContainerStyle={styles.field}
        onPress={chooseActivity}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  band: {
    paddingVertical: 8,
    paddingHorizontal: LANDING_HORIZONTAL_PADDING,
    backgroundColor: colorTokens.baseWhite,
  },
  field: { borderRadius: radiusTokens.roundedCircular },
})
