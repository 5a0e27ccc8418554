/*
 * Lays out the guild battle screen as two full-size views under the money bar and tabs, of which
 * the ranking view_jl starts visible and view_shz hidden. Inside view_shz the boxes for before,
 * after and between battles cover the same 720 by 1280 area, and ready alone starts visible, so
 * showing another of them means hiding the current one as well. Names such as label_force and
 * image_logo recur in several containers, so a node has to be looked up from its own container and
 * not from the whole screen.
 */
import { Body, Box, Button, Image, ItemCell, Label, List, MoneyBar, Screen, Tabs, View } from '../kit';
import { GenreTags, guildSample } from '../kit/guildWars';
import { rankSamples } from '../kit/rankings';

/**
 * One panel skin for the three battle boxes and the ranking view, so changing it restyles them
 * all. In this module the name hides the browser's global window, so a property read from it here
 * is read from a string.
 */
const window = 'ui/tongyong/window.png';

/**
 * The slot list gives its edges twice, and the two must agree: 462 + 690 = 1152, which is 128
 * above the bottom of a 1280 high page, so moving it means changing at, top and bottom together.
 * Sixteen sample slots in four columns make four rows. The first eight show an artist on
 * backgrounds 3 to 6 (slot index 5 gives 3 + 5 % 4 = 4), and the rest show the add image on
 * background 0, in line with the sample text 8/16.
 */
const ready = (
  <Box name="box_ready" at={[0, 0, 720, 1280]} top={0} bottom={0} mouseThrough>
    <Image skin={window} at={[14, 176, 692, 214]} />
    <Image name="image_logo" skin="ui/groupIcon/jt_logo1.png" at={[34, 196, 160, 160]} />
    <Label name="label_name" look="heading" at={[214, 190, 250, 52]} sample="星河商会" />
    <Label name="label_lv" look="price" fontSize={26} at={[214, 244, 220, 42]} sample="等级：LV. 4" />
    <Label name="label_star" at={[214, 288, 230, 42]} sample="参战艺人：8/16" />
    <Label name="label_force" at={[214, 332, 240, 42]} sample="参战能力：128.6万" />
    <Label look="soft" text="主题曲风" align="center" at={[468, 204, 210, 40]} />
    <GenreTags at={[474, 248]} />
    <Label look="soft" fontSize={24} text="契合主题，能力更高" align="center" at={[462, 306, 226, 40]} />
    <Label
      night={[160, 398, 400, 52]}
      name="label_time"
      align="center"
      at={[170, 398, 380, 50]}
      sample="将在01时25分后开始"
    />
    <List
      name="list_slot"
      cell="component.JiTuanZhanT_2UI"
      columns={4}
      gap={10}
      at={[18, 462, 684, 690]}
      top={462}
      bottom={128}
      sample={Array.from({ length: 16 }, (_, i) => ({
        label_index: `${i + 1}`,
        box_star: { visible: i < 8 },
        image_add: { visible: i >= 8 },
        image_bg: `ui/jituan_shz/tu_yrpz_${i < 8 ? 3 + (i % 4) : 0}.png`,
        image_star: `ui/icon/star_${9 + i}.png`,
      }))}
    />
    <Box at={[0, 1168, 720, 100]} bottom={12} mouseThrough>
      <Button name="btn_own" label="个人阵容" skin="secondary" at={[110, 4]} />
      <Button name="btn_onekey" label="一键布阵" at={[390, 4]} />
    </Box>
  </Box>
);

/** The best three: the first stands in the middle, a little higher. */
const podium = [
  { x: 244, y: 168 },
  { x: 10, y: 232 },
  { x: 478, y: 232 },
] as const;

/**
 * The podium index becomes view_top1 to view_top3, with the winner 64 higher than the other two.
 * The lower panel hangs from the bottom edge: at height 1280 it spans 710 to 1150, below the
 * podium views, which end at 632, and above the buttons at 1168. label_rank lies over the card of
 * view_my but is its sibling, so it isn't found inside that view. The reward row is centred by its
 * width, 3 * 116 + 98 = 446, so another cell size, step or count needs a new width.
 */
