import { Box, Button, Label, View } from '../../kit';

/** The way to an event or an offer, with the time that is left. */
export default (
  <View width={92} height={92}>
    <Button name="btn_Icon" skin="ui/hud/btn_1xslb.png" at={[0, 0, 92, 92]} />
    <Label
      name="txt_rank"
      look="white"
      fontSize={20}
      align="center"
      at={[0, 0, 92, 28]}
      sample=""
      visible={false}
    />
    <Box name="box_time" at={[-3, 68, 98, 22]} visible={false}>
      <Label
        glass={[0, 0, 98, 22]}
        name="txt_time"
        fontSize={18}
        align="center"
        at={[0, 0, 98, 21]}
        sample="3天08时"
      />
    </Box>
  </View>
);
