import { Box, CloseArea, CloseHint, Icon, Image, Label, Page } from '../kit';

/** A promotion is over: what the stores have sold by it. */
export default (
  <Page>
    <CloseArea />
    <Box name="box_root" at={[60, 440, 600, 330]} mouseThrough>
      <Image skin="ui/tongyong/rays.png" at={[60, -150, 480, 480]} alpha={0.8} />
      <Icon picture="megaphone" size={170} at={[215, -70]} />
      <Image skin="ui/tongyong/card.png" at={[0, 110, 600, 190]} />
      <Label look="heading" text="宣传结束！" align="center" at={[20, 130, 560, 56]} />
      <Label
        name="txt_sale"
        look="price"
        fontSize={38}
        align="center"
        at={[20, 200, 560, 66]}
        sample="门店总销量：+2.4万"
      />
    </Box>
    <CloseHint />
  </Page>
);
