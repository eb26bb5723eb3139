/*
 * Draws one setting as a title, a description and a switch whose value belongs to the parent. A
 * change goes straight to `onValueChange`, unless the setting has a warning and is on: then a
 * dialog comes first, and the parent hears of the change only if the user confirms it.
 */
import { useState } from 'react'
import { Platform, Pressable, StyleSheet, Text, View } from 'react-native'
import { SwitchWithIcon } from 'app/components/selection/SwitchWithIcon'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { showDialog } from 'app/platform/views/dialog'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

type Props = {
  title: string
  description: string
  value: boolean
  /**
   * The parent has to pass the new `value` back, since it isn't stored here.
   */
  onValueChange: (value: boolean) => void
  testID: string
  /** Asks before the setting is turned off. */
  hasWarning?: boolean
}

const trackColor = { true: colorTokens.gray900, false: colorTokens.gray300 }

/** iOS uses its default thumb. */
const thumbColor = (value: boolean) => {
  if (Platform.OS === 'ios') return undefined
  return value ? colorTokens.baseWhite : colorTokens.gray500
}

export function ToggleSetting({
  title,
  description,
  value,
  onValueChange,
  testID,
  hasWarning = false,
}: Props) {
  /** The switch moves before the user confirms. If they cancel, a new `key` remounts it in its old position. */
  const [cancelCount, setCancelCount] = useState(0)
  // Turning a setting on never asks: with `value` false this is false, even if `hasWarning` is
  // set.
  const needsConfirmation = hasWarning && value

  const confirm = () =>
    showDialog(
      localized('notification_center_screen.activity_warning.title'),
      localized('notification_center_screen.activity_warning.message'),
      [
        {
          text: localized('notification_center_screen.activity_warning.turn_off'),
          style: 'destructive',
          // The dialog opens only while `value` is true, so this passes false.
          onPress: () => onValueChange(!value),
        },
        {
          text: localized('common.actions.alerts.cancel'),
          style: 'cancel',
          onPress: () => setCancelCount((count) => count + 1),
        },
      ],
    )

  // While a confirmation is needed, the blocker lies over the switch and takes the touch, so the
  // dialog opens without the switch moving. It is hidden from screen readers and the tab order.
  // They reach the switch itself, whose handler opens the same dialog.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Text style={[styles.title, !value && styles.titleOff]}>{title}</Text>
        <Text style={styles.description}>{description}</Text>
      </View>
      <SwitchWithIcon
        key={cancelCount}
        aria-label={title}
        value={value}
        onValueChange={(next) => (needsConfirmation ? void confirm() : onValueChange(next))}
        trackColor={trackColor}
        thumbColor={thumbColor(value)}
        style={styles.switch}
        testID={resolveTestID(testID)}
      />
      {needsConfirmation && (
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={() => void confirm()}
          style={styles.blocker}
          testID={resolveTestID(testIDs.screens.notificationCenter.accountActivityBlocker)}
        />
      )}
    </View>
  )
}

/**
 * The blocker is positioned absolutely at the right edge, so it takes no room in the row. Its size
 * has to cover the switch.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  texts: { maxWidth: '80%', flexShrink: 1, gap: 4 },
  title: typography.body2M,
  titleOff: { color: colorTokens.gray600 },
  description: { ...typography.body1Long, color: colorTokens.gray600 },
  switch: { transform: [{ scale: 0.95 }] },
  blocker: { position: 'absolute', right: 0, width: 50, height: 30 },
})
