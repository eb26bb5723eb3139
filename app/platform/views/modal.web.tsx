import { useEffect, useEffectEvent } from 'react'
import { Modal as BrowserModal, type ModalProps } from 'react-native'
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
  return <BrowserModal {...props} />
}
