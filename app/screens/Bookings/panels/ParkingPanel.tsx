/*
 * Lists the kinds of parking as bullets, followed by a description that can be expanded.
 */
import { StyleSheet, View } from 'react-native'
import { BulletList } from 'app/components/text/BulletList'
import { localizeParkingTypes } from 'app/i18n/listingLabels'
import { localized } from 'app/i18n/localized'
import { ParkingLetterIcon } from 'app/icons/namedIcons'
import { ImageLabel } from './ImageLabel'
import { Panel } from './Panel'
import { ShowMore } from './ShowMore'

/**
 * Both parts are optional and shown independently of each other.
 */
type Props = { parkingInfo?: { types?: string[]; description?: string } }

/**
 * The nested defaults cover undefined but not null. Without any info the panel still shows its
 * heading. Types serve as keys, so they must not repeat.
 */
export const ParkingPanel = ({ parkingInfo: { types = [], description } = {} }: Props) => (
  <Panel>
    <ImageLabel
      image={<ParkingLetterIcon />}
      label={localized('booking_details.parking_panel.parking')}
    />
    {types.length > 0 && (
      <View style={styles.types}>
        {types.map((type) => (
          <BulletList key={type} text={localizeParkingTypes(type) ?? ''} />
        ))}
      </View>
    )}
    <ShowMore text={description} />
  </Panel>
)

const styles = StyleSheet.create({ types: { marginTop: 6 } })
