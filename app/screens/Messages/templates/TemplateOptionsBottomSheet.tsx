/*
 * Offers to delete a template and tells its opener when that has succeeded. It closes nothing
 * itself, and after a failure it stays open for another try.
 */
import { ActionButton } from 'app/components/buttons/ActionButton'
import { testIDs } from 'app/components/testIDs/testIDs'
import { showErrorToast } from 'app/components/toasts/showErrorToast'
import { localized } from 'app/i18n/localized'
import { Icon } from 'app/icons/Icon'
import { reportServerFailure } from 'app/services/server/reportServerFailure'
import { messageTemplatesApi } from './messageTemplatesApi'

/**
 * Defined outside the component to keep its identity: a new function at each render would make
 * React remount the icon.
 */
const TrashIcon = () => <Icon name="Trash24" />

type Props = {
  templateId: string
  /** Closes the sheet, and the form below it. */
  onDeleted: () => void
}

/** The menu of a template. */
export function TemplateOptionsBottomSheet({ templateId, onDeleted }: Props) {
  const [deleteTemplate, { isLoading }] =
    messageTemplatesApi.endpoints.deleteMessageTemplate.useMutation()

  async function remove() {
    try {
      await deleteTemplate(templateId).unwrap()
      // Reached only if `unwrap` didn't throw. A template that was already gone gets here too,
      // since the endpoint turns "not found" into a success.
      onDeleted()
    } catch (error) {
      reportServerFailure('deleteMessageTemplate', error)
      showErrorToast()
    }
  }
  return (
    <ActionButton
      Icon={TrashIcon}
      title={localized('screens.create_template.delete_template')}
      disabled={isLoading}
      onPress={remove}
      testID={testIDs.components.attachmentPickerMenu.deleteTemplateButton}
    />
  )
}
