import { ArtistSlot, View } from '../../kit';

/** An artist in a row of small heads. */
export default (
  <View width={88} height={88}>
    <ArtistSlot name="view_star" size={88} at={[0, 0]} sample={{ lab_name: '' }} />
  </View>
);
