/*
 * Shows a title and an expandable text about cleaning. Enhanced cleaning changes the title and
 * adds an icon, but has no influence on the text, which depends on the description alone.
 */
import { StyleSheet, Text, View } from 'react-native'
import { ReadMoreText } from 'app/components/text/ReadMoreText'
import { localized } from 'app/i18n/localized'
import { EnhancedHealthIcon } from 'app/icons/namedIcons'
import { legacyTheme } from 'app/theme/legacyTheme'
import { sectionStyles } from './sectionStyles'

/**
 * A description that is null or undefined is replaced by the regular localized text. An empty
 * string is kept, and so shows no text.
 */
type Props = { cleaningInfoDescription?: string | null; hasEnhancedCleaning?: boolean }

/** How the host keeps the space clean and safe. */
export const EnhancedCovidCleaning = ({
  cleaningInfoDescription,
  hasEnhancedCleaning = false,
}: Props) => (
  <>
    <View style={styles.title}>
      {hasEnhancedCleaning && <EnhancedHealthIcon />}
      <Text style={styles.titleText}>
        {localized(
          hasEnhancedCleaning
            ? 'screens.filter.title.health_and_safety_measures'
            : 'screens.listing.covid_cleaning_regular.title',
        )}
      </Text>
    </View>
    <ReadMoreText style={sectionStyles.text}>
      {cleaningInfoDescription ?? localized('screens.listing.covid_cleaning_regular.description')}
    </ReadMoreText>
  </>
)

/**
 * `flexShrink` lets a long title wrap beside the icon instead of running off the screen.
 */
const styles = StyleSheet.create({
  title: { flexDirection: 'row', alignItems: 'center', gap: 16, marginBottom: 12 },
  titleText: { ...legacyTheme.corvantiaHeadlines.H6, flexShrink: 1 },
})
