/*
 * Stacks three panels in one place, box_rank, box_fes and box_album, of which only the first
 * starts visible, so switching means hiding one and showing another. The ranking list ends at y
 * 1170, just above the bottom bar at 1176. The other two lists run on to 1262 and would share that
 * strip with the bar if it stayed visible.
 */
import { Body, Box, Button, Icon, Label, List, Screen, Tabs, View } from '../kit';
import { rankHeading, rankSamples } from '../kit/rankings';

/**
 * The callback receives a rank and makes image_my visible for rank 4 alone, so that the row of the
 * player can be seen among the others.
 */
const places = rankSamples(6, (rank) => ({ image_my: { visible: rank === 4 }, txt_value: '12.8万' }));
/**
 * Spread into all three lists before their own properties, so a value written after the spread
 * wins. The labels use rankHeading in the same way, and label_level replaces its font size with
 * 30.
 */
const list = { columns: 1, gap: 10, hideScrollBar: true } as const;

/** Who sells most, and what that brings. */
export default (
  <Screen title="销量排名" background="ui/yinyuejie/bg_festival.jpg">
    <Body>
      <Tabs name="btn_tab" labels={['排 名', '奖励预览']} at={[120, 184, 480, 76]} />
      <Box name="box_rank" at={[0, 272, 720, 1008]} top={272} bottom={0} mouseThrough>
        <Label night={[14, 0, 692, 56]} {...rankHeading} text="排名" at={[20, 2, 90, 50]} />
        <Label {...rankHeading} text="公司" at={[210, 2, 200, 50]} />
        <Label {...rankHeading} text="销量" at={[470, 2, 224, 50]} />
        <List
          name="list_rank"
          cell="component.YinYueJieT_PHBUI"
          {...list}
          at={[14, 68, 692, 830]}
          top={68}
          bottom={110}
          sample={places}
        />
      </Box>
      <View name="view_empty" at={[80, 520, 560, 260]} visible={false}>
        <Icon picture="trophy" size={130} at={[215, 0]} alpha={0.85} />
        <Label look="white" fontSize={32} text="还没有人上榜" align="center" at={[0, 150, 560, 60]} />
      </View>
      <Box name="box_fes" at={[0, 272, 720, 1008]} top={272} bottom={0} visible={false} mouseThrough>
        <Label
          night={[110, 4, 500, 66]}
          name="label_level"
          {...rankHeading}
          fontSize={30}
          at={[120, 8, 480, 56]}
          sample="企业等级：1-20奖励"
        />
        <Button name="btn_left" skin="prev" at={[20, 0]} />
        <Button name="btn_right" skin="next" at={[624, 0]} />
        <List
          name="list_fes"
          cell="component.YinYueJieT_PHB1UI"
          {...list}
          at={[14, 90, 692, 900]}
          top={90}
          bottom={16}
          sample={3}
        />
      </Box>
      <Box name="box_album" at={[0, 272, 720, 1008]} top={272} bottom={0} visible={false} mouseThrough>
        <List
          name="list_album"
          cell="component.YinYueJieT_JLYLUI"
          {...list}
          at={[50, 0, 620, 990]}
          top={0}
          bottom={16}
          sample={6}
        />
      </Box>
    </Body>
    <Box name="box_bottom" at={[0, 1176, 720, 104]} mouseThrough>
      <Box name="box_tip" at={[14, 0, 692, 92]}>
        <Label
          night={[0, 0, 692, 88]}
          text="每日零点结算，次日进入音乐节领取排名奖励"
          align="center"
          at={[16, 14, 660, 58]}
        />
      </Box>
    </Box>
  </Screen>
);
