import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useCallback, useEffect, useLayoutEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { reportFailure } from 'app/analytics/reportFailure'
import { BouncyLoader } from 'app/components/buttons/BouncyLoader'
import { localized, textsUnder } from 'app/i18n/localized'
import { useUserLocale } from 'app/i18n/useUserLocale'
import { GoBack } from 'app/navigation/navigationService'
import { titled } from 'app/navigation/screenPresets'
import { BridgePage } from 'app/platform/links/bridgePage'
import { isBridgeCall, type BridgePageHandle } from 'app/platform/links/bridgePageProps'
import { openExternalUrl } from 'app/platform/links/openExternalUrl'
import { openShareSheet } from 'app/platform/links/shareSheet'
import { showDialog } from 'app/platform/views/dialog'
import { getActiveBookingRequest } from 'app/records/bookings/bookingsSlice'
import type { BookingsParams } from 'app/screens/Bookings/bookingsParams'
import { openOrShowError } from 'app/services/links/openURL'
import { selectBookingDetailsUri } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { selectUserCredentials } from 'app/session/userSelectors'
import { colorTokens } from 'app/theme/colorTokens'

const LOCATION = 'ManageBookingWebView'

/** Not a web page, but a phone number or an email address, which another app opens. */
const belongsToOtherApp = (address: string) => /^(mailto|sms|tel):/i.test(address)

/** A web page of the marketplace, or the page of a booking that the app has no screens for. */
export function RNWebView() {
  const { bookingId, destination, headerTitle } =
    useRoute<RouteProp<BookingsParams, 'RNWebView'>>().params
  const navigation = useNavigation()
  const dispatch = useDispatch()
  const { accessToken, ssoId } = useAppSelector(selectUserCredentials)
  const locale = useUserLocale()
  const detailsPage = useAppSelector(selectBookingDetailsUri)
  const page = useRef<BridgePageHandle>(null)
  const [isLoading, setIsLoading] = useState(true)

  const flow = destination ? `?flow=${encodeURIComponent(destination)}` : ''
  const url = bookingId ? detailsPage && `${detailsPage}.html${flow}` : destination

  useLayoutEffect(() => {
    if (headerTitle) navigation.setOptions(titled(headerTitle))
  }, [navigation, headerTitle])

  // Refetches the booking on unmount, since the user may have changed it on the page.
  useEffect(() => {
    if (!bookingId || !destination) return
    return () => void dispatch(getActiveBookingRequest({ bookingId }))
  }, [dispatch, bookingId, destination])

  const showLoadError = useCallback(() => {
    const text = textsUnder('screens.rn_webview.errors.details_uri_not_available')
    void showDialog(text('title'), text('message'), [
      {
        text: localized('components.screen_loader.button.go_back'),
        style: 'cancel',
        onPress: GoBack,
      },
    ])
  }, [])
  useEffect(() => {
    if (!url) showLoadError()
  }, [url, showLoadError])

  function handleCall(address: string) {
    const [, name, replyId = ''] = address.split(':')
    switch (name) {
      case 'iOSBookingDetails.getUserInfo':
        if (bookingId) {
          page.current?.resultForCallback(replyId, [accessToken, ssoId, bookingId].join('###'))
        }
        return false
      case 'iOSBookingDetails.lastResort':
      case 'iOSAddASpace.lastResort':
        reportFailure(LOCATION, new Error('WebView closed with error'))
        GoBack()
        return false
      case 'iOSBookingDetails.closeMe':
        GoBack()
        return false
      default:
        return true
    }
  }

  function handleRequest(address: string) {
    if (belongsToOtherApp(address)) {
      void openOrShowError(address, openExternalUrl)
      return false
    }
    if (address.includes('CorvantiaTaxInvoice')) {
      openShareSheet({ title: '', url: address }).catch((error) => reportFailure(LOCATION, error))
      return false
    }
    return isBridgeCall(address) ? handleCall(address) : true
  }

  return (
    <View style={styles.screen}>
      {!!url && (
        <BridgePage
          ref={page}
          url={url}
          locale={locale}
          needsBridge={Boolean(bookingId)}
          onRequest={handleRequest}
          onLoaded={() => setIsLoading(false)}
          onError={showLoadError}
        />
      )}
      {isLoading && <BouncyLoader containerStyle={styles.loader} />}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorTokens.baseWhite },
  loader: { ...StyleSheet.absoluteFill, backgroundColor: colorTokens.baseWhite },
})
