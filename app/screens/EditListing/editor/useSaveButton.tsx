import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { useUnchangingHandler } from 'app/services/state/useUnchangingHandler'
import { EditorSaveButton } from './EditorSaveButton'

type Options = { isDisabled?: boolean; /** It says "Add". */ isAddLabel?: boolean }

/** Puts Save into the header of an editor. */
export function useSaveButton(
  onPress: () => void,
  { isDisabled = false, isAddLabel = false }: Options = {},
) {
  const navigation = useNavigation()
  const press = useUnchangingHandler<void>(onPress)
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <EditorSaveButton disabled={isDisabled} isAddLabel={isAddLabel} onPress={press} />
      ),
    })
  }, [navigation, press, isDisabled, isAddLabel])
}
