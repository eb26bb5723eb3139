/*
 * Shows the two actions under the filters: clearing them, which the parent does through onClear,
 * and a main button that carries the number of results. The button also reports on the search: a
 * spinner covers it while one runs, and after a failure it offers a retry instead of leaving the
 * screen.
 */
import { StyleSheet, View } from 'react-native'
import { ClearAllButton } from 'app/components/buttons/ClearAllButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Spinner } from 'app/components/buttons/Spinner'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localizeNumberOfSpaces } from 'app/i18n/filterLabels'
import { localized } from 'app/i18n/localized'
import { GoBack } from 'app/navigation/navigationService'
import { maxResultsSelector, selectIsSearchLoading } from 'app/records/search/searchSelectors'
import { useSearchRetry } from 'app/screens/Search/useSearchRetry'
import { useRetryOnReconnect } from 'app/services/server/useRetryOnReconnect'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

/** Goes back to the results, which are already filtered. */
export function FilterFooter({ onClear }: { onClear: () => void }) {
  const total = useAppSelector(maxResultsSelector)
  // While this is true the title turns transparent instead of being removed, so the button keeps
  // the size of its text and the spinner, laid over it, has an area to be centred in. The button
  // isn't disabled meanwhile, so the guest can leave before the count arrives.
  const isLoading = useAppSelector(selectIsSearchLoading)
  const { hasFailed, retry } = useSearchRetry()
  // The button and the reconnect hook share one retry, and hasFailed tells both whether there is
  // something to repeat.
  useRetryOnReconnect(hasFailed, retry)
  return (
    <ScreenFooter style={styles.footer}>
      <ClearAllButton onPress={onClear} textStyle={styles.clear} />
      <View style={styles.side}>
        <View>
          <PrimaryButton
            onPress={hasFailed ? retry : GoBack}
            numberOfLines={1}
            containerStyle={styles.button}
            titleStyle={[styles.title, isLoading && styles.hidden]}
            testID={resolveTestID(testIDs.screens.filter.viewSpacesButton)}
          >
            {hasFailed
              ? localized('components.load_failure.try_again')
              : localizeNumberOfSpaces(total)}
          </PrimaryButton>
          {isLoading && <Spinner color={colorTokens.baseWhite} style={styles.indicator} />}
        </View>
      </View>
    </ScreenFooter>
  )
}

/**
 * The row wraps when the clear button, the gap of 8 and the basis of 160 don't fit side by side: a
 * clear button 120 wide needs 288 inside the padding.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
  },
  // A fixed basis: if the wrapping depended on the button's number, the footer would jump with each new one.
  side: { flexGrow: 1, flexShrink: 1, flexBasis: 160, alignItems: 'flex-end' },
  clear: { color: colorTokens.gray700, textDecorationLine: 'underline' },
  button: { minHeight: 40, paddingHorizontal: 16 },
  title: { ...typography.body2M, color: colorTokens.baseWhite },
  hidden: { opacity: 0 },
  indicator: { ...StyleSheet.absoluteFill, justifyContent: 'center', pointerEvents: 'none' },
})
