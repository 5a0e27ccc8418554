import { Box, Image, List, Window } from '../kit';
import { Empty } from '../kit/empty';

/** Artists whom the player can lend. */
export default (
  <Window title="选择艺人" height={1060}>
    <Box height={930}>
      <Image skin="ui/tongyong/inset.png" at={[-10, 0, 640, 920]} />
      <Empty title="还没有可以租借的艺人" at={[0, 300, 620, 280]} />
      <List
        name="list"
        cell="component.JiTuanYiRenZuJieT_ZJSZUI"
        columns={1}
        gap={10}
        at={[2, 12, 616, 896]}
        sample={[15, 9, 17, 22, 20].map((id) => ({ image_star: `ui/icon/star_${id}.png` }))}
      />
    </Box>
  </Window>
);
