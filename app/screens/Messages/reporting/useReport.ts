import { useNavigation, useRoute, type ParamListBase } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import { useState } from 'react'
import { useStreamClient } from 'app/screens/Messages/chat/StreamClientProvider'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'

/** The category is the reason that the chat service is told, once it is known. */
type ReportParams = { messageId: string; category?: string }

/** The message that is reported by this screen, and the ways on from it. */
export function useReport() {
  const { messageId, category = '' } = useRoute().params as ReportParams
  const { navigate, popToTop } = useNavigation<StackNavigationProp<ParamListBase>>()
  const { reportMessage } = useStreamClient()
  const [isSubmitting, setIsSending] = useState(false)
  const isShown = useIsStillFocused()
  return {
    category,
    isSubmitting,
    askForDetails: () => navigate('WhyReportingMoreDetailsScreen', { messageId }),
    askForMessage: (reason: string) =>
      navigate('WhyReportingMessageScreen', { messageId, category: reason }),
    /** The conversation is back once the report has arrived. Until then its words stay. */
    async submit(reason: string, comment: string) {
      setIsSending(true)
      const hasArrived = await reportMessage(messageId, reason, comment)
      setIsSending(false)
      if (hasArrived && isShown()) popToTop()
    },
  }
}
