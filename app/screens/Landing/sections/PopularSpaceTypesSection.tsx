/*
 * Shows popular space types as a grid of tiles, two to a row, each with an icon and a name. The
 * types come from the store, and pressing a tile searches for its keyword together with the name
 * of its space type. With too few types the whole section, title included, is left out.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { FittedText } from 'app/components/text/FittedText'
import { localized } from 'app/i18n/localized'
import { Icon } from 'app/icons/Icon'
import { getIconFromSpaceType } from 'app/screens/Landing/getIconFromSpaceType'
import { HomePageSection } from 'app/screens/Landing/homePageSections'
import { LANDING_HORIZONTAL_PADDING } from 'app/screens/Landing/landingLayout'
import { selectPopularSpaceTypes } from 'app/screens/Landing/landingSelectors'
import { LandingTitle } from 'app/screens/Landing/LandingTitle'
import { useSectionLoaded } from 'app/screens/Landing/useSectionLoaded'
import { useSpaceTypeSearch } from 'app/screens/Landing/useSpaceTypeSearch'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { MAX_FONT_SCALE, typography } from 'app/theme/typography'
import { windowWidth } from 'app/theme/window'

/**
 * Four types fill two rows of the grid; with three or fewer the section is hidden.
 */
const MIN_TYPES = 4
/**
 * Used both as the space between tiles and in the calculation of their width, so the two stay in
 * step.
 */
const GAP = 12
const BORDERS = 2

export function PopularSpaceTypesSection({ order }: { order: number }) {
  const types = useAppSelector(selectPopularSpaceTypes)
  const search = useSpaceTypeSearch(HomePageSection.POPULAR_SPACE_TYPES)
  const isShown = types.length >= MIN_TYPES
  // Called before the early return, as hooks must be, and told whether the section is shown.
  useSectionLoaded(HomePageSection.POPULAR_SPACE_TYPES, order, isShown)
  if (!isShown) return null

  return (
    <View style={styles.section}>
      <LandingTitle>{localized('landing.section.popular_space_types.title')}</LandingTitle>
      <View style={styles.tiles}>
        {types.map(({ keywordDropdown, spaceType }) => (
          <Pressable
            key={spaceType.name}
            role="button"
            onPress={() => search(keywordDropdown, spaceType.name)}
            style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
          >
            <Icon name={getIconFromSpaceType(spaceType.canonical_id ?? '', 28)} />
            <FittedText
              numberOfLines={2}
              maxFontSizeMultiplier={MAX_FONT_SCALE}
              style={styles.label}
            >
              {spaceType.display_name}
            </FittedText>
          </Pressable>
        ))}
      </View>
    </View>
  )
}

/**
 * The tile width leaves `BORDERS` spare in each row, so that two tiles and the gap fit without
 * wrapping. With a window of 375 and a padding of 20, a tile is (375 - 12 - 40 - 2) / 2 = 160.5
 * wide, and a row takes 333 of the 335 available. The width is worked out once, when the module
 * loads, so it doesn't follow a later change of the window. In the label, `minWidth: 0` lets long
 * text shrink to the space beside the icon instead of widening the row.
 */
const styles = StyleSheet.create({
  section: { marginTop: 40, gap: 20 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    width: (windowWidth - GAP - 2 * LANDING_HORIZONTAL_PADDING - BORDERS) / 2,
    minHeight: 62,
    paddingLeft: 12,
    // Small, so that the longest words fit on a narrow phone.
    paddingRight: 4,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.baseWhite,
  },
  pressed: { opacity: opacityTokens.active },
  label: { ...typography.body1M, flex: 1, minWidth: 0 },
})
