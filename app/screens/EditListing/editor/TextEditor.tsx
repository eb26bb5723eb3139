import type { UnknownAction } from '@reduxjs/toolkit'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Input, type InputProps } from 'app/components/fields/Input'
import { TextArea } from 'app/components/fields/TextArea'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { localized } from 'app/i18n/localized'
import type { RootState } from 'app/session/rootState'
import { useAppSelector } from 'app/session/useAppSelector'
import type { MessagePart } from './ComplexMessage'
import { EditorHeading } from './EditorHeading'
import { useFilledField } from './useFilledField'
import { useSaveGuard } from './useSaveGuard'

type FieldProps = Pick<
  InputProps,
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

type Props<Stored> = FieldProps & {
  /** What the keys of the editor's texts begin with, such as "about.title". */
  texts: string
  link?: MessagePart
  hasListingType?: boolean
  /** The stored record. Whenever its value changes, the field is filled anew. */
  from: (state: RootState) => Stored
  fill: (stored: Stored) => UnknownAction
  /** What the host has typed. */
  select: (state: RootState) => string | { value?: string; isValid?: boolean }
  change: (text: string) => UnknownAction
  /** Why the text can't be saved, where there is more than one reason. */
  errorMessage?: string
  /** For several lines. */
  isLong?: boolean
  /** Stands between the heading and the field. */
  children?: ReactNode
  testID: string
}

/** The editor of a single text, or of a number. */
export function TextEditor<Stored>({
  texts,
  link,
  hasListingType,
  from,
  fill,
  select,
  change,
  errorMessage,
  isLong = false,
  children,
  testID,
  ...field
}: Props<Stored>) {
  const dispatch = useDispatch()
  const typed = useAppSelector(select)
  const { value, isValid = !errorMessage } = typeof typed === 'string' ? { value: typed } : typed
  useFilledField(fill(useAppSelector(from)))
  useSaveGuard(!isValid)

  const name = localized(`screens.edit_listing.${texts}.title`)
  const onChange = (text: string) => void dispatch(change(text))
  const placeholder =
    field.placeholder ?? localized(`screens.edit_listing.${texts}.input_placeholder`)
  return (
    <>
      <EditorHeading
        texts={texts}
        link={link}
        hasListingType={hasListingType}
        containerStyle={!!children && styles.headingAboveHint}
      />
      {!!children && <View style={styles.hint}>{children}</View>}
      {isLong ? (
        <TextArea
          autoFocus
          aria-label={name}
          value={value ?? ''}
          onChange={onChange}
          placeholder={placeholder}
          style={styles.longText}
          testID={testID}
        />
      ) : (
        <Input
          autoFocus
          aria-label={field.title ?? name}
          {...field}
          value={value}
          onChange={onChange}
          placeholder={placeholder}
          hasError={!isValid}
          errorMessage={errorMessage || localized(`screens.edit_listing.${texts}.input_error`)}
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
