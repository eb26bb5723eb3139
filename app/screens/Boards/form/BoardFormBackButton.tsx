import { useNavigation } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { resetBoardForm } from 'app/records/boards/boardFormSlice'
import { useFormBoardId } from './useBoardForm'

/** Throws the form away. */
export function BoardFormBackButton() {
  const dispatch = useDispatch()
  const externalId = useFormBoardId()
  const navigation = useNavigation()
  const close = () => {
    dispatch(resetBoardForm({ externalId }))
    navigation.goBack()
  }
  return <CloseButton onPress={close} />
}
