/*
 * Lays out a window with two tabs above one empty vertical panel named panel.
 */
import { Inset, Panel, Tabs, Window } from '../kit';

export default (
  <Window title="奖 励 预 览" width={660} height={800}>
    <Tabs name="btn_tab" labels={['阶段奖励', '宝箱奖励']} />
    <Inset grow>
      <Panel name="panel" direction="vertical" grow />
    </Inset>
  </Window>
);
