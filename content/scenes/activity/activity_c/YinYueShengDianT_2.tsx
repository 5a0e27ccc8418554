import { Badge, Box, Image, Label, View } from '../../../kit';
import { EventState } from '../../../kit/events';

/** Leads to the wishes, and shows whom they feature. */
export default (
  <View width={682} height={427}>
    <Box name="box_click" at={[0, 0, 682, 425]} mouseEnabled>
      <Image name="img_pic" skin="ui/yinyueshengdian1/tu_xyzm.jpg" at={[0, 0, 682, 425]} />
      <Image skin="ui/tongyong/night.png" at={[18, 258, 330, 104]} />
      <Image skin="ui/tongyong/head.png" at={[26, 262, 96, 96]} />
      <Image name="img_star" skin="ui/icon/star_24.png" at={[34, 270, 80, 80]} />
      <Image name="img_type" skin="ui/tongyong/tu_sf1.png" at={[130, 266, 42, 42]} />
      <Label look="white" fontSize={24} text="本期明星" at={[180, 266, 150, 42]} />
      <Label
        name="lab_name"
        look="white"
        color="#ffe27a"
        fontSize={34}
        at={[132, 308, 206, 46]}
        sample="沐晴"
      />
      <EventState width={682} height={425} />
    </Box>
    <Badge name="img_red" at={[638, -4]} />
  </View>
);
