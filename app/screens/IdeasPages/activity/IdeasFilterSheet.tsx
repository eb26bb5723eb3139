/*
 * Shows the sort order and every filter section of the activity in one scrolling sheet, with a
 * footer to clear all or leave. The sections and handlers come from the same hook as the pills on
 * the screen. Locations and tags have different records, so each is first turned into the common
 * pill shape that TagSection draws.
 */
import { useNavigation } from '@react-navigation/native'
import { FlatList, StyleSheet } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { localized } from 'app/i18n/localized'
import type { IdeasMetro, IdeasTagFilter } from 'app/screens/IdeasPages/ideasRecords'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { SortFilterSection } from './SortFilterSection'
import { TagSection } from './TagSection'
import { useIdeasFilterActivity } from './useIdeasFilterActivity'

const texts = 'ideas_pages.all_activities.filters'

/** All filters of an activity's photos. Each tap applies at once, and the list below reloads. */
export function IdeasFilterSheet() {
  const navigation = useNavigation()
  const {
    filterSheetSections,
    isLocationChosen,
    onPressLocation,
    onPressFilterTag,
    onPressClearAll,
  } = useIdeasFilterActivity()

  // A metro carries no highlight of its own, so the hook is asked whether it is the chosen one.
  const placePill = (metro: IdeasMetro) => ({
    id: metro.id,
    title: metro.title,
    isChosen: isLocationChosen(metro),
    // The handler takes the whole metro, whereas tags are passed on by id alone.
    onPress: () => onPressLocation(metro),
  })
  // The highlight may be undefined, while a pill needs a strict boolean.
  const tagPill = ({ id, title, highlighted }: IdeasTagFilter) => ({
    id,
    title,
    isChosen: !!highlighted,
    onPress: () => onPressFilterTag(id),
  })

  // The section id 'Location' decides which converter runs, so the options under that id must be
  // metros and those under any other id must be tags. The last section has no divider, as the
  // footer follows it. The submit button merely goes back, because there is nothing left to apply.
  return (
    <ScreenContainer edges={['left', 'right', 'bottom']}>
      <FlatList
        data={filterSheetSections}
        keyExtractor={({ id }) => id}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
        ListHeaderComponent={SortFilterSection}
        renderItem={({ item: { id, name, options }, index }) => (
          <TagSection
            title={name}
            pills={options.map(id === 'Location' ? placePill : tagPill)}
            hideDivider={index === filterSheetSections.length - 1}
          />
        )}
      />
      <ScreenFooter style={styles.footer}>
        <LinkButton
          highlighted={false}
          containerStyle={styles.link}
          textStyle={typography.body2MLink}
          onPress={onPressClearAll}
        >
          {localized(`${texts}.reset_link`)}
        </LinkButton>
        <PrimaryButton
          containerStyle={styles.submit}
          titleStyle={styles.submitTitle}
          onPress={() => navigation.goBack()}
        >
          {localized(`${texts}.submit_button`)}
        </PrimaryButton>
      </ScreenFooter>
    </ScreenContainer>
  )
}

/**
 * Both footer buttons may shrink, so long translations share the row instead of overflowing it.
 */
const styles = StyleSheet.create({
  content: { padding: 16, paddingTop: 32 },
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  link: { flexShrink: 1 },
  submit: { flexShrink: 1, minHeight: 40 },
  submitTitle: { ...typography.body2M, color: colorTokens.baseWhite },
})
