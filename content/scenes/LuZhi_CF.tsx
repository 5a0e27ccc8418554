/*
 * Offers two ways to go on with a finished record as cards side by side, with one pair of buttons
 * below for both. The cards only carry the choice, and btn_sure has to act on the one that is
 * marked. The two cards and their gap take 290 + 20 + 290 = 600 of the 680 wide popup.
 */
import { Box, Button, Image, Label, Popup, RichText, Row, View } from '../kit';

/**
 * Both cards use the same child names, so a child has to be looked up through view_1 or view_2.
 * The first starts with the frame shown, and moving the choice means hiding one frame and showing
 * the other. The frame begins 6 outside the card and is 12 wider, so it shows on both sides.
 */
const Mode = ({ i }: { i: 1 | 2 }) => (
  <View name={`view_${i}`} width={290} height={420}>
    <Image skin={`ui/tongyong/card_${i === 1 ? 'blue' : 'pink'}.png`} at={[0, 0, 290, 420]} />
    <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-6, -6, 302, 430]} visible={i === 1} />
    <Image skin={`ui/icon/wp_${i === 1 ? 'airplane' : 'control-knobs'}.png`} at={[80, 22, 130, 130]} />
    <Label
      name="label_title"
      look="heading"
      align="center"
      at={[10, 156, 270, 48]}
      sample={i === 1 ? '海外发行' : '歌曲合成'}
    />
    <Label name="label_effect" look="price" align="center" at={[10, 206, 270, 42]} sample="销量大幅提升" />
    <Label
      name="label_desc"
      look="soft"
      wordWrap
      align="center"
      at={[18, 252, 254, 76]}
      sample="可获得大量海外粉丝"
    />
    <RichText
      name="label_count"
      fontSize={24}
      align="center"
      at={[6, 344, 278, 44]}
      sample="今日剩余次数：2/3"
    />
    <Image name="image_nd" skin="ui/luzhi_cf/tu_nd.png" at={[196, 8]} visible={i === 2} />
    <Image name="image_lock" skin="ui/tongyong/tu_suo.png" at={[105, 50, 80, 80]} visible={false} />
  </View>
);

/** A good record goes abroad, or into the mixer. */
export default (
  <Popup title="发 行 方 式" width={680}>
    <Box name="image_word" height={100} middle>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 612, 100]} />
      <RichText
        name="label_content"
        align="center"
        at={[16, 6, 580, 88]}
        sample="由于本次录制评级达到了经典，唱片霓虹心跳可选择之后的发行方式"
      />
    </Box>
    <Row justify="center" gap={20}>
      <Mode i={1} />
      <Mode i={2} />
    </Row>
    <Row justify="center" gap={40}>
      <Button name="btn_cancel" label="放 弃" skin="secondary" />
      <Button name="btn_sure" label="确 定" />
    </Row>
  </Popup>
);
