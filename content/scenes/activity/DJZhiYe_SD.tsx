import { DjShelf } from '../../kit/events';

/** What the points of the DJ night buy. */
export default (
  <DjShelf banner="ui/djzhiye/tu_banner1.png" cell="activity.activity_c.DJZhiYeT_SDUI" columns={3} />
);
