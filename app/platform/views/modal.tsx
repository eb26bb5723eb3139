import { Pressable, type StyleProp, type ViewStyle } from 'react-native'

export { Modal } from 'react-native'

type BackdropProps = { onPress?: () => void; style: StyleProp<ViewStyle> }

/** What lies beside a dialog: a press there leaves it. Screen readers and keys have its buttons. */
export const Backdrop = (props: BackdropProps) => <Pressable accessible={false} {...props} />
