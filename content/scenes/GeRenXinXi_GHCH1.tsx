import { Inset, List, Window } from '../kit';

export default (
  <Window title="更 换 称 号" height={1080}>
    <Inset grow>
      <List name="list" cell="component.GeRenXinXiT_GHCHUI" columns={1} gap={12} sample={6} />
    </Inset>
  </Window>
);
