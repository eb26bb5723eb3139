import { useEffect, useEffectEvent, useInsertionEffect } from 'react'
import {
  Modal as BrowserModal,
  View,
  type ModalProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { handleBackButton } from './backButton'
import { findFocused } from './restoreFocus'
import { useIsScreenCovered } from './useIsScreenCovered'

/**
 * A modal with the focus trap of react-native-web. It hides with its screen, as on phones, and the browser's
 * Back closes it, as Android's does.
 */
export function Modal(props: ModalProps) {
  const { onRequestClose } = props
  const isCovered = useIsScreenCovered()
  const visible = props.visible !== false && !isCovered
  const canClose = Boolean(onRequestClose)
  const close = useEffectEvent(() => onRequestClose?.({} as never))
  useEffect(
    () => (visible ? handleBackButton(canClose ? () => close() : undefined) : undefined),
    [visible, canClose],
  )
  // react-native-web remembers the focused element only after the modal has mounted, when a field inside may
  // already have the focus. It also takes a button without a `tabindex` out of the tab order.
  useInsertionEffect(() => {
    const opener = findFocused()
    if (!visible || !(opener instanceof HTMLElement)) return
    if (opener.matches('button')) opener.tabIndex = 0
    return () =>
      void setTimeout(() => {
        if (document.activeElement === document.body) opener.focus()
      })
  }, [visible])
  return <BrowserModal {...props} visible={visible} />
}

type BackdropProps = { onPress?: () => void; style: StyleProp<ViewStyle> }

/** The area around a dialog: a tap there closes it. A Pressable would take the focus. */
export const Backdrop = ({ onPress, style }: BackdropProps) => (
  <View {...{ onClick: onPress }} style={style} />
)
