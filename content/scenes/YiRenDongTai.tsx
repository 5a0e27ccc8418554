/*
 * Builds one screen with two tabs from pieces defined as constants. invitation and goers go into
 * trips, detail goes into honours, and both tab views fill the same box_tab below the header,
 * where view_nick starts hidden so that the trips show first. The pieces are evaluated once, from
 * top to bottom, as the module loads, so each constant has to stand above the piece that uses it.
 * Alternative states are laid over one another, with one of them hidden at first.
 */
import {
  ArtistStars,
  Body,
  Box,
  Button,
  Counter,
  Icon,
  Image,
  Label,
  List,
  MoneyBar,
  RichText,
  Screen,
  Tabs,
  View,
} from '../kit';

/**
 * Background of the larger blocks, such as the goers, the notice for no invitations and the parts
 * of the title detail.
 */
const card = 'ui/tongyong/card.png';
/**
 * Background of smaller areas within a block: the reward strip, the three artist slots and the
 * limits in box_up.
 */
const inset = 'ui/tongyong/inset.png';
/**
 * Has no slash at the end, so each use adds its own, as in `${art}/tu_wc.png`.
 */
const art = 'ui/yirendongtai';

/**
 * The order ties each picture to its label and its sample: the second one goes with lab_reward_1
 * and 'x 9', at x 252. The last box ends at 654, just inside the strip, which ends at 666. A
 * fourth picture would have no sample and would start at 664, running past the right edge of the
 * invitation.
 */
const rewards = [
  'ui/icon/wp_busts-in-silhouette.png',
  'ui/icon/wp_page-with-curl.png',
  'ui/icon/item_32.png',
];

/** The release that a trip comes from, and where it leads. */
const invitation = (
  <Box at={[14, 0, 692, 372]}>
    <Image name="img_di" skin={`${art}/tu_pz5.png`} at={[0, 0, 692, 372]} />
    <Image name="img_quality" skin="ui/tongyong/pzk_yr5.png" at={[4, 3, 684, 360]} />
    <Image name="image_cp_icon" skin="ui/icon/cp_9.jpg" at={[30, 30, 150, 150]} />
    <Image name="img_level" skin="ui/tongyong/item_pingduan4.png" at={[92, 20, 92, 46]} />
    <Label look="soft" text="发行唱片" at={[204, 34, 130, 36]} />
    <Label name="lab_cp_name" at={[204, 68, 300, 40]} sample="夏夜的风" />
    <Label name="lab_name" look="heading" fontSize={40} at={[204, 118, 340, 60]} sample="草地音乐节" />
    <Label
      name="lab_des"
      wordWrap
      leading={8}
      valign="top"
      at={[34, 196, 624, 80]}
      sample="三万人坐在草地上等天黑。听说压轴的位置还空着！"
    />
    <Image skin={inset} at={[26, 284, 640, 60]} />
    {rewards.map((skin, i) => (
      <Box at={[46 + 206 * i, 284, 196, 60]}>
        <Image skin={skin} at={[0, 6, 48, 48]} />
        <Label
          name={`lab_reward_${i}`}
          look="price"
          at={[56, 4, 136, 52]}
          sample={['x 1.2万', 'x 9', 'x 2'][i]}
        />
      </Box>
    ))}
    <Button name="btn_give_up" label="放 弃" skin="small_blue" at={[532, 24]} />
  </Box>
);

/** Who goes: two of those who sing the record, and a guest. */
const goers = (
  <Box at={[14, 384, 692, 354]}>
    <Image skin={card} at={[0, 0, 692, 354]} />
    <Label look="heading" text="出席艺人" at={[30, 14, 200, 52]} />
    <Button name="btn_sz" label="一键上阵" skin="small_green" width={160} at={[500, 12]} />
    <Box name="box_star" at={[56, 84, 580, 182]}>
      {[0, 1, 2].map((i) => (
        <Box name={`box_star_${i}`} at={[205 * i, 0, 170, 170]}>
          <Image skin={inset} at={[0, 0, 170, 170]} />
          <Image
            name={`img_star_${i}`}
            skin={i < 2 ? `ui/icon/star_${15 + i}.png` : ''}
            at={[10, 10, 150, 150]}
          />
          <Image
            name={`img_add_${i}`}
            skin="ui/tongyong/tu_jia1.png"
            at={[49, 49, 72, 72]}
            visible={i === 2}
            mouseEnabled={false}
          />
        </Box>
      ))}
      <Image name="img_ty" skin={`${art}/tu_ty.png`} at={[453, 140, 84, 42]} />
    </Box>
    <Label
      name="txt_active_tip"
      look="soft"
      align="center"
      wordWrap
      at={[24, 268, 644, 76]}
      sample="只能派遣参与录制的艺人，特邀艺人出席不受限制但需消耗邀请函"
    />
  </Box>
);

