/*
 * Edits an existing board through the form that its rows and picker screens share. `useBoardForm`
 * identifies the form and supplies the stored board, and `useForm` joins the two into values and a
 * saved state. Name, activity, date and location are left to shared components, while description
 * and notifications are handled here. The screen closes by itself after saving, or if the board
 * can't be found.
 */
import { useNavigation } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { Divider } from 'app/components/layout/Divider'
import { RadioButton } from 'app/components/selection/RadioButton'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { useRunWhileFocused } from 'app/navigation/useRunWhileFocused'
import { selectIsBoardNotFound } from 'app/records/boards/boardsSelectors'
import { useBoard } from 'app/records/boards/useBoard'
import { useForm } from 'app/services/forms/useForm'
import { useAppSelector } from 'app/session/useAppSelector'
import { BoardDetailRows } from './BoardDetailRows'
import { BoardFormRow } from './BoardFormRow'
import { BoardFormScrollView } from './BoardFormScrollView'
import { BoardNameInput } from './BoardNameInput'
import { useBoardForm } from './useBoardForm'

const ids = testIDs.screens.boardForm
/**
 * Separate from the sources of the create screen, so that tracking can tell from which form a
 * picker was opened.
 */
const sources = {
  activity: referrerSources.EditBoardActivityRow,
  date: referrerSources.EditBoardActivityDateRow,
  location: referrerSources.EditBoardLocationRow,
}

/** Changes a board's details. */
export function EditBoardScreen() {
  const navigation = useNavigation()
  const { externalId, key, stored } = useBoardForm()
  const { values, updateValues, isSaved } = useForm(key, stored)
  const { description, isNotificationsEnabled } = values
  // Called for its effect alone; the board's values reach this screen through `stored`.
  useBoard(externalId)
  const isNotFound = useAppSelector((state) => selectIsBoardNotFound(state, externalId))
  // `goBack` leaves whichever screen is in front. A picker may lie on top of this one, so the step
  // is tied to focus; otherwise it could close the picker and leave the form open.
  useRunWhileFocused(() => {
    if (isSaved || isNotFound) navigation.goBack()
  }, [isSaved, isNotFound])

  // Changes the form only. Like the other fields, the choice is sent when the form is submitted.
  const setNotified = (value: boolean) => updateValues({ isNotificationsEnabled: value })
  // The notifications row has no `navigateTo`, so it is plain text that explains the radio buttons
  // below it. It keeps the default `isPlaceholder`, which makes the explanation grey and never
  // cuts it. As long as the setting is undefined, "off" is the selected choice, since "on"
  // requires exactly true.
  return (
    <BoardFormScrollView title={localized('screens.edit_board.title')}>
      <BoardNameInput />
      <BoardDetailRows sources={sources} />
      <Divider variant="extraSmall" />
      <BoardFormRow
        label={localized('screens.edit_board.row.description.title')}
        displayValue={description || localized('screens.edit_board.row.description.placeholder')}
        isPlaceholder={!description}
        showArrowIcon={false}
        showEditButton
        navigateTo="AddDescriptionScreen"
        referrerSource={referrerSources.EditBoardDescriptionRow}
        testID={ids.descriptionRowContainer}
      />
      <Divider variant="extraSmall" />
      <BoardFormRow
        label={localized('screens.edit_board.row.notifications.title')}
        displayValue={localized('screens.edit_board.row.notifications.description')}
        showArrowIcon={false}
        testID={ids.notificationsRowContainer}
      />
      <View role="radiogroup" style={styles.choices}>
        <RadioButton
          label={localized('screens.edit_board.row.notifications.radio_button.on')}
          value={true}
          isSelected={isNotificationsEnabled === true}
          onChange={setNotified}
        />
        <RadioButton
          label={localized('screens.edit_board.row.notifications.radio_button.off')}
          value={false}
          isSelected={!isNotificationsEnabled}
          onChange={setNotified}
        />
      </View>
    </BoardFormScrollView>
  )
}

const styles = StyleSheet.create({ choices: { gap: 16, marginTop: 16 } })
