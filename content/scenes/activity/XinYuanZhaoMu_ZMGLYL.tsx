import { Inset, List, Window } from '../../kit';

/** What a wish can bring, and how often. */
export default (
  <Window title="招募概率预览">
    <Inset grow>
      <List
        name="list"
        cell="activity.activity_c.XinYuanZhaoMuT_ZMGLYLUI"
        columns={4}
        gap={10}
        hideScrollBar
        sample={10}
      />
    </Inset>
  </Window>
);
