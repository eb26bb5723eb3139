/*
 * Shows the host's instructions for arrival and for the wifi in two panels of the same build,
 * which differ only in icon, label and text.
 */
import type { ReactNode } from 'react'
import { localized } from 'app/i18n/localized'
import { DoorIcon, WifiIcon } from 'app/icons/namedIcons'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { colorTokens } from 'app/theme/colorTokens'
import { ImageLabel } from './ImageLabel'
import { Panel } from './Panel'
import { ShowMore } from './ShowMore'

/**
 * Anything private belongs in `text`: the image and the label are drawn outside the mask.
 */
type Props = { image: ReactNode; label: string; text?: string }

/** Empty without a text. Session replays mask the text, which may contain passwords and door codes. */
const InstructionPanel = ({ image, label, text }: Props) =>
  text ? (
    <Panel>
      <ImageLabel image={image} label={label} />
      <ReplayMask>
        <ShowMore text={text} textLength={70} />
      </ReplayMask>
    </Panel>
  ) : null

/**
 * Can be rendered without a check, since a missing or empty instruction draws nothing.
 */
export const ArrivalPanel = ({ arrivalInstruction }: { arrivalInstruction?: string }) => (
  <InstructionPanel
    image={<DoorIcon color={colorTokens.gray900} />}
    label={localized('booking_details.arrival_panel.instructions')}
    text={arrivalInstruction}
  />
)

/**
 * The text is shown as one piece; network name and password aren't told apart.
 */
export const WifiInstructions = ({ wifiInstructions }: { wifiInstructions?: string }) => (
  <InstructionPanel
    image={<WifiIcon color={colorTokens.gray900} />}
    label={localized('booking_details.wifi_panel.access')}
    text={wifiInstructions}
  />
)
