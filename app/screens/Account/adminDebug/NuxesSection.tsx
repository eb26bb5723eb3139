/*
 * Lists the tips with their stored state and resets one on a tap. The config supplies the entries
 * and the storage tells which were consumed; `tipRows` joins the two and is what gets drawn. It is
 * read again whenever the screen gains focus.
 */
import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { Pressable, Text, View } from 'react-native'
import { getStorageKey, type NuxKey } from 'app/components/tips/nuxKey'
import { useNuxManager, type NuxEntry } from 'app/components/tips/useNuxManager'
import { LocalStorage } from 'app/services/state/LocalStorage'
import { AdminSection } from './AdminSection'
import { adminStyles } from './adminStyles'

type TipRow = NuxEntry & { consumed: boolean }

/** The tips that are shown once. After a tap on one it can be shown again. */
export function NuxesSection({ ssoId }: { ssoId: string }) {
  const { nuxConfig, hasNuxBeenConsumed } = useNuxManager()
  const [tipRows, setTipRows] = useState<Record<string, TipRow>>({})
  // Builds on the rows passed to the updater, because the reads finish one by one: spreading the
  // `tipRows` of one render would drop rows added since.
  const setRow = (key: string, row: TipRow) => setTipRows((rows) => ({ ...rows, [key]: row }))

  const readTips = useEffectEvent(() => {
    for (const [key, entry] of Object.entries(nuxConfig.value as Record<string, NuxEntry>)) {
      void hasNuxBeenConsumed(key as NuxKey, entry.ssoInStorageKey).then((consumed) =>
        setRow(key, { ...entry, consumed }),
      )
    }
  })
  const isFocused = useIsFocused()
  // As an effect event, `readTips` sees the current config without being a dependency, so only a
  // change of focus starts a read.
  useEffect(() => {
    if (isFocused) readTips()
  }, [isFocused])

  async function showAgain(key: string, row: TipRow) {
    // Written before the row changes, so that the list doesn't show a reset that failed.
    await LocalStorage.setItem(getStorageKey(key, ssoId, row.ssoInStorageKey), 'false')
    setRow(key, { ...row, consumed: false })
  }

  return (
    <AdminSection title="Nuxes">
      {Object.entries(tipRows).map(([key, row]) => {
        const color = row.consumed && adminStyles.success
        return (
          <Pressable
            key={key}
            role="button"
            onPress={() => void showAgain(key, row)}
            style={adminStyles.row}
          >
            <View>
              <Text style={[adminStyles.bold, color]}>{key}</Text>
              <Text style={[adminStyles.text, color]}>{`Enabled: ${row.enabled}`}</Text>
              <Text style={[adminStyles.text, color]}>{`Expiration: ${row.expires}`}</Text>
            </View>
            <Text style={[adminStyles.text, color]}>
              {row.consumed ? 'Consumed' : 'Not consumed'}
            </Text>
          </Pressable>
        )
      })}
    </AdminSection>
  )
}
