import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { Avatar } from 'app/components/images/Avatar'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { selectBoardCollaborators } from 'app/records/boards/boardsSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

const MAX_SHOWN = 3
const OVERLAP = 16

type Props = {
  externalId: string
  size?: number
  /** Users who aren't members see only the owner. */
  hasFullAccess?: boolean
  containerStyle?: StyleProp<ViewStyle>
}

/** A board's first members as overlapping pictures, the owner on top. */
export function Collaborators({
  externalId,
  size = 32,
  hasFullAccess = true,
  containerStyle,
}: Props) {
  const shown = useAppSelector((state) => selectBoardCollaborators(state, externalId)).slice(
    0,
    hasFullAccess ? MAX_SHOWN : 1,
  )
  return (
    <View style={[styles.row, containerStyle]}>
      {shown.map(({ id, ssoId, avatarImageId }, index) => (
        <View
          key={id ?? ssoId}
          style={[styles.person, { zIndex: shown.length - index }, index > 0 && styles.next]}
          testID={resolveTestID(testIDs.components.collaborators.collaboratorContainer)}
        >
          <Avatar imageId={avatarImageId} width={size} height={size} />
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { width: '35%', flexDirection: 'row', justifyContent: 'flex-end' },
  person: {
    borderWidth: 1.5,
    borderColor: colorTokens.baseWhite,
    borderRadius: radiusTokens.roundedCircular,
    backgroundColor: colorTokens.baseWhite,
  },
  next: { marginLeft: -OVERLAP },
})
