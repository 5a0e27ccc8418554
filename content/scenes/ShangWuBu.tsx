/*
 * Builds the screen from constants that are put together from the inside out: the phases go into
 * the endorsement tab, and both tabs go into box_tab. The two tabs share one place, and so do the
 * search and the brand, and within the brand the preparation and the market. Just one of each pair
 * is meant to be seen, so the later one starts hidden and whoever shows it has to hide the other.
 * The pieces are evaluated when the module loads, so each constant and component must stand above
 * the piece that uses it.
 */
import {
  Body,
  Box,
  BrandCard,
  Button,
  CheckBox,
  Counter,
  Icon,
  Image,
  ItemCell,
  Label,
  List,
  MoneyBar,
  PolicyBadge,
  ProgressBar,
  Screen,
  shaking,
  Tabs,
  View,
} from '../kit';

/**
 * One picture for panels from 500 by 190 up to 692 by 500, so a new one has to bear stretching to
 * all of these sizes.
 */
const card = 'ui/tongyong/card.png';
/**
 * The strip behind cells and values; it is drawn after the panel or brand card it lies on and
 * before its contents.
 */
const inset = 'ui/tongyong/inset.png';

/** Brands that nobody has found yet. */
const search = (
  <Box name="box_seek" at={[0, 0, 720, 1010]}>
    <Box at={[14, 0, 692, 470]}>
      <Image skin="ui/tongyong/rays.png" at={[96, -20, 500, 500]} alpha={0.7} />
      {[
        [16, 70, 110, -14],
        [9, 262, 60, 0],
        [17, 454, 110, 14],
      ].map(([brand, x, y, angle]) => (
        <Image skin={`ui/shangwubu/pp_${brand}.png`} at={[x, y, 170, 170]} angle={angle} middle />
      ))}
      <Icon picture="magnifying-glass-tilted-left" size={230} at={[250, 190]} />
    </Box>
    <Box at={[14, 470, 692, 500]}>
      <Image skin={card} at={[0, 0, 692, 500]} />
      <Label
        name="txt_desc"
        wordWrap
        leading={8}
        valign="top"
        at={[30, 22, 632, 140]}
        sample="   通过商务部寻找市面上有合作意愿的公司进行合作，通过代言广告提升艺人、产品知名度达到双赢效果，广告完成度达到100 % 后可通过市场投放来赚取奖励。"
      />
      <Image skin={inset} at={[24, 172, 644, 126]} />
      {[0, 1, 2, 3, 4].map((i) => (
        <ItemCell name={`view_item${i}`} size={96} at={[58 + 120 * i, 187]} />
      ))}
      <Label name="txt_have" look="price" align="center" at={[30, 308, 632, 50]} sample="已拥有合同：12/99" />
      <Counter icon="ui/icon/item_32.png" label="txt_seek" colored at={[100, 386]} sample="5" />
      <Button name="btn_seek" label="寻找品牌" width={260} at={[330, 364]} />
    </Box>
  </Box>
);

/**
 * A strip with three cells on the lower right of the brand card, which reaches down to y 384. It
 * returns a fragment, so the positions count from the caller's box, and both callers fill the same
 * area as the card's parent. The cells stand at x 304, 424 and 544 and end at 636, inside the
 * strip's 286 to 678. The name is a prefix: view_train gives view_train0 to view_train2, which
 * keeps the cells of the two phases apart.
 */
const Rewards = ({ name }: { name: string }) => (
  <>
    <Image skin={inset} at={[286, 240, 392, 120]} />
    {[0, 1, 2].map((i) => (
      <ItemCell name={`${name}${i}`} size={92} at={[304 + 120 * i, 253]} />
    ))}
  </>
);

/**
 * This phase is visible by itself but sits in box_brand, which starts hidden, so showing that box
 * shows the preparation first. Its panel starts at 400, 16 below the brand card. The bar pro and
 * the text txt_pro are separate parts and nothing here ties them together, so 0.4 and 40% have to
 * be set side by side. The picture image_crit comes last and outside the panel in order to lie
 * over it.
 */
