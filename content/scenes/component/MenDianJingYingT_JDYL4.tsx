import { Box, Image, ItemStars, Label, RecordIcon, RichText, View } from '../../kit';

/** A shelf of a store, with the record that sells there. */
export default (
  <View width={656} height={150}>
    <Image skin="ui/tongyong/card.png" at={[8, 0, 640, 146]} />
    <Box name="box_info" at={[0, 0, 656, 150]}>
      <RecordIcon name="view_cp" size={110} at={[26, 16]} />
      <RichText name="txt_name" fontSize={28} at={[152, 12, 280, 42]} sample="霓虹心跳" />
      <ItemStars name="view_star" scale={0.9} at={[152, 56]} />
      <RichText name="txt_sale" fontSize={24} at={[152, 94, 330, 38]} sample="销量：12.8万 (+3200)" />
      <Image name="image_rate" skin="ui/mendianjingying/tu_tskj1.png" at={[518, 18, 104, 46]} />
    </Box>
    <Box at={[484, 78, 156, 48]}>
      <Image name="image_label" skin="ui/tongyong/tu_bq5.png" at={[50, 0, 92, 48]} visible={false} />
      <Box name="box_star" at={[0, 10, 156, 28]}>
        {[0, 1, 2, 3, 4, 5].map((i) => (
          <Image name={`star${i}`} skin="ui/tongyong/xing1_1.png" at={[26 * i, 0, 27, 27]} />
        ))}
      </Box>
      <Label name="txt_none" look="soft" text="不限" align="right" at={[36, 4, 108, 40]} visible={false} />
    </Box>
    <Label
      name="txt_empty"
      look="soft"
      fontSize={28}
      text="空闲货架"
      align="center"
      at={[26, 0, 440, 146]}
      visible={false}
    />
    <Image name="image_lock" skin="ui/tongyong/tu_suo.png" at={[296, 38, 64, 64]} visible={false} />
  </View>
);
