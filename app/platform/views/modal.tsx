import {
  Pressable,
  Modal as SystemModal,
  type ModalProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { useIsScreenCovered } from './useIsScreenCovered'

/** Hides when a link opens another screen, which it would cover as well. */
export function Modal(props: ModalProps) {
  const isCovered = useIsScreenCovered()
  return <SystemModal {...props} visible={props.visible !== false && !isCovered} />
}

type BackdropProps = { onPress?: () => void; style: StyleProp<ViewStyle> }

/**
 * The area around a dialog: a tap there closes it. Not accessible, since screen readers and keyboards have
 * the dialog's buttons.
 */
export const Backdrop = (props: BackdropProps) => <Pressable accessible={false} {...props} />