const preparation = (
  <Box name="box_train" at={[0, 0, 720, 1010]}>
    <Rewards name="view_train" />
    <Box at={[14, 400, 692, 450]}>
      <Image skin={card} at={[0, 0, 692, 450]} />
      <Label look="heading" text="广告筹备" at={[30, 18, 200, 54]} />
      <ProgressBar name="pro" tone="pink" at={[30, 82, 632, 44]} sample={0.4} />
      <Label name="txt_pro" look="white" align="center" at={[30, 81, 632, 42]} sample="40%" />
      <Image skin={inset} at={[24, 146, 644, 84]} />
      <Label look="soft" text="部门能力" at={[46, 146, 110, 82]} />
      <Button name="image_tip" skin="ui/bumen_tips/tu_dian2.png" at={[162, 151, 74, 74]} />
      <Label
        name="txt_grade"
        night={[246, 162, 160, 50]}
        align="center"
        at={[250, 162, 152, 50]}
        sample="奖励较多"
      />
      <Image skin="ui/icon/item_2.png" at={[428, 165, 46, 46]} />
      <Label name="txt_grade_add" look="good" at={[482, 146, 170, 82]} sample="+120" />
      <Counter
        image="image_price"
        icon="ui/icon/item_19.png"
        label="txt_price"
        colored
        at={[100, 270]}
        sample="3000"
      />
      <Button name="btn_add" label="追加预算" width={260} at={[330, 248]} />
      <Box name="box_check" at={[216, 350, 260, 76]} mouseEnabled>
        <CheckBox name="checkBox" label="自动追加预算" at={[14, 18]} />
      </Box>
    </Box>
    <Image name="image_crit" skin="ui/shangwubu/tu_bj.png" at={[250, 402, 220, 120]} visible={false} />
  </Box>
);

/**
 * Takes the very place of the preparation, with its own strip of rewards and a panel that also
 * starts at 400, so both visible at once would cover each other. The text is called txt_desc1
 * because the search, in the same scene, already has a txt_desc.
 */
const market = (
  <Box name="box_input" at={[0, 0, 720, 1010]} visible={false}>
    <Rewards name="view_input" />
    <Box at={[14, 400, 692, 420]}>
      <Image skin={card} at={[0, 0, 692, 420]} />
      <Label look="heading" text="准备就绪" at={[30, 18, 200, 54]} />
      <Label
        name="txt_desc1"
        wordWrap
        leading={8}
        valign="top"
        at={[30, 78, 632, 110]}
        sample="   经过一段时间的筹备，现在项目已经迎来了最后阶段，将其投放到市场中，为公司争取更多收益吧！"
      />
      <Image skin={inset} at={[24, 196, 644, 76]} />
      <Label look="soft" text="投放时长" at={[190, 196, 110, 74]} />
      <Label name="txt_time" look="price" fontSize={32} at={[318, 196, 200, 74]} sample="02:00:00" />
      <Button name="btn_input" label="投放市场" skin="green" width={280} at={[206, 300]} />
    </Box>
  </Box>
);

/**
 * The work area starts 84 lower to leave room for the badge at the upper right. The discard button
 * is a sibling of box_brand and not a part of it: it is drawn over the brand card, but hiding the
 * brand does not hide the button, so the two have to be switched separately.
 */
const endorse = (
  <Box name="box_ppdy" at={[0, 0, 720, 1104]}>
    <PolicyBadge name="view_zc" at={[536, 2]} />
    <Box name="box_work" at={[0, 84, 720, 1010]}>
      {search}
      <Box name="box_brand" at={[0, 0, 720, 1010]} visible={false}>
        <BrandCard name="view_brand" size={[692, 384]} at={[14, 0]} />
        {preparation}
        {market}
      </Box>
      <Button name="btn_discard" label="放 弃" skin="small_blue" at={[546, 20]} visible={false} />
    </Box>
  </Box>
);

