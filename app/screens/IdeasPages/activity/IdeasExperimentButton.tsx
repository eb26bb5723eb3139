import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { SearchExperimentButton } from 'app/screens/Search/SearchExperimentButton'
import { shadowStyles } from 'app/theme/shadowStyles'

/** Opens the settings of the photo list, for staff. */
export const IdeasExperimentButton = () => (
  <SearchExperimentButton
    label="Current MiC Configuration"
    sheet={BottomSheetNames.IdeasActivityExperimentValues}
    shadow={{ ...shadowStyles.shadowMd, elevation: 1 }}
  />
)
