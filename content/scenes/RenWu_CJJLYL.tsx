/*
 * Shows the level rewards as a one-column list in a popup, with six sample levels to fill it.
 */
import { Inset, List, Popup } from '../kit';

const levels = [1, 2, 3, 4, 5, 6].map((level) => ({ txt_desc: `荣誉等级达到Lv.${level}` }));

/** What all levels of the honours bring. */
export default (
  <Popup title="等级奖励" width={650} height={880} fits>
    <Inset grow padding={12}>
      <List name="list" cell="component.RenWuT_CJJLYLUI" columns={1} gap={8} sample={levels} />
    </Inset>
  </Popup>
);
