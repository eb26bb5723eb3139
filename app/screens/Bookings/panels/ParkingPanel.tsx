import { BulletList } from 'app/components/text/BulletList'
import { localizeParkingTypes } from 'app/i18n/listingLabels'
import { localized } from 'app/i18n/localized'
import { ParkingLetterIcon } from 'app/icons/namedIcons'
import { ImageLabel } from './ImageLabel'
import { Panel } from './Panel'
import { ShowMore } from './ShowMore'

type Parking = { types?: string[]; description?: string }

export const ParkingPanel = ({ parkingInfo = {} }: { parkingInfo?: Parking }) => (
  <Panel>
    <ImageLabel
      image={<ParkingLetterIcon />}
      label={localized('booking_details.parking_panel.parking')}
    />
    {parkingInfo.types?.map((type) => (
      <BulletList key={type} text={localizeParkingTypes(type) ?? ''} />
    ))}
    <ShowMore text={parkingInfo.description} />
  </Panel>
)
