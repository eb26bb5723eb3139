/*
 * Lets the host state whether a space has security devices and, if so, describe them. Both answers
 * are parts of one edited field, security_devices, so they share one value and one error. The
 * switch decides whether the description section is rendered at all. Inside it stand a message
 * with a link to the terms, the text input and the error.
 */
import { StyleSheet } from 'react-native'
import { ErrorMessage } from 'app/components/fields/ErrorMessage'
import { Switcher } from 'app/components/selection/Switcher'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { ComplexMessage } from 'app/screens/EditListing/editor/ComplexMessage'
import { DescriptionSection } from 'app/screens/EditListing/editor/DescriptionSection'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { useLinking } from 'app/services/links/useLinking'

const ids = testIDs.screens.editListingScreen
const texts = 'screens.edit_listing.about.security_devices'

/**
 * The heading depends on the use type of the listing, but the edited value belongs to the space.
 */
export function SecurityDevices({ listing, space }: EditorProps) {
  const { openTermsURL } = useLinking()
  // getFieldProps binds an input to one part of the value by its name: 'areThere' for the switch,
  // 'description' for the text. The names must match the parts of the field's value, because
  // devices.areThere is read below to show or hide the section.
  const { value: devices, getFieldProps, error } = useEditedField('security_devices', space)

  return (
    <>
      <EditorHeading texts="about.security_devices" useType={listing.use_type} />
      <Switcher
        label={localized(`${texts}.switcher_label`)}
        {...getFieldProps('areThere')}
        testID={resolveTestID(ids.editSecurityDevicesToggle)}
      />
      {devices.areThere && (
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
          {...getFieldProps('description')}
          placeholder={localized(`${texts}.input_placeholder`)}
          testID={ids.editSecurityDevicesDescriptionTextArea}
        >
          {/* An empty message keeps its place, so that the field does not move while the host types. */}
          <ErrorMessage
            numberOfLines={1}
            style={styles.error}
            testID={resolveTestID(ids.editSecurityDevicesDescriptionErrorLabel)}
          >
            {error}
          </ErrorMessage>
        </DescriptionSection>
      )}
    </>
  )
}

/**
 * The minimum height reserves the line of the error while there is none. Without it the space
 * would collapse and the layout would jump once an error appears.
 */
const styles = StyleSheet.create({ section: { marginTop: 40 }, error: { minHeight: 20 } })
