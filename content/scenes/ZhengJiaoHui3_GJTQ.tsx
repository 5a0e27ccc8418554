import { Box, Button, Counter, Image, Label, Popup, RichText, Row, View } from '../kit';

/** Cards that move a stock. */
export default (
  <Popup title="红 黑 卡" width={660}>
    <Box height={392}>
      {[0, 1].map((i) => (
        <View name={`view_${i}`} at={[10 + 302 * i, 4, 270, 380]} mouseEnabled>
          <Image name="image_bg" skin={`ui/zhengjiaohui3/tu_gjtq${2 - i}.png`} at={[0, 0, 270, 380]} />
          <Label
            name="label_desc"
            look="white"
            align="center"
            wordWrap
            at={[22, 276, 226, 88]}
            sample={`使用后六弦琴厂将会大幅上${'涨跌'[i]}`}
          />
          <Image
            name="image_select"
            skin="ui/tongyong/wpk_3_xz.png"
            at={[-6, -6, 282, 392]}
            visible={i === 0}
          />
        </View>
      ))}
    </Box>
    <Box height={52}>
      <RichText night name="txt_limit" align="center" at={[116, 0, 360, 52]} sample="今日还可使用：3/5次" />
    </Box>
    <Row justify="center" gap={28}>
      <Counter icon="ui/icon/item_1.png" image="image_cost" label="label_cost" colored sample="50" />
      <Button name="btn_use" label="使 用" />
    </Row>
  </Popup>
);
