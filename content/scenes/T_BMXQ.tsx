import { Inset, List, Popup } from '../kit';

/** What the scale of the company gives to its departments. */
export default (
  <Popup title="部 门 详 情" width={660}>
    <Inset>
      <List name="list" cell="component.BMXQ_TUI" columns={1} gap={12} height={620} sample={4} />
    </Inset>
  </Popup>
);
