import { Box, Button, Image, Label, View } from '../../kit';

/** A place for a show: what is performed there, or what it takes to have it. */
export default (
  <View width={656} height={178} mouseEnabled>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 656, 178]} />
    <Image name="image_sel" skin="ui/tongyong/wpk_3_xz.png" at={[-3, -3, 662, 184]} visible={false} />
    <Image skin="ui/tongyong/inset.png" at={[12, 12, 168, 150]} />
    <Box name="box_venue" at={[0, 0, 656, 178]} mouseThrough>
      <Image name="image_icon" skin="ui/shangyeyanchu1/cg7.png" at={[18, 10, 156, 144]} />
      <Label name="txt_name" fontSize={28} at={[194, 14, 446, 44]} sample="星光商圈·钢琴音乐厅 7级" />
      <Image name="image_item" skin="ui/icon/item_28.png" at={[194, 62, 44, 44]} />
      <Label name="txt_rate" look="price" at={[244, 62, 200, 44]} sample="5/分钟" />
      <Label look="soft" text="剩余" at={[194, 114, 60, 44]} />
      <Label name="txt_time" look="good" fontSize={30} at={[254, 114, 190, 44]} sample="01:32:08" />
    </Box>
    <Box name="box_empty" at={[0, 0, 656, 178]} mouseThrough visible={false}>
      <Image skin="ui/icon/wp_microphone.png" at={[46, 36, 100, 100]} alpha={0.4} />
      <Image name="image_lock" skin="ui/tongyong/tu_suo.png" at={[62, 52, 72, 72]} />
      <Label
        name="txt_desc"
        look="soft"
        fontSize={26}
        at={[194, 44, 250, 88]}
        wordWrap
        sample="暂未占领场馆"
      />
    </Box>
    <Button name="btn_go" label="查 看" skin="small" width={180} at={[458, 68]} />
  </View>
);
