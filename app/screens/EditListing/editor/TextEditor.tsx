/*
 * Shows a heading and one controlled field, whose texts come from the same `texts` prefix.
 * `isLong` decides between a `TextArea` and an `Input`, and the error goes to the `Input`. The
 * caller keeps the value and does the validation.
 */
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Input, type InputProps } from 'app/components/fields/Input'
import { TextArea } from 'app/components/fields/TextArea'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { localized, localizedValue } from 'app/i18n/localized'
import { EditorHeading, type EditorHeadingProps } from './EditorHeading'

/**
 * The single-line field takes all of these. The multi-line one uses just the capitalization,
 * correction, focus and placeholder settings.
 */
type FieldProps = Pick<
  InputProps,
  | 'autoCapitalize'
  | 'autoCorrect'
  | 'autoFocus'
  | 'description'
  | 'keyboardType'
  | 'LeftIcon'
  | 'leftIconBorder'
  | 'placeholder'
  | 'RightIcon'
  | 'rightIconBorder'
  | 'title'
>

/**
 * `containerStyle` is left out because the editor sets it itself when there are children.
 */
type Props = Omit<EditorHeadingProps, 'containerStyle'> &
  FieldProps & {
    value?: string
    change: (text: string) => void
    /** The validation error; empty if the text is valid. */
    error: string
    /** Shows a multi-line field. */
    isLong?: boolean
    /** Stands between the heading and the field. */
    children?: ReactNode
    /**
     * The single-line field's error message gets this id with a suffix: `name` gives `nameError`.
     */
    testID: string
  }

/** The editor of a single text, or of a number. */
export function TextEditor({
  texts,
  link,
  useType,
  value,
  change,
  error,
  isLong = false,
  children,
  testID,
  ...field
}: Props) {
  const name = localized(`screens.edit_listing.${texts}.title`)
  // `??` falls back only on null or undefined, so a caller can pass an empty string to have no
  // placeholder.
  const placeholder =
    field.placeholder ?? localizedValue('screens.edit_listing', `${texts}.input_placeholder`)
  // The order of the `Input` props matters: `field` follows `autoFocus` and can switch it off,
  // while `placeholder` follows `field` so that the fallback above isn't overwritten.
  return (
    <>
      <EditorHeading
        texts={texts}
        link={link}
        useType={useType}
        containerStyle={!!children && styles.headingAboveHint}
      />
      {!!children && <View style={styles.hint}>{children}</View>}
      {isLong ? (
        <TextArea
          autoFocus={field.autoFocus ?? true}
          autoCapitalize={field.autoCapitalize}
          autoCorrect={field.autoCorrect}
          aria-label={name}
          value={value ?? ''}
          onChange={change}
          placeholder={placeholder}
          // Without a placeholder only the border shows where the field is.
          style={!!placeholder && styles.longText}
          testID={testID}
        />
      ) : (
        <Input
          autoFocus
          aria-label={field.title ?? name}
          {...field}
          value={value}
          onChange={change}
          placeholder={placeholder}
          hasError={Boolean(error)}
          errorMessage={error}
          testID={resolveTestID(testID)}
          errorMessageTestID={resolveTestID(`${testID}Error`)}
        />
      )}
    </>
  )
}

const styles = StyleSheet.create({
  headingAboveHint: { marginBottom: 4 },
  hint: { marginBottom: 32 },
  longText: { borderWidth: 0, paddingHorizontal: 0, minHeight: 400 },
})
