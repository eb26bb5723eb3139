/*
 * Shows the chosen option in a field and, on a press, all options as radio buttons in a modal
 * list. The parent owns the selection: a press on an option reports its index through `onSelect`,
 * and the field changes when a new `selectedId` comes back. The component itself keeps only
 * whether the dialog is open. The dialog has its own SafeAreaProvider, since a native modal is a
 * view hierarchy apart from the app's.
 */
import { useState } from 'react'
import { FlatList, Pressable, StyleSheet, Text } from 'react-native'
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context'
import { ArrowDownIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { Backdrop, Modal } from './modal'
import type { OptionPickerProps } from './optionPickerProps'

/** A field that opens its options in a dialog, as Android's own pickers do. */
export function OptionPicker({
  options,
  selectedId,
  onSelect,
  placeholder,
  'aria-label': label,
  disabled = false,
  style,
  testID,
}: OptionPickerProps) {
  const [isOpen, setIsOpen] = useState(false)
  // An id that matches no option leaves this undefined, so the text and the label both fall back
  // to the placeholder.
  const chosen = options.find(({ id }) => id === selectedId)
  // Shared by the backdrop, the modal's close request and the options. The first two leave the
  // selection as it is.
  const close = () => setIsOpen(false)
  // The backdrop comes before the list, so the list lies above it and gets the taps on its rows.
  return (
    <>
      <Pressable
        role="button"
        aria-label={`${label}: ${chosen?.name ?? placeholder}`}
        disabled={disabled}
        onPress={() => setIsOpen(true)}
        style={[styles.field, disabled && styles.disabled, style]}
        testID={testID}
      >
        <Text numberOfLines={1} style={[styles.text, styles.value, !chosen && styles.placeholder]}>
          {chosen?.name ?? placeholder}
        </Text>
        <ArrowDownIcon color={colorTokens.gray600} />
      </Pressable>
      <Modal transparent visible={isOpen} animationType="fade" onRequestClose={close}>
        <SafeAreaProvider>
          <SafeAreaView style={styles.page}>
            <Backdrop onPress={close} style={StyleSheet.absoluteFill} />
            <FlatList
              role="radiogroup"
              aria-label={label}
              data={options}
              keyExtractor={({ id }) => id}
              style={styles.list}
              renderItem={({ item, index }) => (
                <Pressable
                  role="radio"
                  aria-checked={item.id === selectedId}
                  onPress={() => {
                    // `onSelect` gets the position in `options`, not the id: the third row reports
                    // 2. The row that is already selected reports too.
                    close()
                    onSelect(index)
                  }}
                  style={({ pressed }) => [styles.option, pressed && styles.pressed]}
                >
                  <Text style={[styles.text, item.id === selectedId && styles.selected]}>
                    {item.name}
                  </Text>
                </Pressable>
              )}
            />
          </SafeAreaView>
        </SafeAreaProvider>
      </Modal>
    </>
  )
}

/**
 * `flexGrow: 0` keeps a short list as tall as its rows, so that `page` can centre it.
 */
const styles = StyleSheet.create({
  field: { flexDirection: 'row', alignItems: 'center', minHeight: 48, paddingHorizontal: 12 },
  disabled: { opacity: opacityTokens.inactive },
  value: { flex: 1 },
  text: typography.body2,
  placeholder: { color: colorTokens.gray600 },
  page: {
    flex: 1,
    justifyContent: 'center',
    padding: 32,
    backgroundColor: colorTokens.gray900At60,
  },
  list: {
    flexGrow: 0,
    paddingVertical: 8,
    borderRadius: radiusTokens.rounded6,
    backgroundColor: colorTokens.baseWhite,
  },
  option: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 24, paddingVertical: 8 },
  pressed: { opacity: opacityTokens.active },
  selected: typography.body2M,
})
