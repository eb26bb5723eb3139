/*
 * Lets the user choose between the recommended and the recent order of the photos. The choice is
 * read from the store and a tap writes it back there, so the section holds no state and takes no
 * props. That lets the filter sheet use it directly as its list header.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Divider } from 'app/components/layout/Divider'
import { localized } from 'app/i18n/localized'
import { DoneCheckMarkIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { IdeasSortTypes } from 'app/screens/IdeasPages/ideasRecords'
import { selectIdeasSortType } from 'app/screens/IdeasPages/ideasSelectors'
import { setIdeasSortType } from 'app/screens/IdeasPages/ideasSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { filterSectionStyles } from './filterSectionStyles'

/**
 * Prefix of the translation keys. A sort type's own value forms the last part of its key, so a new
 * type also needs a string under that value.
 */
const texts = 'ideas_pages.all_activities.filters.sort_by'

/** The sort order of the photos. */
export function SortFilterSection() {
  const dispatch = useDispatch()
  const current = useAppSelector(selectIdeasSortType)
  // The comparison with the current type sets the radio's checked state, the label's colour and
  // the check mark, so these can't disagree. The array's order is the order on screen. The title
  // is repeated as the group's label for screen readers.
  return (
    <View>
      <Text role="heading" aria-level={2} style={filterSectionStyles.title}>
        {localized(`${texts}.title`)}
      </Text>
      <View role="radiogroup" aria-label={localized(`${texts}.title`)}>
        {[IdeasSortTypes.Recommended, IdeasSortTypes.Recent].map((type) => (
          <TouchableOpacity
            key={type}
            role="radio"
            aria-checked={type === current}
            activeOpacity={opacityTokens.active}
            onPress={() => dispatch(setIdeasSortType(type))}
            style={styles.row}
          >
            <Text style={[styles.label, type === current && styles.chosen]}>
              {localized(`${texts}.${type}`)}
            </Text>
            {type === current && (
              <DoneCheckMarkIcon width={20} height={20} color={colorTokens.purple600} />
            )}
          </TouchableOpacity>
        ))}
      </View>
      <Divider style={filterSectionStyles.divider} />
    </View>
  )
}

/**
 * The label takes the free width, which pushes the check mark to the row's end. Rows are at least
 * 44 high to be easy to tap.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  label: { ...legacyTheme.corvantiaTypography.Regular, flex: 1 },
  chosen: { color: colorTokens.purple600 },
})
