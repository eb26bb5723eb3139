import { useSyncExternalStore } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { createSubject } from 'app/basics/createSubject'
import { PressShield } from 'app/components/layout/PressShield'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'
import { okButton, type DialogButton, type DialogOptions } from './dialogButton'
import { Backdrop, Modal } from './modal'

type Dialog = {
  title: string
  message: string
  buttons: DialogButton[]
  isCancelable: boolean
  close: (answer?: string) => void
}

const MESSAGE = 'dialog-message'

/** A queue: only the first dialog is shown. */
let dialogs: Dialog[] = []
const changes = createSubject<void>()

function setDialogs(next: Dialog[]) {
  dialogs = next
  changes.next()
}

export const showDialog = (
  title: string,
  message = '',
  buttons: DialogButton[] = [okButton()],
  { cancelable = false, closeWhen }: DialogOptions = {},
) =>
  new Promise<string | undefined>((resolve) => {
    const dialog: Dialog = {
      title,
      message,
      buttons,
      isCancelable: cancelable,
      close(answer) {
        setDialogs(dialogs.filter((other) => other !== dialog))
        resolve(answer)
      },
    }
    setDialogs([...dialogs, dialog])
    void closeWhen?.then(() => dialog.close())
  })

/** For sign-out: closes all dialogs but those that only inform, which may still be read. */
export function ignoreOpenDialogs() {
  for (const { buttons, close } of dialogs) {
    if (buttons.length > 1 || buttons.some(({ onPress }) => onPress)) close()
  }
}

/** Renders the dialogs. It is used once, in the root component, outside of the screens. */
export function DialogHost() {
  const dialog = useSyncExternalStore(changes.subscribe, () => dialogs.at(0))
  return (
    <>
      {dialog && <ShownDialog {...dialog} />}
      <PressShield inFront={dialog ? 'dialog' : 'screen'} />
    </>
  )
}

function ShownDialog({ title, message, buttons, isCancelable, close }: Dialog) {
  const press = (button: DialogButton) => {
    close(button.text)
    button.onPress?.()
  }
  const dismiss = isCancelable ? () => close() : undefined
  // Escape presses the cancel button, or the only one.
  const cancel = buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === 'cancel')
  const isStacked = buttons.length > 2 || buttons.some(({ text }) => text.length > 14)

  return (
    <Modal
      transparent
      visible
      animationType="fade"
      aria-label={title || message}
      onRequestClose={dismiss ?? (cancel && (() => press(cancel)))}
    >
      <View style={styles.page}>
        <Backdrop style={styles.backdrop} onPress={dismiss} />
        <View
          role="alertdialog"
          aria-label={title || message}
          {...{ 'aria-describedby': MESSAGE }}
          style={styles.card}
        >
          <View style={styles.texts}>
            {title ? <Text style={styles.title}>{title}</Text> : null}
            {message ? (
              <Text id={MESSAGE} style={styles.message}>
                {message}
              </Text>
            ) : null}
          </View>
          <View style={isStacked ? styles.column : styles.row}>
            {buttons.map((button, index) => (
              <Pressable
                key={button.text}
                role="button"
                onPress={() => press(button)}
                style={({ pressed }) => [
                  styles.button,
                  !isStacked && styles.share,
                  index > 0 && (isStacked ? styles.below : styles.beside),
                  pressed && styles.pressed,
                ]}
              >
                <Text
                  style={[
                    styles.label,
                    button.style === 'cancel' && styles.cancel,
                    button.style === 'destructive' && styles.destructive,
                  ]}
                >
                  {button.text}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
        <PressShield inFront={`${title} ${message}`} previous="" />
      </View>
    </Modal>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  backdrop: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colorTokens.gray900,
    opacity: opacityTokens.inactive,
  },
  card: {
    width: '100%',
    maxWidth: 320,
    overflow: 'hidden',
    backgroundColor: colorTokens.baseWhite,
    borderRadius: radiusTokens.rounded12,
  },
  texts: { gap: 8, paddingHorizontal: 24, paddingTop: 24, paddingBottom: 20 },
  title: { ...typography.headline1M, textAlign: 'center' },
  message: { ...typography.body2, color: colorTokens.gray700, textAlign: 'center' },
  row: { flexDirection: 'row', borderTopWidth: 1, borderTopColor: colorTokens.gray300 },
  column: { borderTopWidth: 1, borderTopColor: colorTokens.gray300 },
  button: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    paddingVertical: 12,
  },
  share: { flex: 1 },
  beside: { borderLeftWidth: 1, borderLeftColor: colorTokens.gray300 },
  below: { borderTopWidth: 1, borderTopColor: colorTokens.gray300 },
  pressed: { backgroundColor: colorTokens.gray200 },
  label: { ...typography.body2M, color: colorTokens.purple800, textAlign: 'center' },
  cancel: { color: colorTokens.gray600 },
  destructive: { color: colorTokens.red800 },
})
