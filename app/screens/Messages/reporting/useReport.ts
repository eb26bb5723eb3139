import { useNavigation, useRoute, type ParamListBase } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import { useStreamClient } from 'app/screens/Messages/chat/StreamClientProvider'

/** The category is the reason that the chat service is told, once it is known. */
type ReportParams = { messageId: string; category?: string }

/** The message that is reported by this screen, and the ways on from it. */
export function useReport() {
  const { messageId, category = '' } = useRoute().params as ReportParams
  const { navigate, popToTop } = useNavigation<StackNavigationProp<ParamListBase>>()
  const { reportMessage } = useStreamClient()
  return {
    category,
    askForDetails: () => navigate('WhyReportingMoreDetailsScreen', { messageId }),
    askForMessage: (reason: string) =>
      navigate('WhyReportingMessageScreen', { messageId, category: reason }),
    /** The conversation is back at once; a toast tells when the report has arrived. */
    submit(reason: string, comment: string) {
      void reportMessage(messageId, reason, comment)
      popToTop()
    },
  }
}
