import { DjShelf } from '../../kit/events';

/** Packs with plays at the DJ's booth. */
export default (
  <DjShelf banner="ui/djzhiye/tu_banner2.png" cell="activity.activity_c.XinYuanZhaoMuT_XYLBUI" columns={1} />
);
