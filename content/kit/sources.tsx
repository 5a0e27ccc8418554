/*
 * Lays out a window about one piece of gear: a card with its picture and numbers, a strip with the
 * heads of its wearers, and a list of ways to get it that takes the remaining height. The caller
 * names the controls that differ and hands in two pieces of the scene, which are set into the card
 * unchanged.
 */
import { Box, Image } from './boxes';
import type { SceneChild } from './jsx-runtime';
import { List } from './lists';
import { Label } from './texts';
import { Card, Inset, Window } from './windows';

/**
 * `rank` and `effect` have to bring their own positions. The picture takes the upper 120 of a box
 * 150 high, which leaves 30 for the rank; the effect has the gap between the description, ending
 * at 102, and the counts at 140.
 */
interface WearableOptions {
  /** Control names that differ between kinds of gear. */
  icon: string;
  /**
   * Names the box around the heads, which leaves 16 free on either side of the strip.
   */
  wearerBox: string;
  /**
   * Names the list inside that box, so it moves along with it.
   */
  wearerList: string;
  /** How far the piece has come, under its picture. */
  rank: SceneChild;
  /** A line about what it does for whom. */
  effect?: SceneChild;
  /**
   * Used twice: whole in the hidden `label_tip`, and as the heading of the strip without its first
   * '您暂无'. So '您暂无可佩戴艺人' gives the heading '可佩戴艺人'; a tip without these words appears in full in
   * both.
   */
  tip: string;
}

/**
 * Sample rows for the list of ways, one object per row.
 */
const ways = [
  { txt_name: '名曲挑战', lab_content: '挑战各地名曲获得' },
  { txt_name: '环球演出', lab_content: '完成巡回演出有几率获得' },
];

/** Where a piece of gear comes from, what it adds, and who can wear it. */
export const WearableSources = ({ icon, wearerBox, wearerList, rank, effect, tip }: WearableOptions) => (
  <Window title="获 取 途 径" width={660} height={1080}>
    <Card flow="row" align="center" gap={20} padding={[18, 20, 22, 20]}>
      <Box width={120} height={150}>
        <Image name="image_quality" skin="ui/tongyong/pzk_yr2.png" x={0} y={0} width={120} height={120} />
        <Image name={icon} skin="ui/icon/zb_1.png" x={12} y={12} width={96} height={96} />
        {rank}
      </Box>
      <Box width={410} height={176}>
        <Label
          name="txt_name"
          look="heading"
          fontSize={30}
          x={0}
          y={0}
          width={270}
          height={40}
          sample="木马八音盒"
        />
        <Image name="image_cp_attr" skin="ui/tongyong/item_2.png" x={280} y={0} width={40} height={40} />
        <Label name="txt_cp_attr" look="good" x={326} y={0} width={84} height={40} sample="+120" />
        <Label
          name="txt_desc"
          look="soft"
          wordWrap
          x={0}
          y={42}
          width={410}
          height={60}
          sample="舞台上最闪亮的一件"
        />
        {effect}
        <Label name="txt_have" look="soft" x={0} y={140} width={200} height={34} sample="拥有：2" />
        <Label name="txt_need" look="soft" x={205} y={140} width={200} height={34} sample="需要：5" />
      </Box>
    </Card>
    <Box name="box_wearers" height={190}>
      <Image skin="ui/tongyong/inset.png" x={0} y={0} width={592} height={190} />
      <Label text={tip.replace('您暂无', '')} x={20} y={8} width={400} height={36} />
      {/* The game moves it to the middle when there are few heads. */}
      <Box name={wearerBox} x={16} y={60} width={560} height={110}>
        <List
          name={wearerList}
          cell="kit.HeadUI"
          direction="horizontal"
          gap={30}
          x={0}
          y={0}
          width={560}
          height={110}
          sample={5}
        />
      </Box>
      <Label
        name="label_tip"
        look="soft"
        align="center"
        text={tip}
        x={0}
        y={84}
        width={592}
        height={50}
        visible={false}
      />
    </Box>
    <Inset grow>
      <List name="list" cell="component.HQTJ_TUI" columns={1} gap={10} sample={ways} />
    </Inset>
  </Window>
);
