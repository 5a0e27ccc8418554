import { ArtistSlot, Box, Button, Image, ItemCell, Label, PolicyBadge, Window } from '../kit';

/** Somebody famous, what he brings, and who steps up to him. */
export default (
  <Window title="挑 战 信 息" height={1100} background="ui/mingrentiaozhan/bg_carpet.jpg">
    <Box height={330}>
      <Image skin="ui/mingrentiaozhan/tu_kp.png" at={[0, 0, 620, 330]} />
      <Image skin="ui/tongyong/glow.png" at={[20, 30, 230, 280]} alpha={0.8} />
      <Image name="image_ava" skin="" at={[134, 306, 1, 1]} />
      <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[264, 24, 56, 56]} />
      <Label
        name="txt_name"
        look="white"
        color="#ffe27a"
        fontSize={36}
        at={[332, 24, 180, 56]}
        sample="洛依依"
      />
      <PolicyBadge name="view_zc" at={[526, 18]} />
      <Label
        name="txt_introduce"
        look="white"
        stroke={0}
        fontSize={24}
        valign="top"
        wordWrap
        leading={4}
        at={[264, 92, 330, 106]}
        sample="出道即登顶的天籁嗓音，粉丝叫她“小太阳”。"
      />
      <Box at={[264, 206, 330, 50]}>
        <Label look="white" fontSize={26} text="推荐能力" at={[0, 0, 120, 50]} />
        <Label
          name="txt_power"
          look="white"
          color="#8ff0ff"
          fontSize={34}
          at={[128, 0, 190, 50]}
          sample="1.2万"
        />
      </Box>
      <Box at={[264, 258, 330, 50]}>
        <Label look="white" fontSize={26} text="挑战属性" at={[0, 0, 120, 50]} />
        <Image name="image_attr" skin="ui/tongyong/item_3.png" at={[126, 1, 48, 48]} />
        <Label name="txt_attr" look="white" fontSize={28} at={[182, 0, 130, 50]} sample="声线" />
      </Box>
    </Box>
    <Box height={150}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 620, 150]} />
      <Label look="soft" text="挑战奖励" align="center" wordWrap at={[14, 20, 64, 110]} />
      {[0, 1, 2, 3, 4].map((i) => (
        <ItemCell name={`view_item${i}`} size={92} at={[88 + 104 * i, 29]} />
      ))}
    </Box>
    <Box height={330}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 330]} />
      <Label look="heading" text="上阵艺人" at={[24, 14, 200, 56]} />
      <Label name="txt_ability" look="price" align="right" at={[260, 16, 336, 52]} sample="能力：1.5万" />
      {[0, 1, 2, 3, 4].map((i) => (
        <ArtistSlot name={`view_star${i}`} size={108} at={[20 + 118 * i, 92]} />
      ))}
      <Label look="soft" align="center" text="上阵艺人的挑战属性会额外提升能力" at={[20, 268, 580, 44]} />
    </Box>
    <Box height={92}>
      <Button name="btn_onekey" label="一键上阵" skin="secondary" width={250} at={[30, 0]} />
      <Button name="btn_challenge" label="开始挑战" width={250} at={[340, 0]} />
    </Box>
  </Window>
);
