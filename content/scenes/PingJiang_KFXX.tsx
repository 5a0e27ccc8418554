import { Inset, List, Popup } from '../kit';

/** The servers that share a ranking. */
export default (
  <Popup title="同组服务器" height={640}>
    <Inset grow>
      <List name="list" cell="component.PingJiangT_KFXXUI" columns={2} gap={12} hideScrollBar sample={6} />
    </Inset>
  </Popup>
);
