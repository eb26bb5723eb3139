/*
 * Chooses the editor by the route's `subsectionVariant` and hands it the listing and the space
 * from `useStoredValues`. While something is missing, a loader or a retry message stands in its
 * place. Editors for event topics also get their Save button from here.
 */
import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useLayoutEffect, useRef } from 'react'
import { ScreenLoader } from 'app/components/layout/ScreenLoader'
import { LoadFailure } from 'app/components/text/LoadFailure'
import {
  isEventTopic,
  type MainEditorKey,
  type SecondaryEditorKey,
} from 'app/screens/EditListing/contentKeys'
import type { EditListingParams } from 'app/screens/EditListing/editListingParams'
import { EventFAQSaveButton } from 'app/screens/EditListing/eventFaq/EventFAQSaveButton'
import { PreviousAnswers } from 'app/screens/EditListing/eventFaq/useEventFaq'
import type { Editors } from './editorProps'
import { ScreenContentWrapper } from './ScreenContentWrapper'
import { useStoredValues } from './useStoredValues'

type Props = { editors: Partial<Editors<MainEditorKey | SecondaryEditorKey>> }
type Route = RouteProp<EditListingParams, 'EditListingSettingsMainScreen'>

/** Renders the route's editor once its values have loaded. Before that, Save would store empty ones. */
export function EditorFrame({ editors }: Props) {
  const navigation = useNavigation()
  const { params } = useRoute<Route>()
  const { listing, space, areMissing, hasFailed, load } = useStoredValues(params)
  // Undefined for a key that `editors` lacks; the wrapper then stays empty.
  const Editor = editors[params.subsectionVariant]
  const isEventFaq = isEventTopic(params.subsectionVariant)
  // The ref keeps the same object between drawings, and a change to its content causes no new
  // drawing.
  const previousAnswers = useRef({})
  // Other editors are left alone here, since those built on `useEditedField` set their own header
  // button.
  useLayoutEffect(() => {
    if (isEventFaq) navigation.setOptions({ headerRight: () => <EventFAQSaveButton /> })
  }, [navigation, isEventFaq])

  // A failure must get past this line, or the loader would hide the retry button.
  if (areMissing && !hasFailed) return <ScreenLoader />
  return (
    <ScreenContentWrapper>
      {areMissing ? (
        <LoadFailure onRetry={load} />
      ) : (
        Editor && (
          <PreviousAnswers value={previousAnswers}>
            <Editor listing={listing} space={space} />
          </PreviousAnswers>
        )
      )}
    </ScreenContentWrapper>
  )
}
