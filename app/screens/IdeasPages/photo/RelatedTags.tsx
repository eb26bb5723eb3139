/*
 * Shows the tags of a photo as a wrapping row of pills under a heading. A tap records its source
 * and then opens the gallery of the activity with that tag selected. The component keeps no state
 * and renders its heading even for an empty list, so the caller decides whether to show it.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useTapSource } from 'app/analytics/useTapSource'
import { PillHeaderButton } from 'app/components/buttons/PillHeaderButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import type { IdeasTagFilter } from 'app/screens/IdeasPages/ideasRecords'
import { typography } from 'app/theme/typography'

/**
 * The tag ids serve as React keys and so must be unique within `tags`.
 */
type Props = { activityId: string; activityTitle: string; tags: IdeasTagFilter[] }

/** The tags of the photo. Each opens the photos of the activity that have it, too. */
export function RelatedTags({ activityId, activityTitle, tags }: Props) {
  const setTapSource = useTapSource()
  return (
    <View style={styles.block}>
      <Text role="heading" aria-level={2} style={typography.headline2M}>
        {localized('ideas_pages.featured.related_tags.title')}
      </Text>
      <View style={styles.tags}>
        {tags.map(({ id, title }) => (
          <PillHeaderButton
            key={id}
            title={title}
            containerStyle={styles.tag}
            onPress={() => {
              setTapSource(`${title} Button`, { activity: activityTitle }, true)
              // Just the tapped tag is passed on, so the photo's other tags don't narrow the
              // gallery.
              Navigate('IdeasActivityScreen', {
                activityId,
                activityLabel: activityTitle,
                selectedTagIds: [id],
              })
            }}
            testID={resolveTestID(testIDs.screens.ugc.ideasPhotoDetails.relatedTags)}
          />
        ))}
      </View>
    </View>
  )
}

/**
 * Tags that don't fit on a line wrap to the next, with the same gap of 8 between lines as between
 * pills.
 */
const styles = StyleSheet.create({
  block: { gap: 16, paddingHorizontal: 16 },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tag: { minHeight: 40 },
})
