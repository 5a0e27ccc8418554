/*
 * Shows the lot that was won: the item pops up, then the stamp lands beside it while the rays turn
 * behind both. The two animations touch different nodes, so they can run together.
 */
import { type Animation, Box, CloseArea, CloseHint, Image, ItemCell, Label, Page, Ribbon } from '../kit';

/**
 * 600 frames at 30 a second make one turn in 20 seconds.
 */
const shine: Animation = {
  fps: 30,
  auto: true,
  tracks: { 'image_rays.angle': { 0: 0, 600: 360 } },
};

/**
 * The mark waits until frame 14, after the item has reached full size at 10, and rests from 23.
 * The length of 600 then holds the finished picture for about 19 seconds more.
 */
const slam: Animation = {
  fps: 30,
  auto: true,
  length: 600,
  tracks: {
    'box_reward.scale': { 0: 0.2, 10: [1, 'backOut'] },
    'image_sold.alpha': { 0: 0, 14: 0, 17: 1 },
    'image_sold.scale': { 0: 2.4, 14: 2.4, 19: [0.92, 'cubicIn'], 23: 1 },
  },
};

/** The lot is the player's. */
export default (
  <Page animations={{ ani_shine: shine, ani_slam: slam }}>
    <CloseArea />
    <Image name="image_rays" skin="ui/tongyong/rays.png" at={[-40, 190, 800, 800]} middle />
    <Ribbon title="恭 喜 拍 得" at={[110, 300, 500, 96]} />
    <Box name="box_reward" at={[210, 440, 300, 300]} middle>
      <Image skin="ui/shangwubu_jp/tu_zt.png" at={[-20, 190, 340, 190]} />
      <ItemCell name="view_item" size={220} at={[40, 10]} />
    </Box>
    <Image name="image_sold" skin="ui/shangwubu_jp/tu_cj.png" at={[430, 660, 230, 124]} angle={-14} middle />
    <Box name="box_exchange" at={[130, 850, 460, 76]}>
      <Image skin="ui/tongyong/glass.png" at={[0, 0, 460, 76]} />
      <Image skin="ui/icon/item_2.png" at={[28, 10, 54, 54]} />
      <Label look="white" text="已按市价兑换为音乐币" align="center" at={[86, 0, 356, 74]} />
    </Box>
    <CloseHint />
  </Page>
);
