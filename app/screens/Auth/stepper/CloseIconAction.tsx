import { useNavigation } from '@react-navigation/native'
import { CloseButton } from 'app/components/buttons/CloseButton'

/** Goes back one screen, unless there is a `goBack`. */
export function CloseIconAction({ goBack }: { goBack?: () => void }) {
  const navigation = useNavigation()
  return <CloseButton onPress={() => (goBack ? goBack() : navigation.goBack())} />
}
