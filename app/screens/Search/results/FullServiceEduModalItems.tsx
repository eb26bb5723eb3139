/*
 * Lists the booking steps as rows of icon, title and description, joined by an arrow and a line.
 * Rows and texts both follow from the `steps` table, so a new entry also needs its two
 * translations.
 */
import { Fragment } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { textsUnder } from 'app/i18n/localized'
import { Icon } from 'app/icons/Icon'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

/**
 * `step` is the stem of the text keys: "find" reads `find_title` and `find_description`. The list
 * is constant, so its indexes are stable as React keys.
 */
const steps = [
  { iconName: 'BarFood24', step: 'find' },
  { iconName: 'Menu24', step: 'explore' },
  { iconName: 'CompanyParty24', step: 'book' },
] as const

const text = textsUnder('search_screen.results.full_service_filter_applied.modal')

/**
 * Drawn before each step but the first, so three steps have two connectors.
 */
const Connector = () => (
  <View style={styles.connector}>
    <View style={styles.arrow}>
      <Icon name="ArrowDown16" color={colorTokens.purple800} />
    </View>
    <Divider variant="extraSmall" style={styles.divider} />
  </View>
)

/** The steps from finding a venue to booking it. */
export const FullServiceEduModalItems = () => (
  <View>
    {steps.map(({ iconName, step }, index) => (
      <Fragment key={`full-service-edu-modal-item-${index}`}>
        {index > 0 && <Connector />}
        <View style={styles.step}>
          <View style={styles.disc}>
            <Icon name={iconName} color={colorTokens.baseWhite} />
          </View>
          <View style={styles.texts}>
            <Text style={typography.body2M}>{text(`${step}_title`)}</Text>
            <Text style={typography.body2}>{text(`${step}_description`)}</Text>
          </View>
        </View>
      </Fragment>
    ))}
  </View>
)

/**
 * The arrow's column is at least 40 wide, which matches a 24-wide icon with the disc's padding of
 * 8 on both sides. The divider's left margin of 16 equals that of the texts, so the two line up.
 */
const styles = StyleSheet.create({
  step: { flexDirection: 'row', alignItems: 'center' },
  disc: {
    padding: 8,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.purple600,
  },
  texts: { flex: 1, marginLeft: 16 },
  connector: { flexDirection: 'row', alignItems: 'center', marginVertical: 12 },
  arrow: { minWidth: 40, alignItems: 'center' },
  divider: { flex: 1, alignSelf: 'center', marginVertical: 8, marginLeft: 16 },
})
