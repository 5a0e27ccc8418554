/*
 * Lays out three face-down cards over a shared glow, with a prompt above and a description, a cost
 * and two buttons below.
 */
import { Box, Button, Counter, Image, Label, Page, View } from '../kit';

/**
 * Rises to -10 at frame 15 + 5 * i and is back at 0 by frame 40. Keep i below 5: at 5 both keys
 * are 40, the later one wins and the movement vanishes.
 */
const float = (i: number) => ({ 0: 0, [15 + 5 * i]: -10, 40: 0 });
/**
 * The cycle lasts 2 seconds, and both tracks end on their starting values, so it can repeat
 * without a jump.
 */
const hover = {
  fps: 20,
  auto: true,
  tracks: { 'image_light.alpha': { 0: 0.5, 20: 1, 40: 0.5 }, 'image_light.dy': float(0) },
} as const;

/** Three cards, one of which tells the luck of the day. */
export default (
  <Page background="ui/xingguangdadao/bg_night.jpg" animations={{ ani1: hover }}>
    <Box name="box_cards" at={[0, 0, 720, 1280]} mouseThrough>
      <Image name="image_light" skin="ui/tongyong/glow.png" at={[60, 290, 600, 620]} />
      <Label
        night={[40, 220, 640, 76]}
        name="txt_title"
        fontSize={32}
        align="center"
        at={[60, 224, 600, 66]}
        sample="点击翻开一张卡牌查看今日运势加成"
      />
      {[0, 1, 2].map((i) => (
        <View
          name={`view_card_${i}`}
          at={[16 + 236 * i, 440, 220, 300]}
          pivotX={110}
          pivotY={150}
          mouseEnabled
        >
          <Image name="image_card" skin="ui/xingguangdadao/tu_ka0.jpg" at={[0, 0, 220, 300]} />
        </View>
      ))}
      <Label
        name="txt_desc"
        look="white"
        color="#ffe27a"
        fontSize={30}
        align="center"
        at={[60, 770, 600, 60]}
        sample="消除方块的得分提高20%"
      />
      <Box name="box_btn" at={[0, 870, 720, 190]} mouseThrough>
        <Counter icon="ui/icon/item_1.png" label="txt_cost" colored at={[112, 0]} sample="20" />
        <Button name="btn_change" label="换一张" skin="secondary" at={[100, 70]} />
        <Button name="btn_confirm" label="就是它" at={[400, 70]} />
      </Box>
    </Box>
  </Page>
);
