import { StyleSheet, Text, View } from 'react-native'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { Board } from 'app/screens/Boards/Board'
import { useBoardState } from 'app/screens/Boards/useBoardState'
import { legacyTheme } from 'app/theme/legacyTheme'
import { Collaborators } from './Collaborators'

/** A board's name, details, description and members. */
export function BoardSummary({ externalId }: { externalId: string }) {
  const { board, hasFullAccess } = useBoardState(externalId)
  if (!board) return null
  return (
    <View style={styles.summary}>
      <View style={styles.row}>
        <View style={styles.board}>
          <Board
            externalId={externalId}
            name={board.name}
            location={board.location}
            activity={board.activity}
            activityDate={board.activityDate}
            titleNumberOfLines={2}
            titleStyle={legacyTheme.corvantiaHeadlines.H3}
            contentContainerStyle={styles.texts}
            hideImage
            disabled
          />
        </View>
        <Collaborators externalId={externalId} hasFullAccess={hasFullAccess} />
      </View>
      {!!board.description && (
        <Text
          style={styles.description}
          testID={resolveTestID(testIDs.screens.board.descriptionLabel)}
        >
          {board.description}
        </Text>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  summary: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center' },
  board: { width: '65%' },
  texts: { marginLeft: 0 },
  description: legacyTheme.corvantiaTypography.Regular,
})
