import { Inset, List, Popup } from '../kit';
import { Empty } from '../kit/empty';

/** All planes that are on their way, and those that have come back. */
export default (
  <Popup title="行 程 管 理" width={700} height={1060}>
    <Inset grow padding={6}>
      <List name="list" cell="component.TingJiPingT_XCGLUI" columns={1} gap={10} sample={4} />
      <Empty name="view_empty" title="暂无行程" hint="派遣一架飞机出去采购吧~" at={[0, 240, 620, 260]} />
    </Inset>
  </Popup>
);