/**
 * box_active holds the current trip and box_empty, hidden at first, the notice for when there is
 * none. In box_go the cost and btn_cost_go share their space with btn_get and img_finish, which
 * start hidden. box_click reaches far above and below the view to catch clicks, and it too starts
 * hidden. box_tip comes after it, so it is drawn on top, but takes no mouse input: with both
 * shown, a click on the tip reaches box_click.
 */
const trips = (
  <View name="view_guest" x={0} width={720} top={0} bottom={0} mouseThrough>
    <Box at={[14, 0, 692, 74]}>
      <Label glass={[0, 0, 692, 74]} text="待参加" at={[24, 0, 100, 72]} />
      {[0, 1, 2, 3, 4].map((i) => (
        <Image
          name={`image_today_target_${i}`}
          skin={`${art}/tu_jd${i < 3 ? 2 : 1}.png`}
          at={[122 + 64 * i, 11, 52, 52]}
        />
      ))}
      <Button name="img_tips" skin="help" scale={0.9} at={[610, 2]} />
    </Box>
    <Box name="box_active" x={0} width={720} height={856} top={86}>
      {invitation}
      {goers}
      <Box name="box_go" at={[14, 752, 692, 104]} mouseThrough>
        <Counter
          name="box_cost"
          icon="ui/icon/wp_incoming-envelope.png"
          image="img_cost_1"
          label="txt_cost"
          colored
          at={[96, 14]}
          sample="3"
        />
        <Button name="btn_cost_go" label="出 发" skin="green" width={280} at={[320, 0]} />
        <Button name="btn_get" label="继 续" skin="green" width={360} at={[166, 0]} visible={false} />
        <Image name="img_finish" skin={`${art}/tu_wc.png`} at={[236, -18, 220, 120]} visible={false} />
      </Box>
    </Box>
    <Box name="box_empty" x={0} width={720} height={420} centerY={-40} visible={false}>
      <Image skin={card} at={[90, 0, 540, 380]} />
      <Icon picture="incoming-envelope" size={150} at={[285, 36]} />
      <Label look="heading" align="center" text="暂时没有新的邀请" at={[110, 206, 500, 52]} />
      <Label
        look="soft"
        align="center"
        wordWrap
        text="发行唱片以后，参与录制的艺人会收到各种活动的邀请。"
        at={[140, 264, 440, 84]}
      />
    </Box>
    <Box name="box_act_fans" at={[0, 0, 10, 10]} visible={false} />
    <Label
      name="lab_go"
      look="white"
      underline
      align="center"
      text="前往市场部发行唱片，获得更多动态"
      x={110}
      width={500}
      height={72}
      bottom={70}
      mouseEnabled
    />
    <Box name="box_click" x={0} y={-400} width={720} height={2000} mouseEnabled visible={false} />
    <Box name="box_tip" at={[106, 84, 600, 250]} visible={false} mouseEnabled={false}>
      <Label
        night={[0, 0, 600, 250]}
        fontSize={24}
        wordWrap
        leading={8}
        text="发行唱片会带来艺人动态。派艺人出席，可以获得粉丝、奖状和商务合同。上阵的艺人越多、品质越高，粉丝涨得越快。动态存满以后，要先完成一些才能继续发行唱片。"
        at={[28, 14, 544, 222]}
      />
    </Box>
  </View>
);

/** What the next title takes. */
const Limits = ({ name, y }: { name: string; y: number }) => (
  <>
    {[0, 1].map((i) => (
      <RichText
        name={`${name}${i}`}
        align="center"
        at={[40, y + 44 * i, 612, 40]}
        sample="粉丝群体：1.2万/2.5万人"
      />
    ))}
  </>
);

/**
 * Turns a title number into its picture: title(4) gives ui/chengjiu/tu_ch4.png. It is called while
 * detail is being built, so it must be defined before it.
 */
const title = (i: number) => `ui/chengjiu/tu_ch${i}.png`;

