/*
 * A bottom sheet in which staff edit the page size, deceleration rate and reload window of the
 * photo list. The inputs work on local texts, and nothing reaches the store until a submit parses
 * them. Comparing the texts with the stored values and with the defaults decides which buttons
 * appear. Submitting can also leave the screen and open it again with the same params, so that it
 * starts with the new settings.
 */
import { useNavigation } from '@react-navigation/native'
import { useState } from 'react'
import { Keyboard, StyleSheet, Text, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Input } from 'app/components/fields/Input'
import { BottomSheet } from 'app/components/sheets/BottomSheet'
import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { useBottomSheet } from 'app/components/sheets/useBottomSheet'
import { Navigate } from 'app/navigation/navigationService'
import type { IdeasParams } from 'app/screens/IdeasPages/ideasParams'
import { selectActivityConfiguration } from 'app/screens/IdeasPages/ideasSelectors'
import { updateActivityConfiguration } from 'app/screens/IdeasPages/ideasSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

/**
 * IdeasExperimentButton passes the same name, which ties the button to this sheet.
 */
const name = BottomSheetNames.IdeasActivityExperimentValues

/**
 * Texts, because the inputs edit text. The keys double as the list of fields, so a new setting
 * starts here and then also needs a parser, a placeholder, a title and an initial text.
 */
const defaultTexts = { activityPageSize: '20', decelerationRate: '0.8', reloadWindow: '5' }
type Field = keyof typeof defaultTexts
const fields = Object.keys(defaultTexts) as Field[]

/**
 * Hints for an emptied field. They differ from the defaults and are not submitted in place of a
 * missing value.
 */
const placeholders = { activityPageSize: '30', decelerationRate: '0.998', reloadWindow: '1' }

/**
 * Leading digits are enough: '25.9' gives a page size of 25. Text without a leading number gives
 * NaN, which submit skips.
 */
const parse: Record<Field, (text: string) => number> = {
  activityPageSize: (text) => parseInt(text, 10),
  // Limits the rate to 1, so '1.2' is stored as 1.
  decelerationRate: (text) => Math.min(parseFloat(text), 1),
  reloadWindow: (text) => parseInt(text, 10),
}

/** `goBack` must have started before the screen opens again. */
const REOPEN_DELAY = 100

/** Settings of the photo list. For staff, and therefore in English only. */
export function IdeasActivityExperimentBottomSheet(params: IdeasParams['IdeasActivityScreen']) {
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { closeBottomSheet } = useBottomSheet()
  const stored = useAppSelector(selectActivityConfiguration)
  // Read from the store on mount only. A later change there doesn't overwrite what has been typed.
  const [texts, setTexts] = useState({
    activityPageSize: String(stored.activityPageSize),
    decelerationRate: String(stored.decelerationRate),
    reloadWindow: String(stored.reloadWindow),
  })
  // Compared as text, so '0.80' counts as an edit of a stored 0.8.
  const isEdited = fields.some((field) => texts[field] !== String(stored[field]))
  const isReset = fields.every((field) => texts[field] === defaultTexts[field])

  const titles = {
    activityPageSize: `Activity Page Size (${stored.activityPageSize})`,
    decelerationRate: `Deceleration Rate (${stored.decelerationRate})`,
    reloadWindow: `Reload Window (${texts.reloadWindow} windows before)`,
  }

  const close = () => {
    Keyboard.dismiss()
    closeBottomSheet(name)
  }

  const submit = () => {
    close()
    // Each field is dispatched on its own, so one unreadable text doesn't hold back the others.
    for (const field of fields) {
      // An empty field is stored as 0. Parsing it would give NaN, and the old value would stay.
      const value = texts[field] === '' ? 0 : parse[field](texts[field])
      // Ignores text that isn't a number.
      if (!Number.isNaN(value)) dispatch(updateActivityConfiguration({ [field]: value }))
    }
  }

  // The order matters: the settings are stored before the screen closes, so the one that opens
  // after the delay finds them in place.
  const submitAndRefresh = () => {
    submit()
    navigation.goBack()
    setTimeout(() => Navigate('IdeasActivityScreen', params), REOPEN_DELAY)
  }

  // Reset only fills the inputs with the defaults; they still have to be submitted. It is hidden
  // while the inputs already hold the defaults, and the submit buttons are hidden while the texts
  // match the store.
  return (
    <BottomSheet
      name={name}
      title={`Current MiC Configuration ${isEdited ? '(edited)' : ''}`}
      closeButtonShown={false}
      onClose={close}
      containerStyle={styles.container}
    >
      <View style={styles.fields}>
        {fields.map((field) => (
          <View key={field} style={styles.row}>
            <Text style={styles.label}>{titles[field]}</Text>
            <Input
              bottomSheetInput
              aria-label={titles[field]}
              keyboardType="numeric"
              value={texts[field]}
              placeholder={placeholders[field]}
              onChange={(text) => setTexts({ ...texts, [field]: text })}
              containerStyle={styles.input}
            />
          </View>
        ))}
      </View>
      <View style={styles.buttons}>
        {!isReset && (
          <PrimaryButton
            containerStyle={[styles.button, styles.reset]}
            titleStyle={styles.title}
            onPress={() => setTexts(defaultTexts)}
          >
            Reset
          </PrimaryButton>
        )}
        {isEdited && (
          <>
            <PrimaryButton
              containerStyle={styles.button}
              titleStyle={styles.title}
              onPress={submit}
            >
              Submit
            </PrimaryButton>
            <PrimaryButton
              containerStyle={styles.button}
              titleStyle={styles.title}
              onPress={submitAndRefresh}
            >
              {'Submit & Refresh'}
            </PrimaryButton>
          </>
        )}
      </View>
    </BottomSheet>
  )
}

/**
 * The button row keeps a minimum height of 40, so the sheet doesn't shrink when no button is
 * shown.
 */
const styles = StyleSheet.create({
  container: { minHeight: 0 },
  fields: { gap: 24, paddingVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  label: { ...typography.body2, flex: 1 },
  input: { width: 50 },
  buttons: { flexDirection: 'row', justifyContent: 'space-between', minHeight: 40 },
  button: { minHeight: 40 },
  reset: { backgroundColor: colorTokens.red800 },
  title: { ...typography.body2M, color: colorTokens.baseWhite },
})
