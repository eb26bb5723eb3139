/*
 * Renders a listing's highlights as rows of icon, title and subtitle, or nothing when there are
 * none.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Icon } from 'app/icons/Icon'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { typography } from 'app/theme/typography'
import { sectionStyles } from './sectionStyles'

/**
 * A missing list and an empty one are treated alike. The rows are keyed by position, which suits
 * rows without state of their own.
 */
export const ListingHighlights = ({ highlights }: Pick<ListingDetails, 'highlights'>) =>
  highlights?.length ? (
    <View style={styles.list}>
      {highlights.map(({ icon = '', title, subtitle }, index) => (
        <View key={index} style={styles.row}>
          <Icon name={icon} />
          <View style={styles.texts}>
            <Text style={typography.body2M}>{title}</Text>
            <Text style={sectionStyles.text}>{subtitle}</Text>
          </View>
        </View>
      ))}
    </View>
  ) : null

const styles = StyleSheet.create({
  list: { gap: 20 },
  row: { flexDirection: 'row', gap: 16 },
  texts: { flex: 1 },
})
