/*
 * Shows a wrapping row of chips, each of which reports its own item when tapped. The list holds no
 * state: the caller removes the item and passes the shorter array back, which also updates the
 * count given to `RemovalShield`.
 */
import { StyleSheet, Text, View } from 'react-native'
import { RemovalShield } from 'app/components/layout/PressShield'
import { capitalizeLabel } from 'app/i18n/labels'
import { localizedWithArgs } from 'app/i18n/localized'
import { CloseIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

/**
 * Here `item` is the display text. The string handed to `onPress` goes unused by the list, whose
 * closure passes the whole item instead.
 */
type ClosableBoxProps = { item: string; onPress: (item: string) => void }

/** A chip that is removed by a tap. */
const ClosableBox = ({ item, onPress }: ClosableBoxProps) => (
  <TouchableOpacity
    role="button"
    aria-label={localizedWithArgs('spoken.remove', capitalizeLabel(item))}
    activeOpacity={opacityTokens.active}
    onPress={() => onPress(item)}
    style={styles.box}
  >
    <Text numberOfLines={1} style={styles.label}>
      {capitalizeLabel(item)}
    </Text>
    <CloseIcon width={13} height={13} />
  </TouchableOpacity>
)

/**
 * `name` is the React key, so it has to be unique within a list; `display_name` is only shown and
 * may repeat.
 */
type Item = { name: string; display_name: string }
type ClosableBoxListProps<Choice> = { items: Choice[]; onPress: (item: Choice) => void }

export function ClosableBoxList<Choice extends Item>({
  items,
  onPress,
}: ClosableBoxListProps<Choice>) {
  // Without items there is no row, so its padding takes no space, and the shield unmounts along
  // with the last chip.
  if (!items.length) return null
  return (
    <View style={styles.list}>
      {items.map((item) => (
        <ClosableBox key={item.name} item={item.display_name} onPress={() => onPress(item)} />
      ))}
      <RemovalShield count={items.length} />
    </View>
  )
}

/**
 * Has to stand above `styles`, which spreads it while the module loads.
 */
const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, paddingHorizontal: 4 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    maxWidth: '100%',
    padding: 8,
    borderRadius: radiusTokens.rounded4,
    backgroundColor: colorTokens.gray200,
  },
  label: { ...corvantiaTypography.SmallBold, flexShrink: 1 },
})
