/*
 * Shows a page of rules in a tall window, as one long wrapped label inside a vertical panel.
 */
import { Box, Image, Inset, Label, Panel, Window } from '../kit';

/**
 * Joined with line breaks because a single label carries the whole list; each entry starts a new
 * paragraph there.
 */
const rules = [
  '1. 每日 00:00 重置挑战次数。',
  '2. 挑战成功可获得名曲碎片与音乐币。',
  '3. 上阵艺人的曲风与名曲契合时，获得额外加成。',
  '4. 赛季结束后，奖励通过邮件发放。',
].join('\n');

export default (
  <Window
    title={<Image name="image_title" skin="ui/tongyong/bt_gzsm.png" width={280} height={70} />}
    height={980}
    close="beside"
    y={-10}
  >
    <Inset grow padding={22}>
      <Panel name="panel_tips" grow direction="vertical" elasticDistance={0}>
        <Box name="box_c" width={572}>
          <Label name="lb_content" fontSize={26} leading={7} wordWrap width={572} sample={rules} />
        </Box>
      </Panel>
    </Inset>
  </Window>
);
