/*
 * Decides from the current route which save button an editor gets: none, the one for event topics,
 * or the general one. The general one submits by the field's key alone, so the edited values have
 * to be in the store already.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useDispatch } from 'react-redux'
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { selectActiveSpace } from 'app/records/listings/listingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { isEventTopic } from './contentKeys'
import { editListingSubmit } from './editListingActions'
import type { EditListingParams } from './editListingParams'
import { selectIsSaving } from './editListingSelectors'
import { EventFAQSaveButton } from './eventFaq/EventFAQSaveButton'
import { isOfSpace } from './isOfSpace'

/**
 * Typed for the secondary screen, though the button also checks for the main one. That is why
 * `name` is cast to a string below; without the cast TypeScript would reject the comparison.
 */
type Route = RouteProp<EditListingParams, 'EditListingSettingsSecondaryScreen'>

/** Saves the editor on screen. */
export function EditorSaveButton() {
  const dispatch = useDispatch()
  const { name, params } = useRoute<Route>()
  // An editor that sets neither flag counts as having no error and shows no add label.
  const { subsectionVariant, fieldHasError = false, isAddLabel = false } = params
  const hasSpace = Boolean(useAppSelector(selectActiveSpace))
  // Without its space the editor is empty, and would store that.
  const isDisabled = fieldHasError || (isOfSpace(subsectionVariant) && !hasSpace)
  const isSaving = useAppSelector(selectIsSaving)
  // The screen's name matters because `calendar_pricing` exists on both screens: on the main one
  // there is nothing to save, on the secondary one a rate is edited and needs the button.
  const isList =
    (name as string) === 'EditListingSettingsMainScreen' &&
    ['faq', 'calendar_pricing'].includes(subsectionVariant)
  // The early returns stay below the last hook, since React needs the same hooks in the same order
  // on every render.
  if (isList) return null
  if (isEventTopic(subsectionVariant)) return <EventFAQSaveButton />
  return (
    <SaveAddButton
      isAddLabel={isAddLabel}
      disabled={isDisabled}
      onPress={() => dispatch(editListingSubmit(subsectionVariant))}
      actionTextStyle={headerActionStyles.saveActionTextEditSpaceSettings(isDisabled || isSaving)}
    />
  )
}
