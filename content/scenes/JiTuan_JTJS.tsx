/*
 * Shows buildings and policies as two lists in the same place below the tabs, the first one
 * visible. Both lists use the same cell, which holds a box for each kind, and the samples show
 * just the one that fits.
 */
import { Body, Box, Button, Image, List, Screen, Tabs } from '../kit';
import { GuildMoney } from '../kit/guild';

/**
 * The order must match the tab labels, because the index decides which box starts visible and
 * which half of the cell is shown. Each name yields two nodes, such as box_build and list_build. A
 * third entry would show neither half.
 */
const kinds = [
  { name: 'build', sample: ['商会大厅', '商会宿舍', '研究院', '商会商店', '唱片中心'] },
  { name: 'policy', sample: ['投资补贴', '内部折扣', '出勤奖励', '通告津贴', '红包加码'] },
] as const;

/** What the guild builds and publishes. */
export default (
  <Screen
    title={<Image name="image_title" skin="ui/jituan/bt_jtjs.png" width={260} height={72} />}
    background="ui/jituan/bg_guild.jpg"
    money={[
      <GuildMoney only={['fund']} at={[20, 12]} />,
      <Button name="btn_tip" skin="help" at={[20, 78]} />,
    ]}
  >
    <Body>
      <Tabs name="btn_tab" labels={['建设', '政策']} at={[20, 186, 680, 74]} />
      <Image skin="ui/tongyong/window.png" at={[14, 262, 692, 998]} top={262} bottom={20} />
      {kinds.map(({ name, sample }, i) => (
        <Box
          name={`box_${name}`}
          at={[0, 280, 720, 962]}
          top={280}
          bottom={38}
          visible={i === 0}
          mouseThrough
        >
          <List
            name={`list_${name}`}
            cell="component.JiTuanT_JTJS1UI"
            columns={1}
            gap={8}
            at={[30, 0, 660, 962]}
            top={0}
            bottom={0}
            sample={sample.map((label_name, n) => ({
              label_name,
              image_build: `ui/jituan/tu_jz${n + 1}.png`,
              image_policy: `ui/jituan/tu_zc${n + 1}.png`,
              box_build: { visible: i === 0 },
              box_policy: { visible: i === 1 },
            }))}
          />
        </Box>
      ))}
    </Body>
  </Screen>
);
