/*
 * Lays out the window where a player picks a game server. A column of number ranges on the left
 * narrows the choice, and the servers of the chosen range stand in a list on the right. The row of
 * dots at the bottom is the legend for the dots in the list: both take their pictures from the
 * same numbered set.
 */
import { Column, Image, Inset, Label, List, Panel, Row, TabButton, Tabs, Window } from '../kit';

/**
 * Eight made-up rows counting down from s18 to s11, which fit the heading sample 11-20服. The name
 * and dot arrays are read by i, so they need as many entries as length; a longer list would print
 * undefined into names and picture paths. Row 0 gets dot 2, which the legend calls 畅通, and only
 * row 2 carries flag_self.
 */
const servers = Array.from({ length: 8 }, (_, i) => ({
  ttx_name: `s${18 - i} - ${['星光大道', '金曲工厂', '追梦人', '夜莺', '新公司', '大公司', '彩虹', '麦克风'][i]}`,
  txt_playe_name: `命名者：${i % 3 ? '虚位以待' : '小糖果'}`,
  image_state0: `ui/denglu/tu_dian${[2, 4, 2, 3, 4, 2, 1, 2][i]}.png`,
  image_state1: { visible: i === 0 },
  flag_self: { visible: i === 2 },
  image_select: { visible: false },
}));

/**
 * The ranges run downwards: i = 0 gives 131-140服 and i = 13 gives 1-10服. The index -1 leaves every
 * range unselected at the start, which lets the separate button above stand for the current
 * choice.
 */
export default (
  <Window title="选 择 区 服" close="backdrop" height={980} y={-20}>
    <Row grow gap={18} align="stretch">
      <Column gap={12}>
        <TabButton name="btn_my" label="我的区服" width={176} labelSize={26} />
        <Panel direction="vertical" width={176} grow>
          <Tabs
            name="tab_XuanXiang"
            direction="vertical"
            width={176}
            labelSize={26}
            selectedIndex={-1}
            sample={Array.from({ length: 14 }, (_, i) => `${131 - 10 * i}-${140 - 10 * i}服`)}
          />
        </Panel>
      </Column>
      <Inset grow gap={10}>
        <Label name="txt_my_fu" look="heading" fontSize={28} align="center" sample="11-20服" />
        <List name="server_list" cell="component.DengLuT_XFUI" columns={1} gap={8} sample={servers} />
      </Inset>
    </Row>
    <Row justify="evenly">
      {['维护', '畅通', '推荐', '火爆'].map((state, i) => (
        <Row gap={8}>
          <Image skin={`ui/denglu/tu_dian${i + 1}.png`} />
          <Label look="soft" text={state} />
        </Row>
      ))}
    </Row>
  </Window>
);
