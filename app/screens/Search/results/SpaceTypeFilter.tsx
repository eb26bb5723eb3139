/*
 * Shows a title and a horizontal strip of picture cells, one for each type of space. It is
 * controlled by its parent: the chosen names come in as props, and a press only reports a name.
 * The cells are deferred, so the title and the empty strip can appear before them.
 */
import { ScrollView, StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { Deferred } from 'app/components/layout/Deferred'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { legacyTheme } from 'app/theme/legacyTheme'
import { PhotoCell } from './PhotoCell'

/**
 * `name` identifies a type, as key and in the selection, so it must be unique; `display_name` is
 * only shown.
 */
type SpaceType = { name: string; display_name: string; cloudinary_id?: string }

type Props = {
  /**
   * While undefined, the title and an empty strip are still drawn.
   */
  spaceTypes?: SpaceType[]
  /** Names of the chosen types. */
  selectedSpaceTypes?: string[]
  /**
   * Called for chosen and unchosen types alike, so the parent has to work out whether a press adds
   * or removes.
   */
  onSpaceTypeSelect: (name: string) => void
  containerStyle?: StyleProp<ViewStyle>
}

/** The types of space that suit the search, as pictures. */
export const SpaceTypeFilter = ({
  spaceTypes,
  selectedSpaceTypes = [],
  onSpaceTypeSelect,
  containerStyle,
}: Props) => (
  <View style={containerStyle}>
    <Text
      style={styles.title}
      testID={resolveTestID(testIDs.screens.search.whatKindOfSpaceYouLookingContainerLabel)}
    >
      {localized('search_screen.search.what_kind_of_space_you_looking')}
    </Text>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.cells}
    >
      <Deferred>
        {spaceTypes?.map(({ name, display_name, cloudinary_id }) => (
          <PhotoCell
            key={name}
            title={display_name}
            isSelected={selectedSpaceTypes.includes(name)}
            onPress={() => onSpaceTypeSelect(name)}
          >
            <CloudinaryImage
              imageId={cloudinary_id}
              width={200}
              height={200}
              styles={styles.picture}
            />
          </PhotoCell>
        ))}
      </Deferred>
    </ScrollView>
  </View>
)

/**
 * The picture fills its cell, whatever size is requested for the image.
 */
const styles = StyleSheet.create({
  title: { ...legacyTheme.corvantiaHeadlines.H6, marginHorizontal: 16, marginBottom: 8 },
  // Prevents a layout shift: reserves the space until the types have loaded and rendered.
  strip: { minHeight: 104 },
  cells: { gap: 12, paddingHorizontal: 16 },
  picture: { width: '100%', height: '100%', borderRadius: 0 },
})
