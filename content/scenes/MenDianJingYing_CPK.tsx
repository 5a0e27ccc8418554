/*
 * Lays out a window that runs from a sales goal at the top, through the shelf's level and bonus,
 * to a list of records and the buttons that act on the choice. Several parts share one place and
 * take turns: txt_label, box_star with txt_star, and image_none use the same band under the level,
 * while box_market1 covers the band of image_worse and txt_limit. btn_pass lies exactly on
 * btn_add, so showing one calls for hiding the other. pro comes after pro_pre at the same spot, so
 * the earlier bar shows where the later one leaves it uncovered. The ani_get tracks find btn_get
 * by its name, so the two have to be renamed together.
 */
import { Box, Button, Image, ItemCell, Label, List, ProgressBar, RichText, Window } from '../kit';
import { Empty } from '../kit/empty';

/**
 * Backs the strip with the shelf's level and bonus, where it is drawn at 620 by 96; the texts that
 * take turns there all lie on it.
 */
const inset = 'ui/tongyong/inset.png';
/**
 * Each number gives a star both its name and its place: star 5 is named star5 and starts at 32 * 5
 * = 160. At 36 wide it ends at 196, just inside the 200 of box_star. A seventh would end at 228
 * and run into txt_star beside it.
 */
const stars = [0, 1, 2, 3, 4, 5];

/** It shakes once there is something to get. */
const ready = {
  tracks: { 'btn_get.angle': { 0: 0, 4: -9, 8: 9, 12: -7, 16: 5, 20: 0, 44: 0 } },
} as const;

/** Which record goes onto a shelf, and what that does for the city's goal. */
export default (
  <Window
    title="选 择 唱 片"
    height={1120}
    background="ui/mendianjingying/bg_md1.jpg"
    animations={{ ani_get: ready }}
  >
    <Box height={996}>
      <Box name="box_market0" at={[0, 0, 620, 118]}>
        <RichText name="txt_sale" fontSize={28} at={[8, 0, 470, 46]} sample="总销量：1.2万(+3800)" />
        <ProgressBar name="pro_pre" tone="green" at={[0, 56, 490, 42]} sample={0.8} />
        <ProgressBar name="pro" skin="ui/tongyong/bar_over.png" at={[0, 56, 490, 42]} sample={0.5} />
        <Label name="txt_rate" look="white" align="center" at={[0, 55, 490, 40]} sample="80%" />
        <Button name="btn_get" skin="ui/baoxiang/tu_bx3.png" at={[512, 6, 100, 100]} middle />
      </Box>
      <Box at={[0, 122, 620, 96]}>
        <Image skin={inset} at={[0, 0, 620, 96]} />
        <RichText name="txt_lv" at={[20, 4, 580, 44]} sample="LV.3 销量+15%" />
        <RichText name="txt_label" at={[20, 48, 580, 44]} sample="放置摇滚曲风唱片，总销量+20%" />
        <Box name="box_star" at={[16, 50, 200, 40]} visible={false}>
          {stars.map((i) => (
            <Image name={`star${i}`} skin="ui/tongyong/xing1_0.png" at={[32 * i, 2, 36, 36]} />
          ))}
        </Box>
        <RichText name="txt_star" at={[220, 48, 390, 44]} visible={false} sample="(满足1颗星总销量+4%)" />
        <Label
          name="image_none"
          look="soft"
          text="此货架没有特别加成"
          at={[20, 48, 580, 44]}
          visible={false}
        />
      </Box>
      <List
        name="cp_list"
        cell="component.MenDianJingYingT_CPKUI"
        columns={1}
        gap={10}
        at={[0, 230, 620, 604]}
        hideScrollBar
        sample={5}
      />
      <Empty title="没有可以放置的唱片" link="录制销量更高的唱片吧~" at={[30, 330, 560, 300]} />
      <Label
        name="image_worse"
        look="soft"
        align="center"
        text="暂时没有更好的唱片，去录制一张吧~"
        at={[0, 836, 620, 36]}
        visible={false}
      />
      <Label
        name="txt_limit"
        look="price"
        fontSize={26}
        align="center"
        at={[0, 868, 620, 36]}
        sample="本店销量不可低于2000"
      />
      <Box name="box_market1" at={[0, 838, 620, 66]} visible={false}>
        <Label name="txt_fill" look="soft" at={[10, 0, 260, 62]} sample="快速补齐销量(3/3)" />
        <Image skin="ui/tongyong/night.png" at={[294, 8, 150, 46]} />
        <Image skin="ui/icon/item_19.png" at={[276, 4, 54, 54]} />
        <Label name="txt_cost" look="white" align="center" at={[332, 8, 106, 44]} sample="4500" />
        <Button name="btn_buy" label="补 齐" skin="small_green" width={150} at={[462, -6]} />
      </Box>
      <Button name="btn_go" label="录 制" skin="secondary" at={[70, 904]} />
      <Button name="btn_pass" label="放 置" at={[330, 904]} visible={false} />
      <Button name="btn_add" label="放 置" at={[330, 904]} />
      <Box name="box_preview" at={[290, 108, 330, 120]} visible={false}>
        <Image skin="ui/tongyong/night.png" at={[0, 0, 330, 120]} />
        {[0, 1, 2].map((i) => (
          <ItemCell name={`view_item${i}`} size={92} at={[16 + 102 * i, 14]} />
        ))}
      </Box>
    </Box>
  </Window>
);
