import { Box, Image, ItemCell, Label, View } from '../../kit';

/** A famous song on offer. */
export default (
  <View width={692} height={176}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 176]} />
    <Image skin="ui/tongyong/pzk_yr7.png" at={[14, 10, 146, 146]} />
    <Image name="img_head" skin="ui/huanqiuxunhuisai_mq/tu_mq7.jpg" at={[22, 18, 130, 130]} />
    <Image name="img_quality" skin="ui/tongyong/pzk_yr4.png" at={[14, 10, 146, 146]} />
    <Image name="img_vip" skin="ui/huanqiuxunhuisai_mq/tu_vip.png" at={[14, 8]} visible={false} />
    <Label name="lab_name" look="heading" fontSize={30} at={[176, 10, 290, 44]} sample="富士山下的信" />
    <Label name="lab_exp" look="good" fontSize={24} at={[176, 52, 180, 34]} sample="挑战分+12" />
    <Label
      night={[476, 14, 200, 40]}
      name="lab_force"
      fontSize={24}
      align="center"
      at={[480, 14, 192, 40]}
      sample="推荐能力:12.8万"
    />
    {[0, 1, 2, 3].map((i) => (
      <ItemCell name={`item${i}`} size={72} at={[176 + 82 * i, 90]} />
    ))}
    <Label look="soft" text="通过率" align="center" at={[530, 62, 146, 34]} />
    <Label name="lab_rate" look="price" fontSize={46} align="center" at={[530, 92, 146, 62]} sample="85%" />
    <Image
      name="img_sel"
      skin="ui/huanqiuxunhuisai_mq/tu_xz.png"
      at={[-4, -4, 700, 184]}
      mouseEnabled={false}
      visible={false}
    />
    <Box name="box_lock" at={[0, 0, 692, 170]} mouseEnabled={false} visible={false}>
      <Image skin="ui/tongyong/night.png" at={[2, 2, 688, 166]} alpha={0.84} />
      <Image skin="ui/tongyong/tu_suo.png" at={[230, 52, 66, 66]} />
      <Label name="lab_lock" look="white" fontSize={34} at={[312, 56, 300, 58]} sample="vip5后解锁" />
    </Box>
  </View>
);