const result = (
  <Box name="box_result" at={[0, 0, 720, 1280]} top={0} bottom={0} mouseThrough visible={false}>
    {podium.map(({ x, y }, i) => (
      <View name={`view_top${i + 1}`} at={[x, y, 232, 400]}>
        <Image skin="ui/tongyong/glow.png" at={[-10, 16, 252, 252]} alpha={0.7} />
        <Image skin={`ui/jingjichang/tu_tai${i + 1}.png`} at={[-4, 192, 240, 96]} />
        <Image name="image_logo" skin={`ui/groupIcon/jt_logo${i + 2}.png`} at={[31, 44, 170, 170]} />
        <Image skin={`ui/tongyong/tu_top${i + 1}.png`} at={[84, 0, 64, 64]} />
        <Image skin={`ui/jingjichang/tu_rdi${i + 3}.png`} at={[4, 264, 224, 116]} />
        <Label
          name="label_name"
          look="white"
          fontSize={28}
          align="center"
          at={[14, 274, 204, 42]}
          sample={guildSample[i]}
        />
        <Label
          name="label_force"
          look="white"
          fontSize={24}
          align="center"
          at={[12, 316, 208, 38]}
          sample="参战能力：86.2万"
        />
      </View>
    ))}
    <Box width={720} height={440} left={0} bottom={130} mouseThrough>
      <Image skin={window} at={[14, 0, 692, 440]} />
      <View name="view_my" at={[34, 20, 652, 140]}>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 652, 140]} />
        <Image name="image_logo" skin="ui/groupIcon/jt_logo1.png" at={[16, 8, 124, 124]} />
        <Label name="label_name" look="heading" at={[158, 18, 270, 52]} sample="星河商会" />
        <Label name="label_force" at={[158, 74, 300, 44]} sample="参战能力：128.6万" />
      </View>
      <Label
        name="label_rank"
        look="price"
        fontSize={40}
        align="center"
        at={[480, 50, 190, 80]}
        sample="第2名"
      />
      <Label look="soft" text="本期奖励" align="center" at={[14, 172, 692, 38]} />
      <Box name="box_reward" width={446} height={104} centerX={0} y={216} mouseThrough>
        {[0, 1, 2, 3].map((i) => (
          <ItemCell name={`grid${i}`} size={98} at={[116 * i, 0]} />
        ))}
      </Box>
      <Image skin="ui/tongyong/inset.png" at={[150, 346, 420, 60]} />
      <Label
        name="label_get_time"
        look="price"
        fontSize={26}
        align="center"
        at={[160, 350, 400, 52]}
        sample="领奖倒计时 45分12秒"
      />
    </Box>
    <Box at={[0, 1168, 720, 100]} bottom={12} mouseThrough>
      <Button name="btn_replay" label="比赛回放" skin="secondary" at={[110, 4]} />
      <Button name="btn_get" label="领取奖励" at={[390, 4]} />
    </Box>
  </Box>
);

/**
 * Holds just a message and the label for the time until the next battle, with no buttons. It comes
 * last of the three boxes in view_shz, so it would lie over ready or result if one of them were
 * left visible. The panel leaves 90 on either side of the 720 wide page.
 */
const rest = (
  <Box name="box_rest" at={[0, 0, 720, 1280]} top={0} bottom={0} mouseThrough visible={false}>
    <Image skin={window} at={[90, 520, 540, 200]} />
    <Label look="heading" text="本期商会战已结束" align="center" at={[110, 546, 500, 60]} />
    <Label name="label_rest" align="center" at={[110, 622, 500, 60]} sample="25分12秒开启商会战" />
  </Box>
);

/** The battle between guilds: who fights, and afterwards how it went. */
export default (
  <Screen
    background="ui/zhandou/bg_battle.jpg"
    money={[
      <MoneyBar at={[16, 12]} />,
      <Tabs name="btn_tab" labels={['商会战', '排行榜']} at={[16, 82, 420, 74]} />,
      <Button name="btn_tip" skin="help" at={[536, 76]} />,
    ]}
  >
    <Body>
      <View name="view_shz" at={[0, 0, 720, 1280]} top={0} bottom={0} mouseThrough visible={false}>
        {ready}
        {result}
        {rest}
      </View>
      <View name="view_jl" at={[0, 0, 720, 1280]} top={0} bottom={0} mouseThrough>
        <Image skin={window} at={[14, 176, 692, 812]} top={176} bottom={292} />
        <List
          name="list_rank"
          cell="component.JiTuanZhanT_1UI"
          columns={1}
          gap={8}
          at={[30, 196, 660, 772]}
          top={196}
          bottom={312}
          sample={rankSamples(6, (rank) => ({ image_logo: `ui/groupIcon/jt_logo${rank}.png` }), [
            'label_rank',
            'image_rank',
          ])}
        />
        <Box name="box_my" width={692} height={156} left={14} bottom={122}>
          <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 156]} />
          <Image name="image_logo" skin="ui/groupIcon/jt_logo1.png" at={[16, 10, 136, 136]} />
          <Label name="label_lv" look="price" fontSize={26} at={[172, 12, 220, 42]} sample="等级：Lv.4" />
          <Label name="label_star" at={[172, 56, 300, 42]} sample="参战艺人：8/16" />
          <Label look="soft" text="参战能力：" at={[172, 100, 130, 42]} />
          <Label name="label_force" look="price" fontSize={26} at={[300, 100, 180, 42]} sample="128.6万" />
          <Label look="heading" fontSize={28} text="我的商会" align="center" at={[490, 50, 180, 56]} />
        </Box>
        <Box at={[0, 1168, 720, 100]} bottom={12} mouseThrough>
          <Button name="btn_preview" label="奖励预览" at={[250, 4]} />
        </Box>
      </View>
    </Body>
  </Screen>
);
