import { useNavigation } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { resetBoardForm } from 'app/records/boards/boardFormSlice'

/** Throws the form away. */
export function BoardFormBackButton() {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const close = () => {
    dispatch(resetBoardForm())
    navigation.goBack()
  }
  return <CloseButton onPress={close} />
}
