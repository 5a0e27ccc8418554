import { Box, Button, Image, Label, Popup, View } from '../kit';
import { LineupPlace } from '../kit/lineups';

/** Five artists are a little wider than the paper. */
const SIZE = 0.94;

/** A show under way, and who performs there. */
export default (
  <Popup title="演 出 详 情" width={688} padding={[84, 14, 36, 14]}>
    <Box height={184}>
      <View name="view_venue" view="kit.VenueCardUI" scale={SIZE} at={[1, 0]} />
    </Box>
    <Box height={56}>
      <Label
        name="txt_force"
        look="price"
        fontSize={30}
        align="center"
        at={[130, 0, 400, 52]}
        sample="能力：12.8万"
      />
    </Box>
    <Box height={164}>
      <Box name="box_team" scale={SIZE} at={[1, 0, 700, 168]} mouseThrough>
        {[0, 1, 2, 3, 4].map((i) => (
          <LineupPlace name="view_star" i={i} x={14} y={0} />
        ))}
      </Box>
    </Box>
    <Box height={96}>
      <Button name="btn_sure" label="结束演出" width={260} at={[200, 0]} />
      <Image name="image_group" skin="ui/shangyeyanchu1/tu_tsh.png" at={[150, 12, 360, 70]} visible={false} />
    </Box>
  </Popup>
);
