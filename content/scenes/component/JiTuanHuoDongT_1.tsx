import { Badge, Box, Image, Label, View } from '../../kit';

/** Something that the guild does together. */
export default (
  <View width={640} height={288}>
    <Box name="box_view" at={[0, 0, 640, 288]} mouseEnabled>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 640, 288]} />
      <Image name="image_bg" skin="ui/jituan_shhd/tu_yx.jpg" at={[10, 9, 620, 262]} />
      <Label
        night={[18, 206, 604, 56]}
        name="label_desc"
        fontSize={25}
        align="center"
        at={[30, 208, 580, 52]}
        sample="全体成员共享火锅，食材越丰盛，奖励越好！"
      />
      <Box name="box_tip" at={[300, 18, 292, 46]}>
        <Label
          night={[0, 0, 292, 46]}
          name="label_tip"
          color="#ffe27a"
          fontSize={24}
          align="center"
          at={[8, 0, 276, 44]}
          sample="需由会长、副会长开启"
        />
      </Box>
      <Badge name="img_red" at={[598, 4]} />
    </Box>
  </View>
);
