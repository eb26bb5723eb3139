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

/** Leaves with its screen, as on phones. Also closes at the browser's Back, as Android's does. */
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
  // The framework gives the focus back, but knows only the field inside that took it at once, and takes a
  // button that does not say where it stands out of the keyboard's reach.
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

/** What lies beside a dialog: a press there leaves it. Anything pressable would take the focus. */
export const Backdrop = ({ onPress, style }: BackdropProps) => (
  <View {...{ onClick: onPress }} style={style} />
)
