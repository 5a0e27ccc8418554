import { Inset, List, Window } from '../kit';

/** What the places in the battle bring. */
export default (
  <Window title="奖 励 预 览" height={1010}>
    <Inset grow>
      <List
        name="list"
        cell="component.T_JLYLUI"
        columns={1}
        gap={8}
        grow
        sample={[1, 2, 3, 4, 5, 6, 7].map((rank) => ({
          label_rank: rank > 3 ? `第${rank}名` : '',
          image_rank0: rank > 3 ? { visible: false } : `ui/tongyong/tu_top${rank}.png`,
          image_rank1: `ui/tongyong/di_6_${Math.min(rank, 4)}.png`,
        }))}
      />
    </Inset>
  </Window>
);
