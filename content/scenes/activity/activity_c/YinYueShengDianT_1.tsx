import { Badge, Box, Image, Label, View } from '../../../kit';
import { EventState } from '../../../kit/events';

/** Leads to an event. */
export default (
  <View width={692} height={282}>
    <Box name="box_click" at={[0, 0, 692, 280]} mouseEnabled>
      <Image name="img_pic" skin="ui/yinyueshengdian1/tu_pflb.jpg" at={[0, 0, 692, 280]} />
      <Image name="img_skin" skin="ui/icon/star_24_10.png" at={[424, 14, 250, 250]} />
      <Label
        name="lab_desc"
        look="white"
        color="#ffe27a"
        fontSize={30}
        align="center"
        at={[30, 14, 300, 50]}
        sample="沐晴限定皮肤"
      />
      <EventState width={692} height={280} />
    </Box>
    <Badge name="img_red" at={[648, -4]} />
  </View>
);
