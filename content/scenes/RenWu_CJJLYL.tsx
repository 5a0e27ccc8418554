import { Inset, List, Popup } from '../kit';

/** What all levels of the honours bring. */
export default (
  <Popup title="等级奖励" width={650} height={880}>
    <Inset grow padding={12}>
      <List name="list" cell="component.RenWuT_CJJLYLUI" columns={1} gap={8} sample={6} />
    </Inset>
  </Popup>
);
