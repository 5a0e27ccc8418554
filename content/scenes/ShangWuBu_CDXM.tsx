import { Box, BrandCard, Button, Counter, Image, ItemCell, Label, Popup } from '../kit';

/** A brand that would like to work with the company. */
export default (
  <Popup title="发现品牌" width={688} padding={[76, 18, 36, 18]}>
    <Box height={384}>
      <BrandCard name="view_brand" size={[652, 384]} at={[0, 0]} />
      <Image skin="ui/tongyong/inset.png" at={[272, 240, 362, 120]} />
      {[0, 1, 2].map((i) => (
        <ItemCell name={`view_item${i}`} size={92} at={[286 + 114 * i, 253]} />
      ))}
    </Box>
    <Label look="soft" align="center" text="接受合作后，即可开始筹备代言广告" height={40} />
    <Box height={160}>
      <Counter
        image="image_cost"
        icon="ui/icon/item_1.png"
        label="txt_cost"
        colored
        at={[72, 0]}
        sample="20"
      />
      <Button name="btn_seek" label="再 找 找" skin="secondary" width={240} at={[50, 62]} />
      <Button name="btn_accept" label="接受合作" skin="green" width={260} at={[342, 62]} />
    </Box>
  </Popup>
);
