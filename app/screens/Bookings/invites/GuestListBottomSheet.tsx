import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { resolvePaddingBottom } from 'app/components/sheets/bottomSheetStyles'
import { closeGenericSheet } from 'app/components/sheets/genericSheet'
import { SheetHeader } from 'app/components/sheets/SheetHeader'
import { SheetScrollView } from 'app/components/sheets/sheetScrollables'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { windowHeight } from 'app/theme/window'
import { GuestList } from './GuestList'

/** The guest list of an invitation, which the menu below this sheet has loaded. */
export function GuestListBottomSheet({ rsvpId }: { rsvpId: string }) {
  const { bottom } = useSafeAreaInsets()
  return (
    <View>
      <SheetHeader
        title={localized('booking_panel.guest_list_sheet.title')}
        onClose={() => closeGenericSheet()}
        style={styles.header}
      />
      <SheetScrollView
        showsVerticalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={[styles.content, { paddingBottom: resolvePaddingBottom(bottom) }]}
      >
        <GuestList rsvpId={rsvpId} />
      </SheetScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  header: { paddingHorizontal: 16, borderBottomWidth: 1, borderBottomColor: colorTokens.gray300 },
  list: { maxHeight: windowHeight * 0.7 },
  content: { paddingTop: 14, paddingHorizontal: 16 },
})
