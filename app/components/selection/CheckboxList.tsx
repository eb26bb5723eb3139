import { Fragment, type ComponentType } from 'react'
import {
  ScrollView,
  StyleSheet,
  Text,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import type { IconProperties } from 'app/icons/iconProperties'
import { FOCUS_RING } from 'app/theme/focusRing'
import { legacyTheme } from 'app/theme/legacyTheme'
import { Checkbox } from './Checkbox'
import { OtherTextField, type OtherTextProps } from './OtherTextField'

/** The key and the value of the "other" item. */
export const CHECKBOX_OTHER_KEY = 'CHECKBOX_OTHER'

export type CheckboxItem = {
  /** Reported when the item is pressed. */
  key: string
  /** The item is checked if `values` contains this. */
  value: string
  placeholder: string
  /** The mark of the checked box. */
  CheckboxIcon?: ComponentType<IconProperties>
  /** Shown before the label. */
  Icon?: ComponentType<IconProperties>
  iconColor?: string
  /** The user can't toggle the item. */
  isLocked?: boolean
}

export type CheckboxListProps = OtherTextProps & {
  items: CheckboxItem[]
  values: readonly string[]
  /** Called with the state before the change. */
  onToggle: (wasChecked: boolean, key: string, isOther: boolean, label: string) => void
  title?: string
  titleStyle?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  placeholderStyle?: StyleProp<TextStyle>
  placeholderContainerStyle?: StyleProp<ViewStyle>
}

export function CheckboxList({
  items,
  values,
  onToggle,
  title,
  titleStyle,
  containerStyle,
  placeholderStyle,
  placeholderContainerStyle,
  ...other
}: CheckboxListProps) {
  const { onOtherValueChange } = other
  const otherItem: CheckboxItem = {
    key: CHECKBOX_OTHER_KEY,
    value: CHECKBOX_OTHER_KEY,
    placeholder: localized('calendar_sync.options.other'),
  }

  const toggle = (wasChecked: boolean, key: string, label: string) => {
    const isOther = key === CHECKBOX_OTHER_KEY
    if (isOther && wasChecked) onOtherValueChange?.('')
    onToggle(wasChecked, key, isOther, label)
  }

  return (
    <ScrollView
      // On iPhones, a swipe then scrolls the page around a list that doesn't need to scroll.
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      style={[styles.list, containerStyle]}
      contentContainerStyle={styles.content}
      testID={resolveTestID(ids.checkboxListContainer)}
    >
      {!!title && <Text style={[styles.title, titleStyle]}>{title}</Text>}
      {(onOtherValueChange ? [...items, otherItem] : items).map((item, index) => (
        <Fragment key={item.key}>
          {index > 0 && <Divider variant="extraSmall" />}
          <Checkbox
            name={item.key}
            value={values.includes(item.value)}
            onToggle={toggle}
            placeholder={item.placeholder}
            Icon={item.CheckboxIcon}
            iconColor={item.iconColor}
            disabled={item.isLocked}
            PlaceholderIcon={item.Icon}
            placeholderStyle={placeholderStyle}
            placeholderContainerStyle={placeholderContainerStyle}
            testID={resolveTestID(ids.checkoutBoxItemCheckBox)}
          />
        </Fragment>
      ))}
      {values.includes(CHECKBOX_OTHER_KEY) && (
        <OtherTextField {...other} testID={ids.otherTextBox} />
      )}
    </ScrollView>
  )
}

const ids = testIDs.components.checkoutBoxList

/** Keeps the list from clipping the rows' touch areas, which public/index.html extends beyond the rows. */
const TOUCH_MARGIN = 10

const styles = StyleSheet.create({
  list: { marginVertical: -TOUCH_MARGIN, marginHorizontal: -FOCUS_RING },
  content: { paddingVertical: TOUCH_MARGIN, paddingHorizontal: FOCUS_RING },
  title: { ...legacyTheme.corvantiaTypography.Regular, marginBottom: 8 },
})