/** A present for a number of endorsements: a chest, or the thing itself. */
const Present = ({ i }: { i: number }) => (
  <View
    name={`image_reward${i}`}
    at={[120 + 120 * i, 14, 96, 134]}
    animations={{ wei: shaking('box_present') }}
  >
    <Box name="box_present" at={[4, 0, 88, 88]} middle>
      <View name="view_wc" at={[0, 0, 88, 88]}>
        <Image name="image_bx" skin="ui/baoxiang/tu_bx2.png" at={[0, 0, 88, 88]} />
      </View>
      <Image name="image_icon" skin="ui/icon/item_1.png" at={[4, 4, 80, 80]} visible={false} />
    </Box>
    <Image skin="ui/shangwubu/tu_dian.png" at={[24, 90, 48, 48]} />
    <Label name="txt_need" look="white" fontSize={24} align="center" at={[0, 94, 96, 40]} sample={i + 1} />
  </View>
);

/**
 * The notice view_empty lies over the list and starts hidden; nothing here shows it when the list
 * has no rows. Below, the five presents ask for 1 to 5 endorsements, and a sample count of 3 goes
 * with a bar at 3 / 5 = 0.6. The presents repeat the same inner names, so a part such as txt_need
 * has to be looked up through its own image_reward. The box view_yl reaches from -130 to -6, just
 * above the panel and over the end of the list, which is why it comes last.
 */
const management = (
  <Box name="box_dygl" at={[0, 0, 720, 1104]} visible={false}>
    <List
      name="list"
      cell="component.ShangWuBuT_DYGLUI"
      columns={1}
      gap={10}
      at={[14, 0, 692, 900]}
      sample={4}
    />
    <View name="view_empty" at={[110, 420, 500, 190]} visible={false}>
      <Image skin={card} at={[0, 0, 500, 190]} />
      <Label
        name="label_tips1"
        look="heading"
        align="center"
        at={[0, 34, 500, 56]}
        sample="还没有投放中的代言"
      />
      <Label
        name="label_tips2"
        look="soft"
        align="center"
        at={[20, 100, 460, 50]}
        sample="去寻找合作品牌吧"
      />
      <Label name="label_chat" at={[0, 150, 500, 30]} visible={false} />
    </View>
    <Box name="box_count" at={[14, 912, 692, 172]}>
      <Image skin={card} at={[0, 0, 692, 172]} />
      <Label look="soft" text="今日完成" align="center" at={[14, 20, 110, 36]} />
      <Label name="txt_count" look="price" fontSize={44} align="center" at={[14, 58, 110, 64]} sample="3" />
      <ProgressBar name="pro_count" at={[136, 110, 500, 36]} sample={0.6} />
      {[0, 1, 2, 3, 4].map((i) => (
        <Present i={i} />
      ))}
      <View name="view_yl" at={[200, -130, 380, 124]} visible={false}>
        <Image name="image_bg" skin="ui/tongyong/night.png" at={[0, 0, 380, 124]} />
        {[0, 1, 2].map((i) => (
          <ItemCell name={`item${i}`} size={92} at={[20 + 116 * i, 16]} />
        ))}
      </View>
    </Box>
  </Box>
);

/** The business department: looking for brands and preparing them, and those on the market. */
export default (
  <Screen
    money={[
      <MoneyBar at={[16, 12]} />,
      <Tabs name="btn_tab" labels={['代言', '管理']} at={[16, 82, 300, 74]} />,
      <Image name="image_title" skin="ui/shangwubu/bt_ppdy.png" at={[322, 82, 300, 70]} />,
    ]}
    background="ui/shangwubu/bg_office.jpg"
  >
    <Body>
      <Box name="box_tab" at={[0, 176, 720, 1104]}>
        {endorse}
        {management}
      </Box>
      <Box name="box_act_ability" at={[14, 180, 360, 66]}>
        <Label glass={[0, 6, 340, 54]} name="txt_ability" at={[26, 6, 300, 52]} sample="业务能力：1400" />
      </Box>
      <Button name="image_doubt" skin="help" at={[632, 176]} />
      <Box name="box_dygl_title" at={[14, 180, 10, 10]} visible={false} />
    </Body>
  </Screen>
);
