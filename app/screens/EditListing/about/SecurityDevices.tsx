import { StyleSheet } from 'react-native'
import { useDispatch } from 'react-redux'
import { ErrorMessage } from 'app/components/fields/ErrorMessage'
import { Switcher } from 'app/components/selection/Switcher'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { selectEditListingSecurityDevices } from 'app/screens/EditListing/editListingSelectors'
import { ComplexMessage } from 'app/screens/EditListing/editor/ComplexMessage'
import { DescriptionSection } from 'app/screens/EditListing/editor/DescriptionSection'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import { useFilledField } from 'app/screens/EditListing/editor/useFilledField'
import { useSaveGuard } from 'app/screens/EditListing/editor/useSaveGuard'
import { useLinking } from 'app/services/links/useLinking'
import { selectActiveSpace } from 'app/records/listings/listingSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { changeDevicesDescription, toggleHasCamerasRecordingDevices } from './aboutSlice'

const ids = testIDs.screens.editListingScreen
const texts = 'screens.edit_listing.about.security_devices'

export function SecurityDevices() {
  const dispatch = useDispatch()
  const { openTermsURL } = useLinking()
  const space = useAppSelector(selectActiveSpace)
  const { hasCamerasRecordingDevices, description } = useAppSelector(
    selectEditListingSecurityDevices,
  )
  const { has_surveillance = false, description: stored = '' } = space?.surveillance_info ?? {}
  useFilledField(toggleHasCamerasRecordingDevices(has_surveillance))
  useFilledField(changeDevicesDescription(stored))
  useSaveGuard(hasCamerasRecordingDevices && !description.isValid)

  return (
    <>
      <EditorHeading texts="about.security_devices" />
      <Switcher
        label={localized(`${texts}.switcher_label`)}
        value={hasCamerasRecordingDevices}
        onChange={(value) => dispatch(toggleHasCamerasRecordingDevices(value))}
        testID={resolveTestID(ids.editSecurityDevicesToggle)}
      />
      {hasCamerasRecordingDevices && (
        <DescriptionSection
          title={localized(`${texts}.section_title`)}
          subtitle={localized(`${texts}.section_subTitle`)}
          themedMessage={
            <ComplexMessage
              message={[
                { text: localized(`${texts}.section_themed_message`) },
                { text: localized('common.corvantia_services_agreement'), onPress: openTermsURL },
              ]}
            />
          }
          containerStyle={styles.section}
          value={description.value}
          onChange={(text) => dispatch(changeDevicesDescription(text))}
          placeholder={localized(`${texts}.input_placeholder`)}
          testID={ids.editSecurityDevicesDescriptionTextArea}
        >
          {/* It keeps its place, so that the field does not move while the host types. */}
          <ErrorMessage
            numberOfLines={1}
            style={styles.error}
            testID={resolveTestID(ids.editSecurityDevicesDescriptionErrorLabel)}
          >
            {description.isValid ? '' : localized(`${texts}.input_error`)}
          </ErrorMessage>
        </DescriptionSection>
      )}
    </>
  )
}

const styles = StyleSheet.create({ section: { marginTop: 40 }, error: { minHeight: 20 } })
