/*
 * Shows a label with its value and, if `navigateTo` is given, opens the picker screen for it. The
 * value and the optional edit button share one handler, so both track and navigate alike. Without
 * `navigateTo` the row only displays text.
 */
import { StyleSheet, Text, View } from 'react-native'
import { useScreenTracking } from 'app/analytics/ScreenTrackingProvider'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ChevronRightIcon } from 'app/icons/namedIcons'
import { Navigate } from 'app/navigation/navigationService'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { useBoardForm } from './useBoardForm'

const ids = testIDs.screens.boardForm

type Props = {
  label: string
  /** The value, or a placeholder. */
  displayValue: string
  /**
   * True unless the caller says otherwise, so a row with a real value must pass false. A
   * placeholder is grey and shown in full; a value is cut after three lines.
   */
  isPlaceholder?: boolean
  /**
   * Adds a link beside the label that does the same as a tap on the value.
   */
  showEditButton?: boolean
  showArrowIcon?: boolean
  /** The screen in which the value is picked. */
  navigateTo?: `Add${'Activity' | 'ActivityDate' | 'Description' | 'Location'}Screen`
  /**
   * Optional: without it the row navigates and leaves the current referrer source as it is.
   */
  referrerSource?: string
  testID?: string
}

/** One field of the board's form. A tap opens its picker screen. */
export function BoardFormRow({
  label,
  displayValue,
  isPlaceholder = true,
  showEditButton = false,
  showArrowIcon = true,
  navigateTo,
  referrerSource,
  testID,
}: Props) {
  const { changeReferrerSource } = useScreenTracking()
  const { externalId, key } = useBoardForm()
  const open = () => {
    // Narrows the type for `Navigate` and covers the edit button, which isn't disabled when there
    // is no screen to open.
    if (!navigateTo) return
    // Set before navigating, so that the new source is in place when the picker opens.
    if (referrerSource) changeReferrerSource(referrerSource)
    // The picker gets the form's key along with the board's id, so that its choice can go to the
    // form this row belongs to.
    Navigate(navigateTo, { externalId, form: key })
  }
  // The touchable is a button for screen readers only if it leads somewhere. Its label then joins
  // both texts, as in "Location: Oslo", because the value alone wouldn't say which field it
  // belongs to.
  return (
    <View testID={resolveTestID(testID)}>
      <View style={styles.line}>
        <Text style={styles.label} testID={resolveTestID(ids.rowTitle)}>
          {label}
        </Text>
        {showEditButton && (
          <LinkButton
            highlighted={false}
            onPress={open}
            testID={resolveTestID(testIDs.screens.editBoard.editButton)}
          >
            {localized('screens.edit_board.row.edit')}
          </LinkButton>
        )}
      </View>
      <TouchableOpacity
        accessible={!!navigateTo}
        role={navigateTo ? 'button' : undefined}
        aria-label={navigateTo ? `${label}: ${displayValue}` : undefined}
        activeOpacity={opacityTokens.active}
        disabled={!navigateTo}
        onPress={open}
        style={styles.line}
        testID={resolveTestID(ids.rowContainer)}
      >
        <Text
          numberOfLines={isPlaceholder ? undefined : 3}
          style={[styles.value, isPlaceholder && styles.placeholder]}
          testID={resolveTestID(ids.rowValue)}
        >
          {displayValue}
        </Text>
        {showArrowIcon && (
          <View style={styles.arrow}>
            <ChevronRightIcon color={colorTokens.gray600} testID={ids.arrowIcon} />
          </View>
        )}
      </TouchableOpacity>
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { ...corvantiaTypography.Medium, flexShrink: 1 },
  value: {
    ...corvantiaTypography.Regular,
    maxWidth: '85%',
    marginTop: 4,
    color: colorTokens.gray900,
  },
  // The icon contains padding: this aligns the arrow itself with the end of the row.
  arrow: { marginRight: -7 },
  placeholder: { color: colorTokens.gray600 },
})
