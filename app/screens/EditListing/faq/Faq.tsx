/*
 * Shows the rows that lead to the FAQ editors of a listing, one set for event listings and another
 * for all other use types. The rows are built from small tuples, and each carries the ids of the
 * listing and its space to the secondary screen, where `subsectionVariant` picks the topic. When
 * an event list is left, the listing is asked for again, because it holds the answers too.
 */
import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized, localizedValue } from 'app/i18n/localized'
import type { TextBetween } from 'app/i18n/textKeys'
import { UseType } from 'app/records/listings/useTypes'
import type { SecondaryEditorKey } from 'app/screens/EditListing/contentKeys'
import { selectIsEditedListingLoading } from 'app/screens/EditListing/editedListingsSlice'
import type { EditedIds } from 'app/screens/EditListing/editListingParams'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { getListingTypeName } from 'app/screens/EditListing/editor/getListingTypeName'
import { ScreenTitleSection } from 'app/screens/EditListing/editor/ScreenTitleSection'
import { getAnsweredListing } from 'app/screens/EditListing/eventFaq/eventFaqSlice'
import {
  ListingSectionRow,
  type SectionRow,
} from 'app/screens/EditListing/properties/ListingSectionRow'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'

const ids = testIDs.screens.editListingScreen.eventFaq

/**
 * Both a part of the text key and the choice of topics, so the values have to match the keys in
 * the translations.
 */
type Kind = 'production_faq' | 'event_faq'
/**
 * Tying the name to the kind lets the type checker reject a topic whose title doesn't exist under
 * that kind.
 */
type Topic<Of extends Kind> = [
  name: TextBetween<`screens.listing_properties.row.about.${Of}`, 'title'>,
  subsectionVariant: SecondaryEditorKey,
  testID?: string,
]

/**
 * The name serves as the row's id and as part of its label's key: 'lighting' of 'production_faq'
 * is labelled with `lighting.title` under `screens.listing_properties.row.about.production_faq`.
 * Names must therefore be unique within a list, as the ids become React keys.
 */
const createRows = <Of extends Kind>(edited: EditedIds, kind: Of, topics: Topic<Of>[]) =>
  topics.map(([name, subsectionVariant, testID]): SectionRow => ({
    id: name,
    label: localizedValue(`screens.listing_properties.row.about.${kind}`, `${name}.title`),
    navigateTo: 'EditListingSettingsSecondaryScreen',
    navigationParams: { ...edited, sectionVariant: 'about', subsectionVariant },
    testID,
  }))

/**
 * Rows appear in the order of this array. These topics pass no test ID, so theirs is undefined.
 */
const getProductionAboutSections = (edited: EditedIds) =>
  createRows(edited, 'production_faq', [
    ['lighting', 'faq_lighting'],
    ['sound', 'faq_sound'],
    ['space_access', 'faq_space_access'],
    ['electrical', 'faq_electrical'],
    ['production_rules', 'faq_production_rules'],
  ])

/**
 * The second value of each topic reaches the event editors as the route's `subsectionVariant`,
 * which `useTopic` reads as the topic of the form. Changing one here changes which form its
 * answers belong to.
 */
const getEventAboutSections = (edited: EditedIds) =>
  createRows(edited, 'event_faq', [
    ['food_beverage', 'event_faq_food_beverage', ids.foodBevSubsectionNavigationItem],
    ['alcoholic_beverages', 'event_faq_alcoholic_beverages', ids.alcBevSubsectionNavigationItem],
    ['furniture', 'event_faq_furniture', ids.furnitureSubsectionNavigationItem],
    ['restrooms', 'event_faq_restrooms', ids.restroomsSubsectionNavigationItem],
    ['av_music', 'event_faq_av_music', ids.avMusicSubsectionNavigationItem],
    ['event_activities', 'event_faq_event_activities', ids.activitiesSubsectionNavigationItem],
    ['event_rules', 'event_faq_event_rules', ids.rulesSubsectionNavigationItem],
  ])

/** The list of FAQ topics for the listing's use type. */
export function Faq({ listing }: EditorProps) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { _id: listingId, parentSpaceId: spaceId, use_type } = listing
  const isLoading = useAppSelector((state) => selectIsEditedListingLoading(state, listingId))
  const isEvent = use_type === UseType.Event

  // `addListener` returns its own unsubscribe function, which the effect hands back as its
  // cleanup, so a changed listing doesn't leave an old listener behind. The event fires when this
  // screen is about to be removed, not when a topic opens on top of it. The effect stands before
  // the early return below because hooks have to run in every render.
  useEffect(
    () =>
      navigation.addListener('beforeRemove', () => {
        if (isEvent) dispatch(getAnsweredListing({ listingId, spaceId }))
      }),
    [navigation, dispatch, isEvent, listingId, spaceId],
  )
  if (isLoading) {
    return (
      <ActivityIndicator
        aria-label={localized('spoken.loading')}
        size={legacyTheme.loaderSize.medium}
        color={colorTokens.gray500}
      />
    )
  }
  // Any use type other than `Event` gets the production topics, including one that is added later.
  const getRows = isEvent ? getEventAboutSections : getProductionAboutSections
  const rows = getRows({ listingId, spaceId })
  // The production description comes from the lighting texts, while the event list has no
  // description.
  const production = 'screens.edit_listing.about.production_faq'
  return (
    <>
      <ScreenTitleSection
        title={localized(
          isEvent ? 'screens.listing_properties.row.about.event_faq.title' : `${production}.title`,
        )}
        subtitle={getListingTypeName(use_type)}
        description={isEvent ? undefined : localized(`${production}.lighting.description`)}
      />
      <View style={styles.rows}>
        {rows.map(({ id, ...row }) => (
          <ListingSectionRow key={id} {...row} contentContainerStyles={styles.row} />
        ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({ rows: { gap: 32 }, row: { paddingHorizontal: 0 } })
