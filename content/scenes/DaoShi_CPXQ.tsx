import { Box, Button, Image, Label, List, Popup, RichText } from '../kit';
import { Collection, Value } from '../kit/collection';

/** A collection that a tutor wears. */
export default (
  <Popup title="藏 品 详 情" width={640} height={880} padding={0}>
    <Box width={640} height={880}>
      <Image skin="ui/tongyong/rays.png" at={[160, 50, 320, 320]} alpha={0.7} />
      <Collection size={220} at={[210, 96]} />
      <Label
        name="txt_name"
        look="heading"
        fontSize={34}
        align="center"
        at={[70, 326, 500, 52]}
        sample="Lv.12 百年小提琴"
      />
      <Value at={[250, 384]} width={200} />
      <Box name="box_group" at={[28, 440, 584, 84]}>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 584, 84]} />
        <RichText
          name="txt_group"
          align="center"
          at={[16, 20, 552, 44]}
          sample="「黄金年代」音准+600(未激活)"
        />
      </Box>
      <Image skin="ui/tongyong/inset.png" at={[28, 538, 584, 196]} />
      <Label look="heading" fontSize={26} text="可佩戴该藏品的导师" at={[48, 546, 400, 44]} />
      <Box name="box_heads" at={[40, 604, 560, 110]}>
        <List
          name="list"
          cell="kit.HeadUI"
          direction="horizontal"
          gap={30}
          at={[0, 0, 560, 110]}
          sample={5}
        />
      </Box>
      <Label
        name="txt_tip"
        look="soft"
        align="center"
        text="您暂无可佩戴该藏品的导师"
        at={[40, 626, 560, 48]}
        visible={false}
      />
      <Button name="btn_replace" label="更 换" skin="secondary" middle at={[62, 756, 240, 96]} />
      <Button name="btn_streng" label="强 化" middle at={[338, 756, 240, 96]} />
    </Box>
  </Popup>
);
