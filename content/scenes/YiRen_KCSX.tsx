import { Inset, List, Window } from '../kit';

/** What the chapters of an artist's course unlock. */
export default (
  <Window title="课 程 效 果" height={800} close="beside">
    <Inset grow>
      <List name="list" cell="component.YiRenT_KCSXUI" columns={1} gap={10} sample={5} />
    </Inset>
  </Window>
);
