import {
  Pressable,
  Modal as SystemModal,
  type ModalProps,
  type StyleProp,
  type ViewStyle,
} from 'react-native'
import { useIsScreenCovered } from './useIsScreenCovered'

/** Leaves with its screen when a link opens another one, above which it would lie as well. */
export function Modal(props: ModalProps) {
  const isCovered = useIsScreenCovered()
  return <SystemModal {...props} visible={props.visible !== false && !isCovered} />
}

type BackdropProps = { onPress?: () => void; style: StyleProp<ViewStyle> }

/** What lies beside a dialog: a press there leaves it. Screen readers and keys have its buttons. */
export const Backdrop = (props: BackdropProps) => <Pressable accessible={false} {...props} />
