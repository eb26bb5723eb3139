/*
 * Provides the two kinds of rows in the billing form: a text field and a button that looks like
 * one and opens a list. Both take their texts from the same label key, and a caption for the
 * chosen country replaces the general one. Neither keeps a value: they show what they are given
 * and report typing or presses to the form.
 */
import { StyleSheet, Text, View, type TextInputProps } from 'react-native'
import { fieldFrame } from 'app/components/fields/fieldFrame'
import { Input } from 'app/components/fields/Input'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { getRequiredFieldLabel } from 'app/i18n/labels'
import { localized } from 'app/i18n/localized'
import { ForwardArrowIcon } from 'app/icons/namedIcons'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { typography } from 'app/theme/typography'

type ItemProps = {
  /** The end of the text key, as in "account_edit.billing_form.city". */
  label: 'country' | 'street' | 'unit' | 'city' | 'state' | 'zip'
  /** The label of the field in the chosen country. */
  caption?: string
  /**
   * For a picker this is the name to show, not the code that is stored.
   */
  value?: string
  testID?: string
}

/**
 * The general text is used when the country brings no label, for example before a country is
 * chosen.
 */
const getCaption = ({ label, caption }: ItemProps) =>
  caption ?? localized(`account_edit.billing_form.${label}`)
/**
 * Unlike the caption, the placeholder doesn't change with the country.
 */
const getPlaceholder = ({ label }: ItemProps) =>
  localized(`account_edit.billing_form.${label}.placeholder`)

type TextFieldProps = ItemProps &
  Pick<TextInputProps, 'autoComplete' | 'autoCapitalize'> & {
    isOptional?: boolean
    onChangeText: (text: string) => void
  }

/**
 * The visible title carries the mark of a required field, while screen readers get the plain
 * caption and learn the same from aria-required.
 */
export function BillingTextField({ isOptional = false, onChangeText, ...item }: TextFieldProps) {
  const caption = getCaption(item)
  return (
    <Input
      title={isOptional ? caption : getRequiredFieldLabel(caption)}
      aria-label={caption}
      aria-required={!isOptional}
      value={item.value}
      onChange={onChangeText}
      placeholder={getPlaceholder(item)}
      clearButtonMode="while-editing"
      autoComplete={item.autoComplete}
      autoCapitalize={item.autoCapitalize}
      testID={resolveTestID(item.testID)}
    />
  )
}

/**
 * There is no isOptional here: a picker is labelled as required in each case. valueTestID names
 * the inner text, so tests can read the value apart from the button.
 */
type PickerProps = ItemProps & { disabled?: boolean; onPress: () => void; valueTestID?: string }

/** Looks like an input, but opens a list. */
export function BillingPicker({ disabled = false, onPress, valueTestID, ...item }: PickerProps) {
  // The aria-label joins caption and value, such as "Country Australia", and is the caption alone
  // while nothing is picked. An empty value counts as none, so the placeholder appears in its own
  // colour. When disabled, the read-only frame comes last in the styles to win over the others,
  // and the arrow is left out.
  const caption = getCaption(item)
  return (
    <View style={styles.item}>
      <Text style={typography.body2M}>{getRequiredFieldLabel(caption)}</Text>
      <TouchableOpacity
        role="button"
        aria-label={[caption, item.value].filter(Boolean).join(' ')}
        activeOpacity={opacityTokens.active}
        disabled={disabled}
        onPress={onPress}
        style={[fieldFrame.normal, styles.box, disabled && fieldFrame.readOnly]}
        testID={resolveTestID(item.testID)}
      >
        <Text
          numberOfLines={1}
          style={[styles.value, !item.value && styles.placeholder]}
          testID={resolveTestID(valueTestID)}
        >
          {item.value || getPlaceholder(item)}
        </Text>
        {!disabled && <ForwardArrowIcon />}
      </TouchableOpacity>
    </View>
  )
}

/**
 * The value has flex 1, so it fills the box, pushes the arrow to the right and is cut to one line
 * if the name is too long.
 */
const styles = StyleSheet.create({
  item: { gap: 8 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 40,
    paddingHorizontal: 12,
    backgroundColor: colorTokens.baseWhite,
  },
  value: { ...typography.body2, flex: 1 },
  placeholder: { color: colorTokens.gray600 },
})
