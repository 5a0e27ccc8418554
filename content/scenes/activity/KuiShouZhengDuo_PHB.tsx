/*
 * Lays out a contest: a banner with the goal and the time left, a ranking of five rows, and two
 * reward cards made by one helper. The cards differ in the texts and child names handed to them,
 * and each keeps its own claim state.
 */
import { Box, Button, Image, ItemCell, Label, View } from '../../kit';

/**
 * Title, hint and lockText are shown as text; lock, claim and got are names under which the
 * children can be found.
 */
interface Reward {
  /**
   * A prefix: view_item_first gives the cells view_item_first_0 to view_item_first_2.
   */
  cells: string;
  title: string;
  hint: string;
  lock: string;
  lockText: string;
  claim: string;
  got: string;
  /**
   * Top edge of the card. At 178 high, the one at 588 ends at 766, 8 above the next at 774.
   */
  y: number;
}

/**
 * The lock label, the claim button and the got image overlap at the right, and the label is the
 * one that starts visible. They stand for three states, so showing one means hiding the other two.
 */
const reward = ({ cells, title, hint, lock, lockText, claim, got, y }: Reward) => (
  <Box at={[14, y, 692, 178]}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 178]} />
    <Label text={title} look="heading" fontSize={30} at={[22, 8, 140, 44]} />
    <Label text={hint} look="soft" at={[160, 10, 516, 42]} />
    {[0, 1, 2].map((i) => (
      <ItemCell name={`${cells}_${i}`} size={96} at={[26 + 112 * i, 62]} />
    ))}
    <Label name={lock} text={lockText} look="soft" align="center" at={[480, 84, 196, 50]} />
    <Button name={claim} label="领 取" skin="small" width={180} at={[488, 74]} visible={false} />
    <Image name={got} skin="ui/renwu/tu_ylq.png" at={[500, 74]} visible={false} />
  </Box>
);

/**
 * The length sets the number of rows. The first three get the pictures tu_top1 to tu_top3, the
 * others a plain 4 and 5. Row five ends at 566, inside the card that ends at 580; a sixth would
 * end at 641 and run into the reward at 588.
 */
const samples = ['橙子娱乐', '星海音乐', '蓝鲸文化', '虚位以待', '虚位以待'];

/** A contest: who has reached its goal first, and what that brings. */
export default (
  <View width={720} height={970}>
    <Image name="image_back" skin="ui/kuishouzhengduo/tu_records.png" at={[14, 4, 692, 170]} />
    <Label name="label_desc" look="white" fontSize={28} at={[40, 82, 400, 40]} sample="累计录制10张唱片" />
    <Label
      night={[28, 126, 300, 40]}
      name="label_time"
      fontSize={24}
      align="center"
      at={[36, 126, 284, 38]}
      sample="2天05时后结束"
    />
    <Image skin="ui/tongyong/card.png" at={[14, 184, 692, 396]} />
    {samples.map((name, i) => (
      <Box at={[30, 196 + 75 * i, 660, 70]}>
        <Image skin="ui/tongyong/night.png" at={[0, 2, 660, 66]} />
        {i < 3 ? (
          <Image skin={`ui/tongyong/tu_top${i + 1}.png`} at={[14, 4, 60, 60]} />
        ) : (
          <Label look="white" fontSize={32} align="center" text={`${i + 1}`} at={[14, 6, 60, 56]} />
        )}
        <Label name={`label_name${i}`} look="white" fontSize={26} at={[92, 10, 240, 50]} sample={name} />
        <Label
          name={`label_time${i}`}
          look="white"
          fontSize={24}
          align="center"
          at={[336, 10, 160, 50]}
          sample="2030-05-15"
        />
        <Label
          name={`clip${i}`}
          look="white"
          color="#ffe27a"
          fontSize={28}
          align="right"
          at={[500, 10, 136, 50]}
          sample="12.8万"
        />
      </Box>
    ))}
    {reward({
      cells: 'view_item_first',
      title: '夺魁奖励',
      hint: '（率先完成该目标的前5名玩家可领取）',
      lock: 'label_frist_lock',
      lockText: '未夺魁',
      claim: 'btn_first_get',
      got: 'image_first_got',
      y: 588,
    })}
    {reward({
      cells: 'view_item_server',
      title: '全服奖励',
      hint: '（当任意一人完成目标进程时全服玩家可领取）',
      lock: 'label_server_lock',
      lockText: '暂无人达成',
      claim: 'btn_server_get',
      got: 'image_server_got',
      y: 774,
    })}
  </View>
);
