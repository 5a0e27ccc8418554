/*
 * Builds a screen with two tab pages, VIP levels with their gift pack and a recharge list. Both
 * pages fill the same rectangle under the tabs, and box_charge starts hidden. Each opens with the
 * same progress strip, whose part names carry the tab's name so that the two can be told apart.
 */
import {
  Body,
  Box,
  Button,
  Digits,
  Icon,
  Image,
  ItemCell,
  Label,
  List,
  MoneyBar,
  RichText,
  Screen,
  Tabs,
  View,
} from '../kit';

const card = 'ui/tongyong/card.png';

/**
 * Handed to the screen's money slot rather than its body. The tabs end at 168 + 76 = 244, just
 * above box_tab at 256.
 */
const top = [
  <MoneyBar at={[16, 12]} />,
  <Button name="btn_diamond" skin="add" at={[640, 12]} visible={false} />,
  <Image name="image_title" skin="ui/vip2/bt_vip.png" at={[220, 76, 280, 80]} />,
  <Tabs name="btn_tab" labels={['VIP特权', '充 值']} at={[110, 168, 500, 76]} />,
];

/** The player's level and the way to the next one. */
const progress = (tab: 'vip' | 'charge') => (
  <Box at={[14, 0, 692, 90]}>
    <Image skin={card} at={[0, 0, 692, 90]} />
    <Image skin="ui/tongyong/vip.png" at={[22, 24]} />
    <Digits name={`clip_${tab}_vip`} font="lv" align="center" scale={0.72} at={[72, 28, 60, 30]} sample="5" />
    <Image skin="ui/tongyong/bar.png" at={[140, 12, 530, 30]} />
    <Image name={`image_${tab}_progressBar`} skin="ui/tongyong/bar$bar.png" at={[140, 12, 530, 30]} />
    <RichText
      name={`label_${tab}_desc`}
      fontSize={24}
      align="center"
      at={[140, 44, 530, 36]}
      sample="再充98元可升至 VIP 6"
    />
  </Box>
);

/**
 * Sample rows only; i + 2 makes the count run from 3 to 8.
 */
const privileges = [1, 2, 3, 4, 5, 6].map((i) => ({ label_desc: `钞票兑换每日${i + 2}次` }));

/**
 * Takes 0 to 2, since the x comes from a list of three. Pages lie 550 apart and are 520 wide, so
 * the middle one fills 100 to 620 and 70 units of each neighbour show at the edges of the 720 wide
 * panel. The inner names repeat on each page and must be looked up through view_0 to view_2.
 */
const levelPage = (i: number) => (
  <View name={`view_${i}`} at={[[-450, 100, 650][i], 0, 520, 560]}>
    <Image skin="ui/tongyong/window.png" at={[0, 0, 520, 560]} />
    <Box name="box_vip" at={[114, 24, 292, 60]}>
      <Image skin="ui/tongyong/vip.png" at={[82, 4]} scale={1.6} />
      <Digits name="clip_vip" font="lv" at={[176, 12, 110, 44]} sample={`${4 + i}`} />
    </Box>
    <List
      name="list"
      cell="component.VIP_TUI"
      direction="vertical"
      columns={1}
      gap={2}
      at={[30, 98, 460, 430]}
      hideScrollBar
      sample={privileges}
    />
  </View>
);

/**
 * The four gift cells run from 175 to 545, centred on the page. They are siblings of box_reward,
 * not its children, so moving or hiding that box leaves them alone. btn_lingqu overlaps the price
 * and starts hidden.
 */
const levels = (
  <Box name="box_vip" at={[0, 0, 720, 1020]}>
    {progress('vip')}
    <Box name="panel" at={[0, 106, 720, 560]} mouseEnabled>
      {[0, 1, 2].map(levelPage)}
    </Box>
    <Image skin={card} at={[30, 690, 660, 300]} />
    <Label look="heading" text="专属礼包" align="center" at={[30, 700, 660, 46]} />
    <Box name="box_reward" at={[175, 760, 1, 82]} />
    {[0, 1, 2, 3].map((i) => (
      <ItemCell name={`view_item${i}`} size={82} at={[175 + 96 * i, 760]} />
    ))}
    <Box name="box_price" at={[70, 876, 260, 84]}>
      <Icon picture="gem-stone" size={44} at={[20, 0]} />
      <Label name="label_num" look="price" at={[74, 0, 170, 44]} sample="150" />
      <Label name="lab_price" look="soft" at={[24, 46, 230, 38]} sample="原价：750" />
    </Box>
    <Button name="btn_get" label="购 买" at={[390, 872]} />
    <Button name="btn_lingqu" label="领 取" skin="green" at={[250, 872]} visible={false} />
  </Box>
);

/**
 * Its list is also called "list", like those in the level pages, so look it up within box_charge.
 */
const recharge = (
  <Box name="box_charge" at={[0, 0, 720, 1020]} visible={false}>
    {progress('charge')}
    <List
      name="list"
      cell="component.VIP_T4UI"
      columns={1}
      gap={10}
      at={[14, 100, 692, 918]}
      hideScrollBar
      sample={6}
    />
  </Box>
);

export default (
  <Screen money={top} background="ui/tongyong/bg_hall.jpg">
    <Body>
      <Box name="box_tab" at={[0, 256, 720, 1020]}>
        {levels}
        {recharge}
      </Box>
    </Body>
  </Screen>
);
