/*
 * Shows a person with picture, name and optional notes, either in a panel of its own or bare
 * inside another one. A separate helper picks the title for an event and falls back to a text with
 * the organizer's name when the title is empty.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text } from 'react-native'
import { Avatar } from 'app/components/images/Avatar'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizedWithArgs } from 'app/i18n/localized'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'
import { ImageLabel } from './panels/ImageLabel'
import { ConditionalWrapper, Panel } from './panels/Panel'

type Props = {
  /**
   * May be missing, in which case the avatar gets an empty id.
   */
  imgId?: string
  name?: string
  /**
   * Rendered under the whole row, not beside the picture; an empty string leaves out the text and
   * its margin.
   */
  notes?: string
  subheading?: string
  /** Rendered below the name. */
  children?: ReactNode
  /**
   * Set this when the parent already draws a panel.
   */
  hidePanel?: boolean
  /**
   * Width and height alike. Anything below the default of 64 also switches to the narrower gap.
   */
  imageSize?: number
}

/** A participant of a booking. */
export const AvatarPanel = ({
  imgId = '',
  name = '',
  notes,
  subheading,
  children,
  hidePanel = false,
  imageSize = 64,
}: Props) => (
  <ConditionalWrapper condition={!hidePanel} Wrapper={Panel}>
    <ImageLabel
      image={<Avatar imageId={imgId} width={imageSize} height={imageSize} />}
      label={name}
      subheading={subheading}
      containerStyle={imageSize < 64 && styles.small}
    >
      {children}
    </ImageLabel>
    {!!notes && (
      <Text style={styles.notes} testID={resolveTestID(testIDs.screens.attendeeInvite.notesLabel)}>
        {notes}
      </Text>
    )}
  </ConditionalWrapper>
)

/** The title of an event, or a default title with the organizer's name. */
export const displayGuestName = (title = '', firstName = '') =>
  title || localizedWithArgs('booking_details.quest_avatar.event_guest_name', firstName)

/**
 * In `notes` the margin and colour come after the spread, so they win over the values of the
 * typography.
 */
const styles = StyleSheet.create({
  // Aligns the name with the texts beside icons.
  small: { gap: 8 },
  notes: { ...typography.body2Long, marginTop: 12, color: colorTokens.gray700 },
})
