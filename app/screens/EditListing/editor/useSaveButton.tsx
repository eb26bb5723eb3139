import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { useStableCallback } from 'app/basics/useStableCallback'
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'

type Options = {
  isDisabled?: boolean
  /** The button also looks disabled during a save. */
  isSubmitting?: boolean
  /** The button says "Add". */
  isAddLabel?: boolean
}

/** Shows the Save button in the header of an editor. */
export function useSaveButton(
  onPress: () => void,
  { isDisabled = false, isSubmitting = false, isAddLabel = false }: Options = {},
) {
  const navigation = useNavigation()
  const press = useStableCallback<void>(onPress)
  useLayoutEffect(() => {
    const style = headerActionStyles.saveActionTextEditSpaceSettings(isDisabled || isSubmitting)
    navigation.setOptions({
      headerRight: () => (
        <SaveAddButton
          disabled={isDisabled}
          isAddLabel={isAddLabel}
          onPress={press}
          actionTextStyle={style}
        />
      ),
    })
  }, [navigation, press, isDisabled, isSubmitting, isAddLabel])
}
