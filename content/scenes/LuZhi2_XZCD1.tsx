import { Box, Button, CloseButton, Image, Label, MoneyBar, Page, PolicyBadge, RichText, View } from '../kit';

/** A house where the record can be sold. */
const Venue = ({ i }: { i: number }) => (
  <View name={`view_${i}`} at={[11, 396 + 284 * (i - 1), 698, 270]}>
    <Box name="box_root" at={[0, 0, 698, 270]} middle>
      <Image name="image_bg" skin={`ui/luzhi_xzcd/tu_jq${i}.png`} at={[0, 0, 698, 270]} />
      <Image name="image_eff" skin={`ui/luzhi_xzcd/tu_jq4_${i}.png`} at={[6, 18]} />
      <Image name="image_icon" skin={`ui/luzhi_tongyong/tu_jz${i}.png`} at={[18, 12, 240, 240]} />
      <Image name="image_type" skin={`ui/luzhi_xzcd/tu_jq5_${i}.png`} at={[14, 12]} />
      <Label
        name="label_name"
        look="white"
        fontSize={36}
        at={[284, 22, 390, 54]}
        sample={['街角现场', '城市音乐厅', '星光体育场'][i - 1]}
      />
      <RichText
        name="label_desc"
        look="white"
        color="#e4ecff"
        fontSize={24}
        valign="top"
        at={[284, 82, 390, 72]}
        sample="可容纳5000名粉丝，首场演出气氛热烈"
      />
      <Image skin="ui/tongyong/night.png" at={[292, 180, 172, 52]} />
      <Image name="img_cost_1" skin="ui/icon/item_2.png" at={[284, 178, 56, 56]} />
      <Label name="lab_cost_1" look="white" align="center" at={[342, 180, 116, 50]} sample="2000" />
      <PolicyBadge name="view_zc" scale={0.62} at={[240, 210]} />
      <Button name="btn_zu" label="租 用" skin="small" at={[490, 162, 182, 80]} />
      <Box name="box_limit" at={[490, 162, 182, 80]} visible={false}>
        <Label
          night={[0, 8, 182, 60]}
          name="label_limit"
          color="#ffe27a"
          fontSize={24}
          align="center"
          at={[0, 8, 182, 58]}
          sample="VIP3开启"
        />
      </Box>
      <Box name="box_lock" at={[0, 0, 698, 270]} visible={false}>
        <Image skin="ui/tongyong/veil.png" at={[6, 6, 686, 252]} alpha={0.65} mouseEnabled />
        <Image skin="ui/tongyong/tu_suo.png" at={[98, 44, 80, 80]} />
        <Label
          name="lab_jiesuo"
          look="white"
          fontSize={24}
          align="center"
          at={[14, 128, 248, 44]}
          sample="企业等级12后解锁"
        />
      </Box>
    </Box>
  </View>
);

/** Where the record is sold. */
export default (
  <Page background="ui/luzhi/bg_stage.jpg">
    <Image skin="ui/luzhi/panel_gold.png" at={[11, 170, 698, 212]} />
    <Image skin="ui/luzhi/disc.png" at={[96, 190, 166, 166]} />
    <Image name="image_cp" skin="ui/icon/cp_1.jpg" at={[34, 190, 166, 166]} />
    <Image name="image_style" skin="ui/tongyong/tu_bqqb4.png" at={[278, 190, 76, 40]} />
    <Label
      name="label_name"
      look="white"
      fontSize={32}
      overflow="shrink"
      wordWrap
      at={[366, 176, 218, 68]}
      sample="霓虹心跳"
    />
    <Label
      name="label_desc"
      look="white"
      color="#ffd9e8"
      fontSize={24}
      overflow="shrink"
      at={[278, 240, 410, 40]}
      sample="红灯停，绿灯跳舞。"
    />
    <Image skin="ui/icon/wp_sparkling-heart.png" at={[276, 296, 52, 52]} />
    <Label look="white" fontSize={24} text="粉丝" at={[336, 296, 60, 52]} />
    <Label
      name="label_fans"
      look="white"
      color="#ffe27a"
      fontSize={32}
      at={[400, 296, 280, 52]}
      sample="128.5万"
    />
    <Label
      name="label_score"
      look="white"
      color="#ffe27a"
      fontSize={48}
      align="center"
      at={[588, 180, 110, 60]}
      sample="9.2"
    />
    {[1, 2, 3].map((i) => (
      <Venue i={i} />
    ))}
    <Box name="box_top" at={[0, 0, 720, 160]} mouseThrough>
      <MoneyBar at={[12, 12]} />
      <Label look="title" text="选 择 场 馆" align="center" at={[120, 82, 480, 70]} />
      <CloseButton at={[632, 80]} />
    </Box>
  </Page>
);
