import { Body, Box, Button, Counter, Image, ItemCell, Label, Screen } from '../kit';

/** The challenge of the day: what counts, what it can bring, and its button. */
export default (
  <Screen
    title="C 位 挑 战"
    money={[
      <Counter name="box_xhb" icon="ui/icon/item_14.png" label="label_xhb" add at={[16, 12]} sample="860" />,
      <Counter name="box_diamond" icon="ui/icon/item_1.png" label="label_diamond" add at={[226, 12]} />,
      <Button name="btn_tips" skin="help" at={[436, 2]} />,
    ]}
    background="ui/xingguangdadao/bg_gala.jpg"
  >
    <Body>
      <Box name="box_0" at={[0, 200, 720, 330]} mouseThrough>
        <Image skin="ui/xingguangdadao_rk/tu_rk2.jpg" at={[14, 0, 692, 300]} />
      </Box>
      <Box name="box_1" at={[0, 524, 720, 190]} mouseThrough>
        <Image skin="ui/tongyong/card.png" at={[14, 0, 692, 176]} />
        <Label look="soft" fontSize={28} text="今日主题" at={[46, 20, 140, 50]} />
        <Image name="image_attr" skin="ui/tongyong/item_3.png" at={[46, 76, 80, 80]} />
        <Label name="txt_attr" look="heading" fontSize={46} at={[146, 78, 200, 76]} sample="声线" />
        <Box name="box_vip" at={[360, 92, 320, 56]}>
          <Label night={[0, 0, 320, 56]} text="VIP奖励加成" at={[22, 4, 180, 46]} />
          <Label name="txt_vip" look="white" color="#ffe27a" at={[206, 4, 100, 46]} sample="+5%" />
        </Box>
      </Box>
      <Box name="box_2" at={[0, 726, 720, 210]} mouseThrough>
        <Image skin="ui/tongyong/card.png" at={[14, 0, 692, 196]} />
        <Label look="soft" fontSize={28} text="可能获得的奖励" align="center" at={[14, 12, 692, 46]} />
        {[0, 1, 2, 3, 4].map((i) => (
          <ItemCell name={`view_item${i}`} size={104} at={[50 + 129 * i, 68]} />
        ))}
      </Box>
    </Body>
    <Box name="box_bottom" at={[0, 960, 720, 320]} mouseThrough>
      <Button name="btn_band" label="分段奖励" skin="secondary" at={[100, 190]} />
      <Button name="btn_rank" label="排行榜" skin="green" at={[400, 190]} />
      <Button name="btn_challenge" label="开始挑战" width={360} at={[180, 40]} />
      <Image name="image_over" skin="ui/xingguangdadao/tu_wc.png" at={[220, 24]} visible={false} />
    </Box>
  </Screen>
);
