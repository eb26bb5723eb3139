/*
 * Shows a modal with a search field above a list of countries, and reports the one that is
 * pressed. Typing updates `typed`, and each render filters the list that was built at the mount by
 * that text. The picker doesn't close itself: after `onSelect` or `onClose` the caller has to stop
 * rendering it.
 */
import { useState } from 'react'
import { FlatList, StyleSheet, Text, View } from 'react-native'
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { Input } from 'app/components/fields/Input'
import { AlertText } from 'app/components/text/AlertText'
import { localized } from 'app/i18n/localized'
import { SearchIcon } from 'app/icons/namedIcons'
import { onDrag } from 'app/platform/views/keyboardDismissal'
import { Modal } from 'app/platform/views/modal'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { MAX_FONT_SCALE } from 'app/theme/typography'
import { windowWidth } from 'app/theme/window'
import { filterCountries, listPhoneCountries, type PhoneCountry } from './countries'
import { CountryFlag } from './CountryFlag'

type Props = {
  /**
   * Gets the whole entry, so the caller can read the country code as well as the calling codes.
   */
  onSelect: (country: PhoneCountry) => void
  /**
   * Called by the close button and by the modal's own close request, but not after a selection.
   */
  onClose: () => void
  filterTestID?: string
}

/**
 * Shared by the row style and `getItemLayout`, which lets the list compute positions without
 * measuring: the row at index 10 starts at 52 * 10 = 520. Rows of another height, or a header or
 * separators in the list, would make these offsets wrong. Since the height is fixed, the texts
 * limit their font scale and the name is cut after two lines.
 */
const ROW_HEIGHT = 52

/** A full-screen list of all countries and their calling codes. */
export function CountryPicker({ onSelect, onClose, filterTestID }: Props) {
  // The function itself is passed, so React calls it for the initial state only. With a call in
  // its place, each keystroke would build the list again.
  const [countries] = useState(listPhoneCountries)
  const [typed, setTyped] = useState('')
  // Serves as the visible heading and as the accessible name of the modal.
  const title = localized('select_billing_screen.header.country_title')
  // The provider inside the modal measures the insets for the modal's own content, not for the
  // screen behind it. In the list, `cca2` is the key and so has to be unique, and a country with
  // several calling codes shows just the first.
  return (
    <Modal animationType="slide" aria-label={title} onRequestClose={onClose}>
      <SafeAreaProvider>
        <SafeAreaView style={styles.column}>
          <View style={styles.header}>
            <Text role="heading" aria-level={1} style={styles.title}>
              {title}
            </Text>
            <CloseButton onPress={onClose} />
          </View>
          <Input
            autoFocus
            autoCorrect={false}
            disableSentryMask
            LeftIcon={SearchIcon}
            value={typed}
            onChange={setTyped}
            placeholder={localized('navigation.tab_bar.search')}
            containerStyle={styles.filter}
            testID={filterTestID}
          />
          <FlatList
            data={filterCountries(countries, typed)}
            keyExtractor={({ cca2 }) => cca2}
            getItemLayout={(_, index) => ({
              index,
              length: ROW_HEIGHT,
              offset: ROW_HEIGHT * index,
            })}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode={onDrag}
            ListEmptyComponent={
              <AlertText role="status" style={styles.empty}>
                {localized('select_billing_screen.no_country')}
              </AlertText>
            }
            renderItem={({ item }) => (
              <TouchableOpacity
                role="button"
                activeOpacity={opacityTokens.active}
                onPress={() => onSelect(item)}
                style={styles.row}
              >
                <CountryFlag country={item.cca2} />
                <Text numberOfLines={2} maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.name}>
                  {item.name}
                </Text>
                <Text maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.code}>
                  +{item.callingCode[0]}
                </Text>
              </TouchableOpacity>
            )}
          />
        </SafeAreaView>
      </SafeAreaProvider>
    </Modal>
  )
}

const { corvantiaHeadlines, corvantiaTypography } = legacyTheme

/**
 * A row has no vertical padding: its content is centred within `ROW_HEIGHT`. `flex: 1` on the name
 * takes up the free width, which pushes the calling codes to the right edge.
 */
const styles = StyleSheet.create({
  // A browser's window may be wider than the app.
  column: {
    flex: 1,
    width: windowWidth,
    alignSelf: 'center',
    backgroundColor: colorTokens.baseWhite,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
  title: corvantiaHeadlines.H4,
  filter: { paddingHorizontal: 16, paddingBottom: 8 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    height: ROW_HEIGHT,
    paddingHorizontal: 16,
  },
  empty: { ...corvantiaTypography.Regular, color: colorTokens.gray600, padding: 16 },
  name: { ...corvantiaTypography.Regular, flex: 1 },
  code: { ...corvantiaTypography.Regular, color: colorTokens.gray600 },
})
