/*
 * Shows the rules as one wrapped text, aligned to the top, with the newline in `sample` separating
 * the numbered points.
 */
import { Label, Window } from '../kit';

const sample =
  '1、每天0点时系统会为处于相同赛区的玩家匹配对手，参与当天的格莱美比赛；\n2、最后决出冠亚军和四强、八强、十六强名单并发放相应奖励；';

/** How the award show goes. */
export default (
  <Window title="格莱美规则" height={900}>
    <Label
      name="lab_rule"
      fontSize={26}
      leading={12}
      valign="top"
      wordWrap
      width={620}
      height={770}
      sample={sample}
    />
  </Window>
);
