/*
 * Builds the tour screen: a progress panel on top, two tour cards below it, and boxes that start
 * hidden for a reward preview and for a day without tours. Tour makes each card from one row of
 * tours and puts the index into the names, because both cards end up side by side in the same
 * parent. The hidden boxes come after the cards and overlap them, so they lie on top once shown.
 */
import {
  Box,
  Button,
  Counter,
  Icon,
  Image,
  ItemCell,
  Label,
  MoneyBar,
  ProgressBar,
  Screen,
  shaking,
  View,
} from '../kit';

/**
 * Serves the top panel, both tour cards and the notice for an empty day, at heights of 258, 380
 * and 200. A change of the picture shows in all of them.
 */
const card = 'ui/tongyong/card.png';

/**
 * The position in this list is the number that ends up in names such as btn_travel_0, so swapping
 * the rows swaps which tour those names stand for. The place is handed to Icon as a bare picture
 * name, while the ticket is built into a path: airplane becomes ui/icon/wp_airplane.png. Quality
 * picks the frame for both the destination and the piece of equipment.
 */
const tours = [
  {
    name: '短途巡演',
    tip: '在附近的城市巡演，带回SSR艺人装备。',
    place: 'cityscape',
    ticket: 'admission-tickets',
    cost: '9/2',
    skin: 'green',
    quality: 5,
  },
  {
    name: '世界巡演',
    tip: '飞往更远的舞台，带回SP艺人装备。',
    place: 'globe-showing-asia-australia',
    ticket: 'airplane',
    cost: '12/5',
    skin: 'primary',
    quality: 6,
  },
] as const;

/** One of the two tours: where it leads, what it brings, and what it takes. */
const Tour = ({ i }: { i: 0 | 1 }) => {
  // The type 0 | 1 makes sure that a row exists. This is also why the list of indexes in the
  // screen is marked as const: without it, map would hand over a plain number, which does not fit
  // the type.
  const { name, tip, place, ticket, cost, skin, quality } = tours[i];
  // Two sibling boxes share one rectangle: the card itself, then a layer with the cost, the start
  // button and the hidden tip. They can be shown or hidden apart, but must be moved together. With
  // i = 1 both start at 458 + 394 = 852, which leaves 14 below the first card's end at 838. The
  // reward cells are laid out at 60 with a step of 64 and then enlarged 1.6 times, so a cell
  // appears 96 wide; positions inside that box are in the smaller units.
  return [
    <Box name={`box_${i}`} at={[16, 458 + 394 * i, 688, 380]}>
      <Image skin={card} at={[0, 0, 688, 380]} />
      <Label look="heading" fontSize={34} text={name} at={[28, 18, 220, 52]} />
      <Image
        name={`image_double_${i}`}
        skin="ui/huanqiuxunhuisai/tu_double.png"
        at={[210, 18, 110, 50]}
        visible={false}
      />
      <Label
        name={`txt_travel_${i}`}
        fontSize={28}
        align="right"
        at={[326, 20, 250, 48]}
        sample="巡演地点：首尔"
      />
      <Button name={`btn_tip_${i}`} skin="help" at={[594, 8]} />
      <Image skin="ui/tongyong/inset.png" at={[24, 84, 640, 172]} />
      <Image name={`image_travel_q_${i}`} skin={`ui/tongyong/pzk_yr${quality}.png`} at={[40, 96, 146, 146]} />
      <Icon picture={place} size={104} at={[61, 117]} />
      <Label look="soft" text="巡演奖励" align="center" at={[206, 92, 444, 36]} />
      <Box name={`box_rewards_${i}`} at={[264, 134, 210, 70]} scale={1.6} mouseThrough>
        <Box name={`box_reward_${i}`} at={[-6, 0, 200, 64]} mouseThrough>
          {[0, 1, 2].map((cell) => (
            <ItemCell name={`view_item_travel_${i}_${cell}`} size={60} at={[64 * cell, 2]} />
          ))}
        </Box>
      </Box>
      <Image
        name={`image_equip_q_${i}`}
        skin={`ui/tongyong/pzk_yr${quality}.png`}
        at={[586, 90, 74, 74]}
        visible={false}
      />
    </Box>,
    <Box name={`box_go_${i}`} at={[16, 458 + 394 * i, 688, 380]} mouseThrough>
      <Counter
        image={`image_cost_${i}`}
        icon={`ui/icon/wp_${ticket}.png`}
        label={`txt_cost_${i}`}
        colored
        at={[150, 292]}
        sample={cost}
      />
      <Button name={`btn_travel_${i}`} label="出 发" skin={skin} width={240} at={[390, 272]} />
      <Box name={`box_tip_${i}`} at={[160, 70, 500, 76]} visible={false}>
        <Label night={[0, 0, 500, 76]} fontSize={24} align="center" text={tip} at={[14, 0, 472, 74]} />
      </Box>
    </Box>,
  ];
};

/** The company sets out to play all over the world. */
export default (
  <Screen title="环球巡演" money={<MoneyBar at={[16, 12]} />} background="ui/huanqiuxunhuisai/bg_airport.jpg">
    <Box name="box_act_top" at={[16, 186, 688, 258]}>
      <Image skin={card} at={[0, 0, 688, 258]} />
      <Label name="txt_remain" look="price" fontSize={28} at={[28, 20, 300, 48]} sample="剩余次数:187" />
      <Label
        name="txt_indentify"
        align="right"
        fontSize={28}
        at={[330, 20, 250, 48]}
        sample="奖励:SP演唱艺人装备"
      />
      <Button name="image_tip" skin="help" at={[594, 8]} />
      <ProgressBar name="pro_box" tone="pink" value={0.3} at={[36, 156, 470, 40]} />
      <Label look="soft" text="每完成三次巡演，额外带回一个宝箱" at={[36, 86, 470, 48]} />
      <Label look="soft" text="今日巡演进度" align="center" at={[36, 204, 470, 36]} />
      <View
        name="view_baoxiang"
        at={[528, 96, 136, 136]}
        mouseEnabled={false}
        animations={{
          wei: shaking('image_icon'),
        }}
      >
        <Image name="image_icon" skin="ui/baoxiang/tu_bx6.png" at={[0, 0, 136, 136]} middle />
      </View>
      <Box name="box_baoxiang" at={[528, 96, 136, 136]} mouseEnabled />
    </Box>
    {([0, 1] as const).map((i) => (
      <Tour i={i} />
    ))}
    <Box name="box_reward_info" at={[20, 424, 680, 126]} visible={false}>
      <Label night={[0, 0, 680, 126]} fontSize={24} text="可能获得" align="center" at={[0, 6, 680, 36]} />
      <Box name="box_reward" at={[155, 44, 371, 74]} mouseThrough>
        {[0, 1, 2, 3, 4].map((cell) => (
          <ItemCell name={`view_reward${cell}`} size={70} at={[74 * cell + 2, 0]} />
        ))}
      </Box>
    </Box>
    <Box name="box_empty" at={[110, 560, 500, 200]} visible={false}>
      <Image skin={card} at={[0, 0, 500, 200]} />
      <Label look="heading" text="今天没有巡演" align="center" at={[0, 40, 500, 60]} />
      <Label look="soft" text="明天再来看看吧~" align="center" at={[0, 104, 500, 50]} />
    </Box>
  </Screen>
);
