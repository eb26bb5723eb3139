/*
 * Puts the header above the carousel with a gap of 40, and passes the section's name and its given
 * order to the hook that follows the loading of sections.
 */
import { StyleSheet, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { HomePageSection } from 'app/screens/Landing/homePageSections'
import { useSectionLoaded } from 'app/screens/Landing/useSectionLoaded'
import { MiCCarousel } from './MiCCarousel'
import { MiCHeader } from './MiCHeader'

/** Photos that other guests have taken at their bookings. */
export function MiCSection({ order }: { order: number }) {
  useSectionLoaded(HomePageSection.MADE_IN_CORVANTIA, order)
  return (
    <View style={styles.section} testID={resolveTestID(testIDs.screens.ugc.homeBanner.ugcBanner)}>
      <MiCHeader />
      <MiCCarousel />
    </View>
  )
}

const styles = StyleSheet.create({ section: { marginTop: 40, gap: 40 } })
