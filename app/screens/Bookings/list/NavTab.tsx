/*
 * Draws a row of tabs and marks the open one by its line, font and accessibility state. It holds
 * no state: the parent passes the open tab, and a press only reports an id back, so nothing
 * changes until the parent renders again with a new `currentTab`.
 */
import { StyleSheet, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { FittedText } from 'app/components/text/FittedText'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.components.tabs

/**
 * `Id` ties the three props together, so `navigation` accepts just the ids that the tabs can have.
 * Ids must be unique, as they are also the React keys.
 */
type Props<Id> = {
  tabs: { id: Id; display: string }[]
  currentTab: Id
  navigation: (tab: Id) => void
}

/** A tab bar across the screen, with tabs of equal width. */
export const NavTab = <Id extends string>({ tabs, currentTab, navigation }: Props<Id>) => (
  <View role="tablist" style={styles.row} testID={resolveTestID(ids.tabsContainer)}>
    {tabs.map(({ id, display }) => {
      // The open tab can still be pressed and calls `navigation` too; ignoring that is up to the
      // parent.
      const isOpen = id === currentTab
      return (
        <TouchableOpacity
          key={id}
          role="tab"
          aria-selected={isOpen}
          activeOpacity={opacityTokens.active}
          onPress={() => navigation(id)}
          style={[styles.tab, isOpen && styles.open]}
          testID={resolveTestID(isOpen ? ids.tabItemInSelected : ids.tabItemIsNotSelected)}
        >
          <FittedText
            style={[styles.text, isOpen && typography.body2M]}
            testID={resolveTestID(ids.tabItem)}
          >
            {display}
          </FittedText>
        </TouchableOpacity>
      )
    })}
  </View>
)

/**
 * `open` comes after `tab` in the style array, so its line colour replaces the transparent one
 * while the width stays 3.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: colorTokens.gray300 },
  tab: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 48,
    paddingHorizontal: 4,
    // Keeps the text in its place when the line appears.
    borderBottomWidth: 3,
    borderBottomColor: 'transparent',
  },
  open: { borderBottomColor: colorTokens.gray900 },
  text: { ...typography.body2, alignSelf: 'stretch', textAlign: 'center' },
})
