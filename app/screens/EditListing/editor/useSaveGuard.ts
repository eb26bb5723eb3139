import { useFocusEffect, useNavigation, type NavigationProp } from '@react-navigation/native'
import { useCallback } from 'react'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'

type Editor = Pick<EditListingParams, 'EditListingSettingsMainScreen'>

/** Keeps the header's Save out of reach while the field holds what can't be saved. */
export function useSaveGuard(fieldHasError: boolean) {
  const navigation = useNavigation<NavigationProp<Editor>>()
  useFocusEffect(
    useCallback(() => navigation.setParams({ fieldHasError }), [navigation, fieldHasError]),
  )
}
