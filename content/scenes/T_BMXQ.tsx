/*
 * Shows the departments in a one-column list, each with its present effects beside the improved
 * ones.
 */
import { Inset, List, Popup } from '../kit';

/**
 * The index spreads the sample numbers: the first row goes from +5% to +6% and from +20 to +25,
 * the last from +8% to +9% and from +23 to +28.
 */
const departments = [
  ['tu_lyp', '录音室', '录制销量'],
  ['tu_scb', '市场部', '发行收入'],
  ['tu_ggb', '公关部', '粉丝增长'],
  ['tu_swb', '商务部', '演出收入'],
].map(([picture, txt_name, effect], i) => ({
  image_bm: `ui/bumenxiangqing/${picture}.png`,
  txt_name,
  txt_desc_0: `${effect}+${5 + i}%`,
  txt_desc_new_0: `${effect}+${6 + i}%`,
  txt_desc_1: `音乐币奖励+${20 + i}`,
  txt_desc_new_1: `音乐币奖励+${25 + i}`,
}));

/** What the scale of the company gives to its departments. */
export default (
  <Popup title="部 门 详 情" width={660}>
    <Inset>
      <List name="list" cell="component.BMXQ_TUI" columns={1} gap={12} height={620} sample={departments} />
    </Inset>
  </Popup>
);
