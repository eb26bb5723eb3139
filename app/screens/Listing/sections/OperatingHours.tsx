/*
 * Lists the opening hours by weekday inside an accordion. The hours arrive already formatted for
 * the user's locale as pairs of key and value, and the key is turned into the name of the day
 * here.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Accordion } from 'app/components/layout/Accordion'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizeOpHours } from 'app/i18n/dateTexts'
import { localized } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { typography } from 'app/theme/typography'
import { sectionStyles } from './sectionStyles'

/**
 * The order matters, as the position gives the day: key "1" reads index 0, Monday, and "7" reads
 * index 6, Sunday.
 */
const weekDays = [
  'monday',
  'tuesday',
  'wednesday',
  'thursday',
  'friday',
  'saturday',
  'sunday',
] as const

/** The name of a weekday, "1" for Monday. */
function localizeWeekDay(key: string) {
  // A key outside 1 to 7 finds no day, and the result is undefined instead of a text.
  const day = weekDays[Number(key) - 1]
  return day && localized(`common.week_days.${day}`)
}

/**
 * The hours are mandatory here, so the parent checks for them first.
 */
type Props = Required<Pick<ListingDetails, 'operatingHours'>>

export function OperatingHours({ operatingHours }: Props) {
  const locale = useUserLocale()
  return (
    <Accordion
      title={localized('screens.listing.operating_hours.title')}
      contentContainerStyle={styles.days}
      testID={resolveTestID(testIDs.components.listing.listingOpHours)}
    >
      {localizeOpHours(operatingHours, locale).map(({ key, value }) => (
        <View key={key}>
          <Text style={typography.body2M}>{localizeWeekDay(key)}</Text>
          <Text style={sectionStyles.text}>{value}</Text>
        </View>
      ))}
    </Accordion>
  )
}

const styles = StyleSheet.create({ days: { gap: 10 } })
