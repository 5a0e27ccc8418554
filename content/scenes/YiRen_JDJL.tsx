/*
 * Lays out a window that lists star-up rewards in one column.
 */
import { Inset, List, Window } from '../kit';

export default (
  <Window title="升 星 奖 励" height={900} fits>
    <Inset grow>
      <List name="list" cell="component.YiRenT_JDJLUI" columns={1} gap={12} sample={5} />
    </Inset>
  </Window>
);
