import { Inset, List, Window } from '../kit';

/** The one that is worn, some that the player has, and some that he can still get. */
const titles = [5, 1, 2, 3, 4, 6].map((title, i) => ({
  img_ch: `ui/chenghao/ch_${title}.png`,
  txt_time: i === 1 ? '6天12时后失效' : '',
  btn_up: { visible: i > 0 && i < 4 },
  btn_down: { visible: i === 0 },
  box_hq: { visible: i > 3 },
  ...Object.fromEntries([0, 1, 2].map((n) => [`box_${n}`, { [`lab_${n}`]: `+${20 * (title + n)}` }])),
}));

export default (
  <Window title="更 换 称 号" height={1080}>
    <Inset grow>
      <List name="list" cell="component.GeRenXinXiT_GHCHUI" columns={1} gap={12} sample={titles} />
    </Inset>
  </Window>
);
