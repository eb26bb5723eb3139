import { useNavigation, useRoute, type ParamListBase } from '@react-navigation/native'
import type { StackNavigationProp } from '@react-navigation/stack'
import { useState } from 'react'
import { useStreamClient } from 'app/screens/Messages/chat/StreamClientProvider'
import { useIsStillFocused } from 'app/services/state/useIsStillFocused'

/** `category` is the reason for the chat service, once the user has chosen it. */
type ReportParams = { messageId: string; category?: string }

/** Reports a message, or opens the next question about it. */
export function useReport() {
  const { messageId, category = '' } = useRoute().params as ReportParams
  const { navigate, popToTop } = useNavigation<StackNavigationProp<ParamListBase>>()
  const { reportMessage } = useStreamClient()
  const [isSubmitting, setIsSubmitting] = useState(false)
  const isStillFocused = useIsStillFocused()
  return {
    category,
    isSubmitting,
    askForDetails: () => navigate('WhyReportingMoreDetailsScreen', { messageId }),
    askForMessage: (reason: string) =>
      navigate('WhyReportingMessageScreen', { messageId, category: reason }),
    /** Returns to the conversation if the report was sent. If not, the text stays. */
    async submit(reason: string, comment: string) {
      setIsSubmitting(true)
      const isSent = await reportMessage(messageId, reason, comment)
      setIsSubmitting(false)
      if (isSent && isStillFocused()) popToTop()
    },
  }
}
