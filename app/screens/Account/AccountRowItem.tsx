/*
 * Draws one row of the account menu from its description, and leaves the press to the parent. The
 * icon column shows the first that applies: a spinner while this row's logout runs, the listing
 * images on a host row, or the row's own icon.
 */
import { StyleSheet, Text, View } from 'react-native'
import { Spinner } from 'app/components/buttons/Spinner'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { localized } from 'app/i18n/localized'
import { ForwardArrowIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { selectIsLoggingOut } from 'app/screens/Auth/authSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { AccountRowId, type AccountMenuRow } from './accountRows'
import { DoubleAvatar } from './DoubleAvatar'

type Props = {
  item: AccountMenuRow
  /** How many spaces and listings the user has. */
  myListingsInfoText: string
  /**
   * Used on host rows only. When empty, the row's own icon appears instead.
   */
  listingsImages: { url: string }[]
  onRowPress: () => void
}

export function AccountRowItem({ item, myListingsInfoText, listingsImages, onRowPress }: Props) {
  // The icon is renamed with a capital because JSX takes a lowercase tag for a built-in element.
  // It may be absent, and then the column stays empty.
  const { icon: RowIcon, isHostItem, itemTitle, showArrow, showDivider, testID } = item
  // The selector hook comes first so that it runs on every render; after the id check, && could
  // skip it. During a logout only the row with the LogOut id becomes busy.
  const isBusy = useAppSelector(selectIsLoggingOut) && item.id === AccountRowId.LogOut
  return (
    <View testID={resolveTestID(testID)}>
      {showDivider && <View style={styles.divider} />}
      <TouchableOpacity
        role="button"
        aria-busy={isBusy}
        activeOpacity={0.8}
        onPress={onRowPress}
        style={styles.row}
      >
        <View style={styles.icon}>
          {isBusy ? (
            <Spinner style={styles.spinner} />
          ) : isHostItem && listingsImages.length > 0 ? (
            <DoubleAvatar images={listingsImages} />
          ) : (
            RowIcon && <RowIcon />
          )}
        </View>
        <View style={styles.texts}>
          <Text style={styles.title}>{localized(itemTitle)}</Text>
          {isHostItem && <Text style={styles.subtitle}>{myListingsInfoText}</Text>}
        </View>
        {showArrow && <ForwardArrowIcon width={8.5} height={15.5} color={colorTokens.baseBlack} />}
      </TouchableOpacity>
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * The icon column keeps its width of 32 even when empty, so with the gap of 12 every title starts
 * at 44. The texts take the remaining width, which pushes the arrow to the right edge. A divider
 * adds 15 + 1 + 15 = 31 to the height above its row.
 */
const styles = StyleSheet.create({
  divider: { height: 1, marginVertical: 15, backgroundColor: colorTokens.gray300 },
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  icon: { width: 32, height: 32, justifyContent: 'center' },
  spinner: { alignSelf: 'flex-start' },
  texts: { flex: 1 },
  title: corvantiaTypography.Regular,
  subtitle: { ...corvantiaTypography.Small, color: colorTokens.gray600 },
})
