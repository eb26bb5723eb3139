/*
 * Draws the bar at the top of the search, with a back button, the activity and the place. Both
 * texts are read from the store, so they follow the filters without props. Each press first
 * records where it came from and then navigates.
 */
import { StyleSheet, Text, View } from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { SpecialCharacters } from 'app/i18n/specialCharacters'
import { ChevronLeftIcon } from 'app/icons/namedIcons'
import { GoBack, Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { selectFilterKeyword, selectFilterLocation } from 'app/records/search/searchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'
import { MAX_FONT_SCALE } from 'app/theme/typography'

const ids = testIDs.screens.search

/** The bar that names what is searched, and where. */
export function SearchParams() {
  const setTapSource = useTapSource()
  const activity = useAppSelector(selectFilterKeyword)
  const place = useAppSelector(selectFilterLocation)

  // The source is set before the navigation, so that it is already in place when the screen
  // changes. The two handlers below keep the same order.
  const goBack = () => {
    setTapSource(referrerSources.SearchBackButton)
    GoBack()
  }

  // Opens the same screen as `choosePlace`. Only the recorded source tells the two apart.
  const chooseActivity = () => {
    setTapSource(referrerSources.SearchHeaderEventButton)
    Navigate('TypeLocationScreen')
  }

  const choosePlace = () => {
    setTapSource(referrerSources.SearchHeaderLocationButton)
    Navigate('TypeLocationScreen')
  }

  // Both texts stay on one line and are cut off when too long. The separator is decoration, so it
  // is hidden from screen readers.
  return (
    <View style={styles.bar} testID={resolveTestID(ids.backButton)}>
      <TouchableOpacity
        role="button"
        aria-label={localized('components.screen_loader.button.go_back')}
        onPress={goBack}
        style={styles.back}
      >
        <ChevronLeftIcon />
      </TouchableOpacity>
      <TouchableOpacity role="button" onPress={chooseActivity} style={styles.activity}>
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={styles.title}
          testID={resolveTestID(ids.eventTypeLabel)}
        >
          {activity}
        </Text>
      </TouchableOpacity>
      <Text aria-hidden maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.separator}>
        {SpecialCharacters.VerticalLine}
      </Text>
      <TouchableOpacity role="button" onPress={choosePlace} style={styles.place}>
        <Text
          numberOfLines={1}
          maxFontSizeMultiplier={MAX_FONT_SCALE}
          style={styles.location}
          testID={resolveTestID(ids.locationLabel)}
        >
          {place}
        </Text>
      </TouchableOpacity>
    </View>
  )
}

/**
 * Must stay above `styles`, which reads both when the module loads.
 */
const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * The place starts at a third of the width and grows into what is left, while the activity takes
 * the width of its text and shrinks if it is long. With 300 units to share, the place gets at
 * least 99. `alignSelf: 'stretch'` makes the touch areas as high as the bar, not just as high as
 * their text.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    marginTop: 8,
    marginHorizontal: 12,
    paddingRight: 12,
    borderWidth: 1,
    borderColor: colorTokens.gray400,
    borderRadius: radiusTokens.rounded6,
  },
  back: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 12 },
  activity: { alignSelf: 'stretch', flexShrink: 1, justifyContent: 'center' },
  title: corvantiaHeadlines.H6,
  separator: { ...corvantiaTypography.Large, color: colorTokens.gray400, marginHorizontal: 8 },
  place: { alignSelf: 'stretch', flexGrow: 1, flexBasis: '33%', justifyContent: 'center' },
  location: { ...corvantiaTypography.Large, color: colorTokens.gray700 },
})
