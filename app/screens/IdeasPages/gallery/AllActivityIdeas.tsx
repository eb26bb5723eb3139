/*
 * Renders the fixed list `UGC_CATEGORIES` as cards, each with a picture grid, a label and an
 * arrow. Two names run through a card: the translated label is for the guest, while the
 * untranslated title goes to analytics and to the next screen. A tap records its source and then
 * navigates with the category's id.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useTapSource } from 'app/analytics/useTapSource'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { ForwardArrowIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { UGC_CATEGORIES } from 'app/records/listings/photoCategories'
import { getIdeasLabel } from 'app/screens/IdeasPages/getIdeasLabel'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'
import { ImageGridComponent } from './ImageGridComponent'

const ids = testIDs.screens.ugc.ideasScreen

/** A card for each kind of activity, which opens its photos. */
export function AllActivityIdeas() {
  const setTapSource = useTapSource()
  return (
    <View style={styles.list}>
      {UGC_CATEGORIES.map(({ title, categoryId, coverImage, gridImages }) => {
        // Both the visible text and the screen reader label, so the two can't drift apart.
        const label = getIdeasLabel(title)
        // Analytics receives the English name in every language.
        const reported = `${title} ideas`
        return (
          <TouchableOpacity
            key={title}
            role="button"
            aria-label={label}
            activeOpacity={opacityTokens.active}
            onPress={() => {
              // Recorded before the navigation starts. A title of "Party" gives the source "Party
              // ideas Card" and the activity "Party ideas".
              setTapSource(`${reported} Card`, { activity: reported }, true)
              // The route gets `title` as it stands in the list, not the translated `label`.
              Navigate('IdeasActivityScreen', { activityId: categoryId, activityLabel: title })
            }}
            testID={resolveTestID(ids.categoryCard)}
          >
            <ImageGridComponent coverImage={coverImage} gridImages={gridImages} />
            <View style={styles.row}>
              <Text style={styles.label}>{label}</Text>
              <ForwardArrowIcon testID={resolveTestID(ids.categoryCardArrow)} />
            </View>
          </TouchableOpacity>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({
  list: { gap: 40, paddingHorizontal: 16, paddingVertical: 24 },
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  label: { ...typography.body2M, flex: 1 },
})
