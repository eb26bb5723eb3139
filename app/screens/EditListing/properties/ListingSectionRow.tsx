/*
 * Draws one row of the listing screen: a label, an optional "new" badge, an arrow and, below them,
 * the stored value on one line. Pressing anywhere on the row navigates to the given editor with
 * the given parameters. The row holds no state and doesn't look anything up in the store;
 * useEditListingSections prepares what it shows.
 */
import { Fragment } from 'react'
import { StyleSheet, Text, View, type StyleProp, type ViewStyle } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ForwardArrowIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { TouchableOpacity } from 'app/platform/views/touchable'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

/**
 * Both names are keys of EditListingParams, which lets the parameter type below be derived from
 * them.
 */
type EditorRoute = 'EditListingSettingsMainScreen' | 'EditListingSettingsSecondaryScreen'

/**
 * One entry of a section's data, as useEditListingSections returns it.
 */
export type SectionRow = {
  /**
   * Identifies the row within its section. The screen uses it as the React key and doesn't pass it
   * on.
   */
  id: string
  label: string
  /** The stored value in a short form. */
  displayValue?: string
  /** Masks the value in session replays. */
  isSecret?: boolean
  navigateTo: EditorRoute
  /**
   * The type is the union of both screens' parameters, so the compiler doesn't tie them to the
   * value of navigateTo. Whoever builds a row has to keep the two in step.
   */
  navigationParams: EditListingParams[EditorRoute]
  /** Marks the row as new, because the host hasn't answered it yet. */
  showNewLabel?: boolean
  testID?: string
}

type Props = Omit<SectionRow, 'id'> & { contentContainerStyles?: StyleProp<ViewStyle> }

const ids = testIDs.screens.editListingScreen

/** A row that opens an editor. */
export function ListingSectionRow({
  label,
  displayValue,
  isSecret = false,
  navigateTo,
  navigationParams,
  showNewLabel = false,
  contentContainerStyles,
  testID,
}: Props) {
  // A Fragment adds no view, so ordinary values are laid out as if there were no frame. Give the
  // frame nothing but children, since a Fragment takes no style or test id. The label stays
  // outside it and remains readable in replays.
  const ValueFrame = isSecret ? ReplayMask : Fragment
  // Without a displayValue the second line is left out. The `!!` turns an empty string into false,
  // as React Native doesn't accept a bare string outside a Text.
  return (
    <View testID={resolveTestID(testID)}>
      <TouchableOpacity
        role="button"
        activeOpacity={opacityTokens.active}
        onPress={() => Navigate(navigateTo, navigationParams)}
        style={[styles.content, contentContainerStyles]}
      >
        <View style={styles.line} testID={resolveTestID(ids.listingSectionTitleContainer)}>
          <Text style={styles.label} testID={resolveTestID(ids.listingSectionTitle)}>
            {label}
          </Text>
          {showNewLabel && (
            <Text style={styles.badge}>
              {localized('screens.listing_properties.section.about.production_faq.new_label')}
            </Text>
          )}
          <ForwardArrowIcon
            width={10}
            height={18}
            color={colorTokens.gray600}
            testID={ids.arrowIcon}
          />
        </View>
        {!!displayValue && (
          <ValueFrame>
            <Text
              numberOfLines={1}
              style={styles.value}
              testID={resolveTestID(ids.listingSectionValueLabel)}
            >
              {displayValue}
            </Text>
          </ValueFrame>
        )}
      </TouchableOpacity>
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 16 },
  label: { ...corvantiaTypography.Regular, flex: 1 },
  badge: {
    ...corvantiaTypography.SmallBold,
    color: colorTokens.baseWhite,
    backgroundColor: colorTokens.gray900,
    borderRadius: radiusTokens.rounded6,
    overflow: 'hidden',
    paddingHorizontal: 8,
    paddingVertical: 2,
  },
  value: {
    ...corvantiaTypography.Regular,
    color: colorTokens.gray600,
    maxWidth: '80%',
    marginTop: 4,
  },
})