const detail = (
  <Box name="box_1" x={0} width={720} top={0} bottom={0} visible={false}>
    <Box at={[0, 0, 720, 430]}>
      <Image skin="ui/tongyong/rays.png" at={[150, -16, 420, 420]} alpha={0.5} />
      <Image name="image_Avatar" at={[260, 30, 200, 330]} sample="effect/yuangong/star_4/20001.png" />
      <Button name="btn_pre" skin="prev" at={[24, 150]} />
      <Button name="btn_nex" skin="next" at={[620, 150]} />
      <Label
        glass={[190, 356, 340, 68]}
        name="label_name"
        align="center"
        at={[196, 356, 328, 40]}
        sample="lv.35 洛依依"
      />
      <ArtistStars name="view_star" scale={0.8} at={[292, 394]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[186, 352, 348, 76]} />
    </Box>
    <Box at={[14, 440, 692, 96]}>
      <Image skin={card} at={[0, 0, 692, 96]} />
      <Image name="image_ch" skin={title(4)} at={[20, 8, 260, 80]} />
      <Label name="txt_desc" look="price" align="center" at={[290, 6, 382, 80]} sample="录制唱片时属性+6%" />
    </Box>
    <Box name="box_info" at={[14, 546, 692, 556]}>
      <Image skin={card} at={[0, 0, 692, 556]} />
      <Box at={[0, 10, 692, 84]}>
        <Image name="image_max_lv" skin={`${art}/tu_zg.png`} at={[196, 10]} visible={false} />
        <Box name="box_next_title" at={[0, 0, 692, 84]}>
          <Label look="soft" text="下一称号" at={[30, 0, 110, 80]} />
          <Image name="image_next_title" skin={title(5)} at={[136, 6, 234, 72]} />
          <Label
            name="label_next_eff"
            look="good"
            align="center"
            at={[374, 0, 300, 80]}
            sample="录制唱片时属性+8%"
          />
        </Box>
      </Box>
      <Limits name="label_limit" y={96} />
      <List
        name="list"
        cell="component.YiRenDongTaiT_CH2UI"
        columns={1}
        gap={8}
        at={[16, 184, 660, 364]}
        sample={3}
      />
    </Box>
    <Box name="box_up" at={[14, 548, 692, 430]} visible={false}>
      <Image skin={card} at={[0, 0, 692, 430]} />
      <Image name="image_old_ch" skin={title(4)} at={[40, 26, 260, 80]} />
      <Image skin="ui/tongyong/tu_you.png" at={[322, 42, 48, 48]} />
      <Image name="image_new_ch" skin={title(5)} at={[392, 26, 260, 80]} />
      <Label name="label_old_desc0" align="center" at={[30, 112, 290, 48]} sample="录制唱片时属性+6%" />
      <Label
        name="label_new_desc0"
        look="good"
        align="center"
        at={[372, 112, 290, 48]}
        sample="录制唱片时属性+8%"
      />
      <Image skin={inset} at={[30, 176, 632, 104]} />
      <Limits name="label_title_limit" y={184} />
      <Button name="btn_equip_streng" label="授予称号" width={300} at={[196, 304]} />
      <Image name="image_unlock" skin="ui/tongyong/tishi_5.png" at={[472, 296]} mouseEnabled={false} />
      <Box name="box_lock" at={[440, 290, 64, 64]} mouseEnabled={false}>
        <Image skin="ui/tongyong/tu_suo.png" at={[0, 0, 64, 64]} />
      </Box>
    </Box>
  </Box>
);

/**
 * Holds the list of artists in box_0 and, after it and so on top, the detail of one artist in
 * box_1. Since box_1 starts hidden, showing view_nick alone opens the list. Opening the detail
 * means making box_1 visible as well; nothing in the layout hides box_0 at that point, so the two
 * have to be switched separately.
 */
const honours = (
  <View name="view_nick" x={0} width={720} top={0} bottom={0} mouseThrough visible={false}>
    <Box name="box_0" x={0} width={720} top={0} bottom={0}>
      <List
        name="list_star"
        cell="component.YiRenDongTaiT_CH1UI"
        columns={1}
        gap={10}
        x={14}
        width={692}
        top={0}
        bottom={10}
        height={1000}
        sample={7}
      />
    </Box>
    {detail}
  </View>
);

/** Where artists are asked for, and what they become known as. */
export default (
  <Screen
    background={`${art}/bg_carpet.jpg`}
    money={[
      <MoneyBar at={[16, 12]} />,
      <Tabs name="btn_tab" labels={['艺人动态', '艺人称号']} at={[16, 82, 360, 74]} />,
      <Box name="box_item" at={[384, 84, 170, 72]} mouseEnabled>
        <Image skin="ui/tongyong/glass.png" at={[14, 14, 156, 44]} />
        <Image name="img_item" skin="ui/icon/wp_incoming-envelope.png" at={[0, 10, 52, 52]} />
        <Label name="txt_item" look="white" align="center" at={[54, 14, 108, 44]} sample="20" />
      </Box>,
      <Button name="image_doubt" skin="help" at={[556, 80]} />,
    ]}
  >
    <Body>
      <Box name="box_tab" x={0} width={720} top={176} bottom={0} mouseThrough>
        {trips}
        {honours}
      </Box>
    </Body>
  </Screen>
);
