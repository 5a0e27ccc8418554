import { Box, Button, Image, Label, Popup } from '../kit';

/** How many contracts the company has now. */
export default (
  <Popup title="现有合同">
    <Box height={230}>
      <Image skin="ui/tongyong/glow.png" at={[60, 0, 230, 230]} />
      <Image skin="ui/icon/item_32.png" at={[90, 30, 170, 170]} />
      <Box name="box_count" at={[290, 50, 200, 130]} middle>
        <Label name="txt_count" look="price" fontSize={64} at={[0, 0, 200, 130]} sample="X12" />
      </Box>
    </Box>
    <Box height={170}>
      <Label
        name="label_tip"
        wordWrap
        align="center"
        text="合同已达上限，快去商务部谈一谈合作吧！"
        at={[0, 0, 552, 72]}
      />
      <Label
        name="txt_hint"
        look="soft"
        align="center"
        text="商务合同可以用来寻找合作品牌~"
        at={[0, 30, 552, 60]}
        visible={false}
      />
      <Button name="btn_sure" label="立即前往" at={[166, 78]} />
    </Box>
  </Popup>
);
