import { Badge, Box, Button, Label, View } from '../../kit';

/** A contest to enter, and how long its stage lasts. */
export default (
  <View width={692} height={300}>
    <Button name="btn_go" skin="ui/pvp/tu_hb2.jpg" stateNum={1} at={[0, 0, 692, 300]} />
    <Box name="image_remain" at={[20, 236, 400, 48]} mouseEnabled={false} sample={{ visible: false }}>
      <Label
        night={[0, 0, 400, 48]}
        name="txt_remain_time"
        fontSize={24}
        align="center"
        at={[10, 2, 380, 42]}
        sample="海选赛倒计时:2天5时"
      />
    </Box>
    <Badge name="img_red" at={[646, 6]} />
  </View>
);
