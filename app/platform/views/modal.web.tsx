import { useEffect, useEffectEvent, useLayoutEffect } from 'react'
import {
  Modal as BrowserModal,
  View,
  type ModalProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { takeBackButton } from './backButton'

/** Also closes at the browser's Back, as Android's does. */
export function Modal(props: ModalProps) {
  const { visible = true, onRequestClose } = props
  const canClose = Boolean(onRequestClose)
  const close = useEffectEvent(() => onRequestClose?.({} as never))
  useEffect(
    () => (visible ? takeBackButton(canClose ? () => close() : undefined) : undefined),
    [visible, canClose],
  )
  // The framework gives the focus back to the button that had it, and takes a button that does not say
  // where it stands out of the keyboard's reach.
  useLayoutEffect(() => {
    const opener = document.activeElement
    if (visible && opener instanceof HTMLButtonElement) opener.tabIndex = 0
  }, [visible])
  return <BrowserModal {...props} />
}

type BackdropProps = { onPress?: () => void; style: StyleProp<ViewStyle> }

/** What lies beside a dialog: a press there leaves it. Anything pressable would take the focus. */
export const Backdrop = ({ onPress, style }: BackdropProps) => (
  <View {...{ onClick: onPress }} style={style} />
)
