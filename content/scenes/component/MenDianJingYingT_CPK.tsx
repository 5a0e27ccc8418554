import { Box, Button, Image, ItemStars, RecordIcon, RichText, View } from '../../kit';

/** A record that can go onto a shelf, or the store that has it already. */
export default (
  <View width={620} height={138}>
    <Button name="btn_select" skin="ui/tongyong/clear.png" at={[0, 0, 620, 138]} visible={false} />
    <Box name="box_root" at={[0, 0, 620, 138]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 138]} />
      <RecordIcon name="view_cp" size={106} at={[16, 14]} />
      <RichText name="txt_name" fontSize={28} at={[140, 10, 230, 44]} sample="夏夜晚风" />
      <Image name="image_label" skin="ui/tongyong/tu_bq4.png" at={[376, 10, 84, 42]} />
      <ItemStars name="view_star" scale={0.85} at={[140, 54]} />
      <RichText name="txt_sale" at={[140, 90, 190, 40]} sample="销量：1.2万" />
      <RichText name="txt_add" at={[334, 90, 200, 40]} sample="(+2400)" />
      <Image name="image_state" skin="ui/tongyong/item_pingduan3.png" at={[516, 46, 92, 46]} />
    </Box>
    <Box name="box_shop" at={[330, 88, 190, 44]} visible={false}>
      <RichText
        night={[0, 0, 190, 42]}
        name="txt_shop"
        fontSize={24}
        align="center"
        at={[6, 0, 178, 40]}
        sample="街角唱片铺"
      />
    </Box>
    <Image name="image_sel" skin="ui/mendianjingying/tu_xk.png" at={[0, 0, 620, 138]} visible={false} />
  </View>
);
