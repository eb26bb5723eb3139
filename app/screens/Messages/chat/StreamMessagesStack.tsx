import { useRoute, type RouteProp } from '@react-navigation/native'
import { RouteStack } from 'app/navigation/RouteStack'
import {
  darkTint,
  defaultScreenOptions,
  headerHidden,
  minimalBack,
} from 'app/navigation/screenPresets'
import { chatMenuRoutes } from 'app/screens/Messages/chatMenuRoutes'
import { messageHostRoutes } from 'app/screens/Messages/messagesRoutes'
import { reportingRoutes } from 'app/screens/Messages/reporting/reportingRoutes'
import { templatesRoutes } from 'app/screens/Messages/templates/templatesRoutes'
import { MessageChatStreamScreen } from './MessageChatStreamScreen'
import { StreamClientProvider } from './StreamClientProvider'

type Params = { StreamMessagesStack: { channelId?: string } | undefined }

const routes = {
  MessageChatStreamScreen: {
    getComponent: () => MessageChatStreamScreen,
    options: [headerHidden],
  },
  ...templatesRoutes,
  ...reportingRoutes,
  ...chatMenuRoutes,
  ...messageHostRoutes(true),
}

/** The live chat of a booking. */
export function StreamMessagesStack() {
  const { params } = useRoute<RouteProp<Params>>()
  const channelId = params?.channelId ?? ''
  return (
    <StreamClientProvider key={channelId} channelId={channelId}>
      <RouteStack routes={routes} options={[defaultScreenOptions, minimalBack, darkTint]} />
    </StreamClientProvider>
  )
}
