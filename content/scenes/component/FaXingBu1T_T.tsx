import { Box, Image, Label, RecordIcon, RichText, View } from '../../kit';

/** A place of the record library: a record, room for the next one, or a lock. */
export default (
  <View width={164} height={204}>
    <Image name="image_bg" skin="ui/faxingbu/tu_zjjd3.png" at={[0, 0, 164, 204]} />
    <Box name="box_info" at={[0, 0, 164, 204]}>
      <RecordIcon name="view_cp" size={132} at={[16, 14]} />
      <Image name="image_state" skin="ui/tongyong/item_pingduan4.png" at={[84, 4, 80, 44]} />
      <RichText name="txt_cp_name" fontSize={24} align="center" at={[8, 148, 148, 40]} sample="霓虹心跳" />
    </Box>
    <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[42, 56, 80, 80]} visible={false} />
    <Label
      name="txt_no_cp"
      look="soft"
      text="暂无唱片"
      align="center"
      at={[8, 78, 148, 40]}
      visible={false}
    />
    <Box name="box_lock" at={[0, 0, 164, 204]} visible={false}>
      <Image skin="ui/tongyong/tu_suo.png" at={[52, 48, 60, 60]} />
      <Label name="txt_name" look="soft" align="center" at={[8, 128, 148, 44]} sample="VIP3解锁" />
    </Box>
  </View>
);
