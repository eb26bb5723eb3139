/*
 * Draws the row of tabs and defines the tab values and the row height that the screen's scroll
 * logic uses too. The selected tab belongs to the parent: a press reports its source and calls
 * `onChange`, and the new choice comes back as `selected`. The upload button appears on the
 * featured tab if its gate is open. While the upload tip is shown, the row dims along with the
 * rest of the screen.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, Text, View } from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { useGate } from 'app/platform/experiments/useExperiments'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { selectShowNuxOverlay } from 'app/session/profileSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { NuxShade } from './NuxShade'
import { UploadUgcButton } from './UploadUgcButton'

/**
 * The constant and the type below share one name, so `IdeasTab.Featured` works as a value and
 * `IdeasTab` as the union of the two strings.
 */
export const IdeasTab = { Featured: 'FEATURED', Activity: 'ACTIVITY' } as const
export type IdeasTab = (typeof IdeasTab)[keyof typeof IdeasTab]

/**
 * `IdeasScreen` subtracts this from a list's position to find where the row sticks, so the row
 * must really have this height.
 */
export const TAB_ROW_HEIGHT = 48

const ids = testIDs.screens.ugc.ideasScreen

/**
 * In display order. `as const` keeps each `label` a literal type instead of widening it to
 * `string`.
 */
const tabs = [
  {
    tab: IdeasTab.Featured,
    label: 'ideas_pages.ideas_screen.tabs.featured',
    source: referrerSources.FeaturedTab,
    testID: ids.featuredTab,
  },
  {
    tab: IdeasTab.Activity,
    label: 'ideas_pages.ideas_screen.tabs.activity',
    source: referrerSources.ActivityTab,
    testID: ids.activityTab,
  },
] as const

type Props = { selected: IdeasTab; onChange: (tab: IdeasTab) => void }

/** The sticky row with the two tabs and the upload button. */
export function IdeasTabs({ selected, onChange }: Props) {
  const setTapSource = useTapSource()
  const canUpload = useGate('mobile_ugc_photo_upload')
  const isDimmed = useAppSelector(selectShowNuxOverlay)
  // The order of the children matters. The shade covers the siblings before it, the tabs, while
  // the upload button comes after it and so stays bright and can be tapped.
  return (
    <View>
      <View style={[styles.row, isDimmed && styles.borderless]}>
        <View role="tablist" style={styles.tabs}>
          {tabs.map(({ tab, label, source, testID }) => (
            <TouchableOpacity
              key={tab}
              role="tab"
              aria-selected={tab === selected}
              activeOpacity={opacityTokens.active}
              hitSlop={8}
              onPress={() => {
                // Reported before the change, and also for a tap on the tab that is already
                // selected.
                setTapSource(source, undefined, true)
                onChange(tab)
              }}
              style={[styles.tab, tab === selected && styles.selected]}
              testID={resolveTestID(testID)}
            >
              <Text style={[styles.label, tab === selected && styles.selectedLabel]}>
                {localized(label)}
              </Text>
            </TouchableOpacity>
          ))}
        </View>
        <NuxShade />
        {canUpload && selected === IdeasTab.Featured && <UploadUgcButton />}
      </View>
      <LinearGradient
        colors={['rgba(0,0,0,0.02)', colorTokens.transparent]}
        pointerEvents="none"
        style={styles.shadow}
      />
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

/**
 * The selected tab swaps 2 points of padding for its border, 10 + 2 = 12, so the label doesn't
 * move on selection. The shadow hangs below the row without taking up height, and taps pass
 * through it to the content.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: TAB_ROW_HEIGHT,
    paddingHorizontal: 16,
    borderBottomWidth: 0.5,
    borderBottomColor: colorTokens.gray400,
    backgroundColor: colorTokens.baseWhite,
    zIndex: 1,
  },
  borderless: { borderBottomWidth: 0 },
  tabs: { flexDirection: 'row', alignSelf: 'stretch', gap: 20 },
  tab: { justifyContent: 'flex-end', paddingBottom: 12 },
  selected: { paddingBottom: 10, borderBottomWidth: 2, borderBottomColor: colorTokens.gray900 },
  label: { ...corvantiaTypography.Medium, color: colorTokens.gray600 },
  selectedLabel: { color: colorTokens.gray900 },
  // The shadow overlaps the content.
  shadow: { position: 'absolute', top: TAB_ROW_HEIGHT, left: 0, right: 0, height: 25 },
})
