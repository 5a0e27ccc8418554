import { Inset, List, Window } from '../../kit';

/** What each day of a star fund brings. */
export default (
  <Window title="奖 励 预 览" height={900}>
    <Inset grow>
      <List
        name="reward_list"
        cell="activity.activity_c.YiRenJiJinT_JLYLUI"
        direction="vertical"
        columns={4}
        gap={10}
        grow
        hideScrollBar
        sample={14}
      />
    </Inset>
  </Window>
);
