import { BottomSheetNames } from 'app/components/sheets/bottomSheetNames'
import { SearchExperimentButton } from 'app/screens/Search/SearchExperimentButton'
import { shadowStyles } from 'app/theme/shadowStyles'

/** Lets staff try other values for the list of photos. */
export const IdeasExperimentButton = () => (
  <SearchExperimentButton
    label="Current MiC Configuration"
    sheet={BottomSheetNames.IdeasActivityExperimentValues}
    shadow={{ ...shadowStyles.shadowMd, elevation: 1 }}
  />
)
