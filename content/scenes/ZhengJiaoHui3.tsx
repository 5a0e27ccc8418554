/*
 * Builds two main views in the same rectangle, y 280 to 1280: the hall, visible at first, and the
 * player's own view, hidden at first. The second holds two more overlapping states, the account
 * and the Monday envelopes, of which the account starts visible. Exactly one view on each level
 * should show, or their contents are drawn over each other. The tabs start at index -1, so the
 * layout itself picks neither of them. Names such as list, label_key and label_time occur in more
 * than one view, so a name identifies a node only together with the view around it.
 */
import { Body, Box, Button, Counter, Image, Label, List, Screen, Tabs, View } from '../kit';
import { Envelopes, NoStocks, Sectors } from '../kit/stocks';

/**
 * One picture path for three places: the purse in the top bar, the account card and the envelope
 * view. Changing it here keeps them alike.
 */
const key = 'ui/icon/wp_old-key.png';

/** A currency of the market; a tap brings more. */
const Purse = ({ name, icon, x, sample }: { name: string; icon: string; x: number; sample: string }) => (
  <View name={name} at={[x, 12, 196, 52]}>
    <Counter icon={icon} image="image_icon" label="label_num" add at={[0, 0]} sample={sample} />
  </View>
);

/** How the market stands, and the latest news. */
const news = (
  <Box at={[14, 0, 692, 216]}>
    <Image name="image_state0" skin="ui/tongyong/card_blue.png" at={[0, 0, 692, 216]} visible={false} />
    <Image name="image_state1" skin="ui/tongyong/card.png" at={[0, 0, 692, 216]} />
    <Image
      name="image_state"
      skin="ui/zhengjiaohui3/tu_jydt1_3.png"
      at={[14, 20, 330, 170]}
      visible={false}
    />
    <Label
      name="label_rest"
      wordWrap
      at={[356, 16, 316, 124]}
      visible={false}
      sample="证券中心员工已下班，下班期间不可交易"
    />
    <Label
      name="label_news"
      wordWrap
      at={[20, 12, 652, 104]}
      sample="会自己哼歌的耳机惊艳全场，科技股看涨。"
    />
    <Box name="box_block" at={[28, 116, 240, 40]}>
      <Sectors at={[0, 0]} names={['科技', '金融']} />
    </Box>
    <Label name="label_time" look="soft" at={[28, 162, 400, 40]} sample="影响时间至  下午：1:30" />
    <Button name="btn_news" label="更多新闻" skin="small" width={176} at={[494, 128]} />
  </Box>
);

/**
 * The news card ends at 216 and the list starts at 228 and stops 12 above the bottom, which at
 * height 1000 is 988, the same as 228 + 760. The news card itself holds two overlapping sets:
 * image_state0, image_state and label_rest start hidden, while image_state1 and label_news show.
 * Whoever shows the first set has to hide the second.
 */
const hall = (
  <View name="view_hall" at={[0, 280, 720, 1000]} bottom={0} top={280}>
    {news}
    <List
      name="list"
      cell="component.ZhengJiaoHui3T_JYDTUI"
      columns={1}
      gap={8}
      at={[14, 228, 692, 760]}
      top={228}
      bottom={12}
      hideScrollBar
      sample={5}
    />
  </View>
);

/**
 * Tied to the top and bottom of its parent, unlike the envelope view beside it, which has a fixed
 * height of 900. The card on top keeps its 196, and the list below it runs from 208 to 12 above
 * the bottom. The notice for an empty account lies over the list area and comes after it, so it is
 * drawn on top.
 */
const account = (
  <View name="box_state1" at={[0, 0, 720, 1000]} top={0} bottom={0}>
    <Box at={[14, 0, 692, 196]}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 196]} />
      <Image name="image_icon" skin="ui/icon/item_40.png" at={[24, 16, 76, 76]} />
      <Label name="label_money" look="heading" fontSize={42} at={[112, 18, 360, 70]} sample="6.2万" />
      <Label name="label_rank" at={[28, 96, 440, 42]} sample="股金排名：12" />
      <Label name="label_time" look="soft" at={[28, 140, 440, 42]} sample="距离结算：2天08时" />
      <Button name="btn_rank" label="股金排行" skin="small_blue" width={190} at={[480, 16]} />
      <Button name="btn_use" label="红 包" skin="small" width={190} at={[480, 102]} />
      <Box at={[352, 120, 116, 52]}>
        <Image name="image_key" skin={key} at={[0, 0, 52, 52]} />
        <Label name="label_key" look="heading" fontSize={30} at={[56, 2, 64, 48]} sample="25" />
      </Box>
    </Box>
    <List
      name="list"
      cell="component.ZhengJiaoHui3T_WDZHUI"
      columns={1}
      gap={8}
      at={[0, 208, 720, 780]}
      top={208}
      bottom={12}
      hideScrollBar
      sample={4}
    />
    <NoStocks title="还没有持有股票" hint="去交易大厅看看吧" at={[14, 320, 692, 300]} />
  </View>
);

/** On Mondays nobody trades: the red envelopes of the week are opened. */
const envelopes = (
  <View name="box_state0" at={[14, 0, 692, 900]} visible={false}>
    <Label night={[0, 0, 692, 64]} text="周一休市，用红包密钥打开红包吧！" at={[24, 0, 470, 62]} />
    <Image name="image_key" skin={key} at={[520, 4, 56, 56]} />
    <Label name="label_key" look="white" color="#ffe27a" fontSize={32} at={[584, 2, 96, 58]} sample="25" />
    <Box at={[0, 78, 692, 800]}>
      <Envelopes />
    </Box>
  </View>
);

/** The stock market: the hall with its prices and news, and what the player has. */
export default (
  <Screen
    title="证 券 交 易"
    money={[
      <Purse name="box_gujin" icon="ui/icon/item_40.png" x={16} sample="6.2万" />,
      <Purse name="box_miyue" icon={key} x={228} sample="25" />,
    ]}
    background="ui/zhengjiaohui3/bg_market.jpg"
  >
    <Body>
      <Tabs name="btn_tab" labels={['交易大厅', '我的账户']} selectedIndex={-1} at={[60, 190, 520, 76]} />
      <Button name="image_tip" skin="help" at={[604, 190]} />
      {hall}
      <View name="view_my" at={[0, 280, 720, 1000]} top={280} bottom={0} visible={false}>
        {account}
        {envelopes}
      </View>
    </Body>
  </Screen>
);
