import { Inset, List, Popup } from '../kit';

/** The tasks of the week's album. */
export default (
  <Popup title="每日任务" width={688} height={1120}>
    <Inset grow padding={[10, 0, 10, 0]}>
      <List name="list_zjdb" cell="component.ZhuanJiDaBangT_TZRWUI" gap={10} columns={1} sample={5} />
    </Inset>
  </Popup>
);
