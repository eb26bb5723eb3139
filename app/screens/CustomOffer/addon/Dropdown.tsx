/*
 * Renders one select field in two ways, chosen by `isIOS`. On iOS a read-only input shows the
 * chosen name, and a button laid over it calls `onPress`, after which the parent is in charge of
 * the sheet. Elsewhere `OptionPicker` gets the options and reports the choice through `onSelect`.
 * So `onPress` is unused off iOS, and `options` and `onSelect` are unused on it. No state is kept
 * here: the choice and the error flag come in as props.
 */
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native'
import { ErrorMessage } from 'app/components/fields/ErrorMessage'
import { Input } from 'app/components/fields/Input'
import { localized, localizedValue } from 'app/i18n/localized'
import type { TextBetween } from 'app/i18n/textKeys'
import { ArrowDownIcon } from 'app/icons/namedIcons'
import { OptionPicker } from 'app/platform/views/optionPicker'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { radiusTokens } from 'app/theme/radiusTokens'

type Option = { id: string; name: string }

/** The props that the form's three dropdowns share. */
export type DropdownProps = {
  /** Opens the sheet with the options. Only on iOS. */
  onPress: () => void
  hasError: boolean
  isIOS: boolean
}

type Props = DropdownProps & {
  /** The key of its texts under "create_addon". */
  name: TextBetween<'create_addon', 'placeholder'>
  hasTitle?: boolean
  /**
   * The picker reads just `id` and the iOS input just `name`, so null and an empty object both
   * count as nothing chosen.
   */
  chosen?: Partial<Option> | null
  options: Option[]
  /**
   * Gets a position in `options`, not an id, so the parent must look it up in the same array that
   * it passed.
   */
  onSelect: (index: number) => void
  testID?: string
}

/** A select field. It opens a sheet on iOS, and the platform's own picker elsewhere. */
export function Dropdown({
  name,
  hasTitle = true,
  chosen,
  options,
  onSelect,
  onPress,
  hasError,
  isIOS,
  testID,
}: Props) {
  // Without a title the label text isn't looked up, and the placeholder takes its place in the
  // accessible name.
  const title = hasTitle ? `${localizedValue('create_addon', `${name}.label`)}*` : undefined
  const placeholder = localized(`create_addon.${name}.placeholder`)
  const error = localized(`create_addon.${name}.error`)

  if (!isIOS) {
    return (
      <View>
        {!!title && <Text style={styles.title}>{title}</Text>}
        <OptionPicker
          aria-label={title ?? placeholder}
          options={options}
          selectedId={chosen?.id}
          onSelect={onSelect}
          placeholder={placeholder}
          style={styles.picker}
          testID={testID}
        />
        {hasError && Platform.OS === 'web' && <ErrorMessage>{error}</ErrorMessage>}
      </View>
    )
  }
  // The input takes no touches and is hidden from screen readers, which leaves the `Pressable` as
  // the single target. It has to come last to lie on top. Since it has no text of its own, its
  // label joins the title with the chosen name, or with the placeholder while nothing is chosen.
  return (
    <View>
      <View pointerEvents="none" aria-hidden>
        <Input
          editable={false}
          value={chosen?.name}
          title={title}
          placeholder={placeholder}
          RightIcon={ArrowDownIcon}
          hasError={hasError}
          errorMessage={error}
        />
      </View>
      <Pressable
        role="button"
        aria-label={[title, chosen?.name || placeholder].filter(Boolean).join(' ')}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
        testID={testID}
      />
    </View>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  title: { ...corvantiaTypography.Medium, marginBottom: 8 },
  picker: { borderRadius: radiusTokens.rounded6, backgroundColor: colorTokens.gray150 },
})
