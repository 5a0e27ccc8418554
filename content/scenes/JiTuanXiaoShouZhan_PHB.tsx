/*
 * Lays out two pages in the same place, ranking and rewards, with a tab for each in that order;
 * the ranking is visible at first. Its window ends 154 above the bottom to leave room for the
 * strip with the guild's own place, which is 124 high and sits 16 above the edge. In that strip
 * label_none lies over box_my, so one should be hidden while the other shows. In the samples rank
 * 2 gets pictures and an empty label, while rank 5 gets the text 5 and hides both pictures.
 */
import { Body, Box, Image, Label, List, MoneyBar, Screen, Tabs } from '../kit';
import { Empty } from '../kit/empty';

/**
 * Within this module the name hides the browser's global window. Both pages use the skin, with
 * heights that agree with their edges at 1280: 1280 - 176 - 154 is 950 for the ranking, 1280 - 176
 * - 20 is 1084 for the rewards.
 */
const window = 'ui/tongyong/window.png';

/** Which guild sells best, and what its place brings. */
export default (
  <Screen
    background="ui/jituan_xsz/bg_shelves.jpg"
    money={[
      <MoneyBar at={[16, 12]} />,
      <Tabs name="btn_tab" labels={['商会排行', '排行奖励']} at={[16, 82, 440, 74]} />,
    ]}
  >
    <Body>
      <Box name="box_rank" at={[0, 0, 720, 1280]} top={0} bottom={0} mouseThrough>
        <Image skin={window} at={[14, 176, 692, 950]} top={176} bottom={154} />
        <List
          name="list_rank"
          cell="component.JiTuanXiaoShouZhanT_PHBUI"
          columns={1}
          gap={8}
          at={[30, 196, 660, 910]}
          top={196}
          bottom={174}
          sample={[1, 2, 3, 4, 5, 6, 7].map((rank) => ({
            label_rank: rank > 3 ? `${rank}` : '',
            image_rank: rank > 3 ? { visible: false } : `ui/tongyong/tu_top${rank}.png`,
            image_title: rank > 3 ? { visible: false } : `ui/tongyong/di_6_${rank}.png`,
            image_logo: `ui/groupIcon/jt_logo${rank}.png`,
          }))}
        />
        <Empty title="暂无排行" hint="还没有商会开始销售" at={[80, 460, 560, 300]} />
        <Box width={692} height={124} left={14} bottom={16}>
          <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 124]} />
          <Label
            name="label_none"
            look="heading"
            text="未上榜"
            align="center"
            at={[0, 30, 692, 60]}
            visible={false}
          />
          <Box name="box_my" at={[0, 0, 692, 124]}>
            <Label
              name="label_rank"
              look="heading"
              fontSize={38}
              align="center"
              at={[16, 34, 90, 56]}
              sample="4"
            />
            <Image name="image_logo" skin="ui/groupIcon/jt_logo1.png" at={[116, 10, 104, 104]} />
            <Label name="label_name" look="heading" fontSize={30} at={[238, 34, 220, 56]} sample="星河商会" />
            <Label name="label_sale" look="price" align="right" at={[462, 34, 200, 56]} sample="86.2万" />
          </Box>
        </Box>
      </Box>
      <Box name="box_reward" at={[0, 0, 720, 1280]} top={0} bottom={0} mouseThrough visible={false}>
        <Image skin={window} at={[14, 176, 692, 1084]} top={176} bottom={20} />
        <List
          name="list_reward"
          cell="component.JiTuanXiaoShouZhanT_PHB1UI"
          columns={1}
          gap={8}
          at={[30, 196, 660, 990]}
          top={196}
          bottom={94}
          sample={7}
        />
        <Label
          look="soft"
          text="每周一根据商会排名，通过邮件发放奖励"
          align="center"
          at={[30, 1200, 660, 44]}
          bottom={36}
        />
      </Box>
    </Body>
  </Screen>
);
