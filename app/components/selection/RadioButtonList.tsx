/*
 * Renders a group of radio buttons whose selection lives in the parent. A press goes from
 * `RadioButton` through `select` to `onChange`, and the dot moves once the parent passes the new
 * `value`. If `onOtherValueChange` is given, an extra item follows the others, and its text field
 * shows for as long as that item is the selected one.
 */
import { Fragment, type ReactNode } from 'react'
import {
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { Separator } from 'app/components/layout/Separator'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { OtherTextField, type OtherTextProps } from './OtherTextField'
import { RadioButton } from './RadioButton'

/** The key and the value of the "other" item. */
export const RADIO_BUTTON_OTHER_KEY = 'RADIO_BUTTON_OTHER'

export type RadioItem = {
  /** Reported when the item is pressed. */
  key: string
  label: string
  /**
   * Has to be unique in the list, since every item whose value equals the selected one gets a dot.
   * `RADIO_BUTTON_OTHER_KEY` is reserved for the extra item.
   */
  value: string
  hintText?: string
  themedMessage?: ReactNode
}

type RadioButtonListProps = OtherTextProps & {
  items: RadioItem[]
  /** The value of the selected item. */
  value?: string | null
  onChange: (value: string, key: string, isOther: boolean) => void
  title?: string
  titleStyle?: StyleProp<TextStyle>
  labelStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  /** Replaces the lines between the items by a gap below each of them. */
  hideDividers?: boolean
  /** The style of the lines between the items. */
  dividerStyle?: StyleProp<ViewStyle>
  disabled?: boolean
  testID?: string
}

export function RadioButtonList({
  items,
  value: selected,
  onChange,
  title,
  titleStyle,
  labelStyle,
  containerStyle,
  hideDividers = false,
  dividerStyle,
  disabled = false,
  testID,
  ...other
}: RadioButtonListProps) {
  // Read without being removed from `other`, because the text field needs it too.
  const { onOtherValueChange } = other
  const otherItem: RadioItem = {
    key: RADIO_BUTTON_OTHER_KEY,
    value: RADIO_BUTTON_OTHER_KEY,
    label: localized('calendar_sync.options.other'),
  }

  // Choosing a regular item first clears the user's own text, then reports the choice. An item
  // with key 'k' and value 'a' leads to `onOtherValueChange('')` and then `onChange('a', 'k',
  // false)`, so the parent must cope with two updates from one press. Choosing the extra item
  // leaves the text alone.
  const select = (value: string, key: string) => {
    const isOther = value === RADIO_BUTTON_OTHER_KEY
    if (!isOther) onOtherValueChange?.('')
    onChange(value, key, isOther)
  }

  // The title also names the group for screen readers. `key` is taken out of each item because
  // React needs it on the fragment and doesn't pass it on as a prop. With a `value` of null or
  // undefined, no button is selected.
  return (
    <View role="radiogroup" aria-label={title} style={containerStyle} testID={testID}>
      {!!title && <Text style={[styles.title, titleStyle]}>{title}</Text>}
      {(onOtherValueChange ? [...items, otherItem] : items).map(({ key, ...item }, index) => (
        <Fragment key={key}>
          {!hideDividers && index > 0 && <Divider variant="extraSmall" style={dividerStyle} />}
          <RadioButton
            {...item}
            isSelected={selected === item.value}
            onChange={(value) => select(value, key)}
            labelStyle={labelStyle}
            disabled={disabled}
          />
          {hideDividers && <Separator size={24} />}
        </Fragment>
      ))}
      {selected === RADIO_BUTTON_OTHER_KEY && (
        <OtherTextField {...other} testID={testIDs.components.radioButtonList.otherTextBox} />
      )}
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  title: { ...corvantiaTypography.Regular, color: colorTokens.gray600, marginBottom: 8 },
})
