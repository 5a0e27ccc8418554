/*
 * Holds the choice of a presale plan and the show that follows it in one page, as two full-size
 * layers of which only box_QY starts visible. Inside box_YS the three shows fill the same
 * rectangle and only box_1 starts visible, so going on with plan 2 or 3 takes hiding box_1 as well
 * as showing the chosen box. The number of a plan runs from 1 to 3 and indexes lists of three
 * entries, so a fourth plan would put "undefined" into a picture name. The buy and free buttons of
 * a plan also share one place, with the free one hidden at first.
 */
import { Box, Button, Image, Label, Page, Panel, PolicyBadge, RichText, View } from '../kit';

/** A way to make the record known before it is sold. */
const Plan = ({ i }: { i: number }) => (
  <View name={`view_${i}`} at={[11, 200 + 316 * (i - 1), 698, 300]}>
    <Image
      name="image_bg"
      skin={`ui/luzhi_cpys/tu_cpys5${['', '_1', '_2'][i - 1]}.png`}
      at={[0, 0, 698, 300]}
    />
    <Image name="image_icon" skin={`ui/luzhi_cpys/tu_mt${i}.jpg`} at={[18, 18, 250, 178]} />
    <Image name="image_type" skin={`ui/luzhi_cpys/tu_cpys6_${i}.png`} at={[12, 10]} />
    <Label
      name="label_name"
      look="white"
      fontSize={30}
      align="center"
      at={[18, 200, 250, 46]}
      sample={['街头海报', '电台专访', '全网直播'][i - 1]}
    />
    <Box name="box_star" at={[280, 12, 405, 140]}>
      {[1, 2, 3].map((n) => (
        <Panel name={`panel_star${n}`} at={[135 * (n - 1), 0, 128, 136]} mouseEnabled={false}>
          <Image name={`image_star${n}`} skin={`ui/icon/star_${n * 4}.png`} at={[0, 6, 128, 128]} />
        </Panel>
      ))}
    </Box>
    <RichText
      name="label_desc"
      look="white"
      color="#ffe27a"
      fontSize={26}
      at={[284, 152, 400, 40]}
      sample="预售销量+15%"
    />
    <Label name="label_ch" look="white" fontSize={24} at={[284, 190, 400, 40]} sample="最多获得2个称号" />
    <PolicyBadge name="view_zc" scale={0.7} at={[20, 224]} />
    <Box name="box_price" at={[284, 234, 180, 52]}>
      <Image skin="ui/tongyong/night.png" at={[6, 2, 168, 48]} />
      <Image name="image_price" skin="ui/icon/item_2.png" at={[0, 0, 52, 52]} />
      <Label name="label_price" look="white" align="center" at={[54, 2, 112, 46]} sample="2000" />
    </Box>
    <Button name="btn_buy" label="选 择" skin="small" at={[490, 216, 180, 74]} />
    <Button name="btn_free" label="免 费" skin="small_green" at={[490, 216, 180, 74]} visible={false} />
  </View>
);

/**
 * The sleeve appears in all three shows at the same spot, and the number keeps its names apart,
 * since the shows live in one page. Its centre is (360, 190) within the show. That is also the
 * centre of the 380 wide disc and of the 280 wide frame in shows 1 and 3, so the sleeve has an
 * even margin of 10 inside the frame. Moving it here means moving those two by the same amount.
 */
const cover = (n: number) => (
  <Image name={`image_icon${n}`} skin="ui/icon/cp_1.jpg" at={[230, 60, 260, 260]} middle />
);
/**
 * Shows count from 1 but the trophies within them from 0, so the second show has view_jb2_0 to
 * view_jb2_3. The step of 176 puts them at x 11, 187, 363 and 539. Their y of 560 is measured from
 * the show's box, which itself starts at 160, so they stand at 720 on the page. That leaves 20
 * below the text band of shows 1 and 2, which ends at 540, and 10 below panel_dm in show 3, which
 * ends at 550.
 */
const trophies = (n: number) =>
  [0, 1, 2, 3].map((i) => <View name={`view_jb${n}_${i}`} view="kit.TrophyUI" at={[11 + 176 * i, 560]} />);

/** The media that the player has chosen: a poster, a radio studio, a live show. */
const shows = [
  <Box name="box_1" at={[0, 160, 720, 960]} mouseThrough>
    <Image skin="ui/luzhi/disc.png" at={[170, 0, 380, 380]} />
    {cover(1)}
    <Box name="box_cp1" at={[220, 50, 280, 280]} mouseThrough>
      <Image skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 280, 280]} />
    </Box>
    <Image skin="ui/tongyong/reward.png" at={[0, 410, 720, 130]} />
    <RichText
      name="label_desc1"
      look="white"
      fontSize={28}
      at={[42, 424, 640, 100]}
      sample="星光音乐的新歌《霓虹心跳》贴满了街头！"
    />
    {trophies(1)}
  </Box>,
  <Box name="box_2" at={[0, 160, 720, 960]} visible={false} mouseThrough>
    <Image skin="ui/icon/wp_radio.png" at={[30, 110, 220, 220]} />
    {cover(2)}
    <Image skin="ui/icon/wp_studio-microphone.png" at={[480, 110, 210, 210]} />
    <Image skin="ui/tongyong/reward.png" at={[0, 410, 720, 130]} />
    <RichText
      name="label_desc2"
      look="white"
      fontSize={28}
      at={[42, 424, 640, 100]}
      sample="主播说：《霓虹心跳》让人想跳舞！"
    />
    {trophies(2)}
  </Box>,
  <Box name="box_3" at={[0, 160, 720, 960]} visible={false} mouseThrough>
    <Image skin="ui/luzhi/disc.png" at={[170, 0, 380, 380]} />
    {cover(3)}
    <Box name="box_cp3" at={[220, 50, 280, 280]} mouseThrough>
      <Image skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 280, 280]} />
    </Box>
    <Image name="image_zb" skin="ui/icon/wp_television.png" at={[30, 33, 130, 130]} />
    <Panel name="panel_dm" at={[16, 330, 460, 220]} mouseEnabled={false} />
    {trophies(3)}
  </Box>,
];

/** The record is made known: choose how, and see what comes of it. */
export default (
  <Page background="ui/luzhi/bg_gold.jpg">
    <Box name="box_QY" at={[0, 0, 720, 1280]} mouseThrough>
      <Image skin="ui/tongyong/band.png" at={[0, 70, 720, 84]} />
      <Label look="title" text="唱 片 预 售" align="center" at={[0, 74, 720, 72]} />
      {[1, 2, 3].map((i) => (
        <Plan i={i} />
      ))}
    </Box>
    <Box name="box_YS" at={[0, 0, 720, 1280]} visible={false} mouseThrough>
      <Image skin="ui/luzhi/crowd.png" at={[0, 920, 720, 560]} />
      {shows}
      <Button name="btn_skip" label="跳 过" skin="small_blue" at={[566, 1180]} />
    </Box>
    <Box name="box_tips" at={[0, 500, 720, 260]} visible={false} mouseThrough>
      <Image skin="ui/icon/npc_2.png" at={[0, 20, 229, 229]} />
      <Box name="image_headTips" at={[226, 50, 470, 150]} middle>
        <Image skin="ui/luzhi/speech.png" at={[0, 0, 470, 150]} />
        <Label
          name="label_headTips"
          fontSize={28}
          wordWrap
          align="center"
          at={[24, 12, 422, 118]}
          sample="好酒也怕巷子深，先给唱片造造势吧！"
        />
      </Box>
    </Box>
  </Page>
);
