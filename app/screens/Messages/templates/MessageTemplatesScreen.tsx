/*
 * Shows the host's templates and, on a tap, fetches the chosen one in full, emits its text on
 * `MessageInputSubject$` and goes back. The list holds only previews, which is why a choice needs
 * a request of its own. Editing and creating open the same form screen, with or without an id. A
 * save or deletion there invalidates the tag of the list's query, so the rows are refetched
 * without any code here.
 */
import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { FlatList, StyleSheet, Text } from 'react-native'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Spinner } from 'app/components/buttons/Spinner'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { LoadFailure } from 'app/components/text/LoadFailure'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { textsUnder } from 'app/i18n/localized'
import { MessageInputSubject$ } from 'app/screens/Messages/chat/messageInputSubjects'
import { useStreamClient } from 'app/screens/Messages/chat/StreamClientProvider'
import { reportServerFailure } from 'app/services/server/reportServerFailure'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { MessageTemplatePreview } from './MessageTemplatePreview'
import { messageTemplatesApi } from './messageTemplatesApi'

const ids = testIDs.screens.inbox.messsageTemplates
const text = textsUnder('screens.message_templates')

/** The host's message templates. A tap on one replaces the text in the chat's field. */
export function MessageTemplatesScreen() {
  const { goBack, navigate } = useNavigation<NavigationProp<ParamListBase>>()
  const isStillFocused = useIsStillFocused()
  const { channel } = useStreamClient()
  // `data` keeps the last good result during a refetch and after a failed one. Rows can therefore
  // be on screen while `isError` is true.
  const { data, isError, isFetching, refetch } =
    messageTemplatesApi.endpoints.getMessageTemplates.useQuery()
  // Lazy, because the request belongs to a tap and not to rendering.
  const [getTemplate] = messageTemplatesApi.endpoints.getMessageTemplate.useLazyQuery()

  async function choose(id: string) {
    try {
      // `unwrap` throws if the request fails, which leads to the `catch`. The trigger asks for
      // fresh data even if the template is cached, so an edit made on another device is included.
      const { content = '' } = await getTemplate(id).unwrap()
      // The user may have left during the request. Going on would overwrite the chat's field
      // unasked, and `goBack` would close whichever screen is open by then.
      if (!isStillFocused()) return
      // The channel's id travels with the text, so that a receiver can tell which conversation it
      // is meant for. It is undefined if there is no current channel.
      MessageInputSubject$.next({ channelId: channel?.id, text: content })
      goBack()
    } catch (error) {
      // The request is aborted when the user leaves the list.
      if (!isStillFocused()) return
      // Another device may have deleted the template.
      void refetch()
      // The refetch above isn't awaited, so the report and the toast come without delay.
      reportServerFailure('onPressTemplatePreview', error)
      showErrorToast()
    }
  }

  // FlatList shows its empty component both for `[]` and for undefined data, so `data` has to tell
  // them apart: `[]` gives the description, undefined gives the spinner. After an error neither
  // appears, and the footer offers the retry.
  const emptyState = data ? (
    <Text style={styles.description} testID={resolveTestID(ids.emptyDescription)}>
      {text('empty_description')}
    </Text>
  ) : (
    <Spinner style={styles.loading} />
  )
  return (
    <ScreenContainer edges={['top', 'bottom']}>
      <CloseButton onPress={goBack} style={styles.close} testID={resolveTestID(ids.backButton)} />
      <Text role="heading" aria-level={1} style={styles.title}>
        {text('title')}
      </Text>
      <FlatList
        data={data}
        keyExtractor={({ id }) => id}
        renderItem={({ item }) => (
          <MessageTemplatePreview
            template={item}
            onChoose={() => choose(item.id)}
            onEdit={() => navigate('CreateMessageTemplateScreen', { templateId: item.id })}
          />
        )}
        ListEmptyComponent={isError ? null : emptyState}
        // Also below a stale list: a template that was just saved may be missing there.
        ListFooterComponent={
          isError ? <LoadFailure onRetry={() => void refetch()} isRetrying={isFetching} /> : null
        }
      />
      <ScreenFooter>
        <PrimaryButton
          onPress={() => navigate('CreateMessageTemplateScreen')}
          testID={resolveTestID(ids.createNewTemplateHeader)}
        >
          {text('create_template_button')}
        </PrimaryButton>
      </ScreenFooter>
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  close: { alignSelf: 'flex-start', margin: 16 },
  title: { ...typography.headline3M, paddingHorizontal: 16, paddingBottom: 16 },
  description: { ...typography.body2Long, paddingHorizontal: 16, color: colorTokens.gray600 },
  loading: { height: 80 },
})
