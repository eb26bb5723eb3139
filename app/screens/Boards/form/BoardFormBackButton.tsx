/*
 * Connects the close button to the form in use: the key from `useBoardForm` tells the forms slice
 * which form's values to drop when the user leaves.
 */
import { useNavigation } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { formDiscarded } from 'app/services/forms/formsSlice'
import { useBoardForm } from './useBoardForm'

/** Closes the form and discards its values. */
export function BoardFormBackButton() {
  const dispatch = useDispatch()
  const { key } = useBoardForm()
  const navigation = useNavigation()
  const close = () => {
    dispatch(formDiscarded({ key }))
    navigation.goBack()
  }
  return <CloseButton onPress={close} />
}
