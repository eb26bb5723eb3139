/*
 * Shows the account menu as a list, with the user's photo and the title as its header. Profile,
 * spaces and listings are requested when the screen gains focus and read back from the store, so
 * the rows fill in as answers arrive. The exception is the return from a saved edit form, which is
 * recognized by the route's parameters. `useAccountMenu` supplies the rows and handles their
 * presses.
 */
import { useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { FlatList, StyleSheet, Text } from 'react-native'
import { useDispatch } from 'react-redux'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Navigate } from 'app/navigation/navigationService'
import { useOnScreenFocus } from 'app/navigation/useOnScreenFocus'
import { ReplayMask } from 'app/platform/reports/crashReporter'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { getProfileListingsRequest, getProfileSpacesRequest } from 'app/records/spaces/spacesSlice'
import { profilesMeSelector } from 'app/session/profileSelectors'
import { getProfileRequest } from 'app/session/profilesSlice'
import { useAppSelector } from 'app/session/useAppSelector'
import { ssoIdSelector } from 'app/session/userSelectors'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import type { AccountParams } from './accountParams'
import { AccountRowItem } from './AccountRowItem'
import { selectAreSpacesCounted, selectSpacesSummary, spacesSubtitle } from './mySpaces'
import { ProfileImage } from './ProfileImage'
import { useAccountMenu } from './useAccountMenu'

/** The first screen of the Account tab. */
export function AccountScreen() {
  const dispatch = useDispatch()
  const ssoId = useAppSelector(ssoIdSelector)
  const profile = useAppSelector(profilesMeSelector)
  const { spacesCount, listingCount, listingsImages } = useAppSelector(selectSpacesSummary)
  // Until the counts are known the row gets an empty text, since "0 spaces" would be a false
  // statement about a host.
  const areSpacesCounted = useAppSelector(selectAreSpacesCounted)
  const { rows, onRowPress } = useAccountMenu()
  const { params } = useRoute<RouteProp<Partial<AccountParams>, 'AccountScreen'>>()

  // Refetched on every visit: spaces are added on the web site, and the first one makes the user a host.
  const load = useCallback(() => {
    // Without a signed-in user there is no id to request anything for.
    if (!ssoId) return
    dispatch(getProfileRequest({ ssoId }))
    dispatch(getProfileSpacesRequest({ ssoId }))
    dispatch(getProfileListingsRequest({ ssoId }))
  }, [dispatch, ssoId])
  // The route keeps its parameters, but they are about one return from the edit screen only.
  const lastParams = useRef<typeof params>(undefined)
  useOnScreenFocus(
    useCallback(() => {
      // Compared by identity, as a new navigation brings a new object. First focus after a save:
      // `lastParams` holds something else, so the load is skipped. Next focus: the same object is
      // found, so it loads although `fromAccountEditAction` is still set.
      const isJustSaved = params?.fromAccountEditAction && lastParams.current !== params
      // Must follow the comparison. Set before it, the two would always be equal and the load
      // after a save would never be skipped.
      lastParams.current = params
      if (!isJustSaved) load()
    }, [load, params]),
  )

  // The photo and the title are part of the list's header, so they scroll away with the rows.
  return (
    <ScreenContainer edges={['top', 'right', 'left']}>
      <FlatList
        data={rows}
        keyExtractor={({ id }) => String(id)}
        contentContainerStyle={styles.list}
        ListHeaderComponent={
          <>
            <ReplayMask style={styles.header}>
              <TouchableOpacity
                role="button"
                aria-label={localized('navigation.account_stack.titles.AccountEdit')}
                activeOpacity={opacityTokens.active}
                onPress={() => Navigate('AccountEditScreen', {})}
                testID={resolveTestID(testIDs.screens.account.userAvatar)}
              >
                <ProfileImage imageId={profile?.avatar_id} />
              </TouchableOpacity>
            </ReplayMask>
            <Text role="heading" aria-level={1} style={styles.title}>
              {localized('navigation.tab_bar.account')}
            </Text>
          </>
        }
        renderItem={({ item }) => (
          <AccountRowItem
            item={item}
            myListingsInfoText={areSpacesCounted ? spacesSubtitle(spacesCount, listingCount) : ''}
            listingsImages={listingsImages}
            onRowPress={() => onRowPress(item)}
          />
        )}
      />
    </ScreenContainer>
  )
}

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, paddingBottom: 24 },
  header: { flexDirection: 'row', justifyContent: 'flex-end', paddingTop: 16 },
  title: { ...legacyTheme.corvantiaHeadlines.H3, marginTop: 8, marginBottom: 16 },
})
