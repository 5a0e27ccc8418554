/*
 * Plays the opening of one or more chests, item by item, and ends with a list of what was won.
 * Opening brings up the first item, the next animation brings further ones out of the open chest,
 * and the change animation swaps in the waiting chest. Frame labels mark the moments that other
 * code can act on. At change_box the chest, 320 wide at x 200, has moved 560 left and ends at -40,
 * out of view, while box_nex has shrunk to nothing, so both pictures can be replaced unseen.
 */
import { Box, Button, Image, Label, List, Page, View } from '../kit';

/**
 * Sample entries for the closing list. The index sets the amounts 10 to 40, the quality pictures 3
 * to 6 and the item icons 1 to 4.
 */
const rewards = ['名曲碎片', '环球邀请函', '钻石', '音乐币'].map((txt_name, i) => ({
  txt_name,
  txt_num: `${(i + 1) * 10}`,
  img_quality: `ui/tongyong/pzk_${i + 3}.png`,
  image_item: `ui/icon/item_${i + 1}.png`,
}));

/** The chest shakes and opens, what was in it flies up. */
const open = {
  fps: 30,
  labels: { box_close: 0, box_open: 16, wp_end: 32 },
  tracks: {
    'box_chest.angle': { 0: 0, 4: -6, 8: 6, 12: -4, 16: 0 },
    'box_chest.scale': { 0: 1, 13: 0.92, 17: [1.1, 'backOut'], 22: 1 },
    'box_item.scale': { 0: 0, 16: 0, 30: [1, 'backOut'] },
    'box_item.dy': { 0: 360, 16: 360, 30: [0, 'cubicOut'] },
    'box_item.alpha': { 0: 0, 16: 0, 20: 1, 32: 1 },
  },
} as const;

/** The next thing flies out of the open chest. */
const next = {
  fps: 30,
  labels: { wp_end: 18 },
  tracks: {
    'box_chest.scale': { 0: 1, 3: 0.94, 7: 1.06, 12: 1 },
    'box_item.scale': { 0: 0, 4: 0, 18: [1, 'backOut'] },
    'box_item.dy': { 0: 360, 4: 360, 18: [0, 'cubicOut'] },
    'box_item.alpha': { 0: 0, 4: 0, 8: 1 },
  },
} as const;

/** The chest makes room for the one that waits. */
const change = {
  fps: 30,
  labels: { change_box: 10, qh_end: 24 },
  tracks: {
    'box_chest.dx': { 0: 0, 10: [-560, 'cubicIn'], 11: [560, 'step'], 24: [0, 'backOut'] },
    'box_nex.scale': { 0: 1, 10: 0, 16: 0, 24: [1, 'backOut'] },
  },
} as const;

/**
 * Brings in the closing list: fully opaque after 6 frames, full size after 12, or 0.4 seconds.
 * Only the inner box_list is animated, so box_list_parent has to be visible already for any of it
 * to be seen.
 */
const total = {
  fps: 30,
  tracks: {
    'box_list.scale': { 0: 0, 12: [1, 'backOut'] },
    'box_list.alpha': { 0: 0, 6: 1 },
  },
} as const;

/**
 * One turn lasts 600 frames, 20 seconds at this rate, and ends at the angle it began with. It runs
 * on img_rays, which none of the other four animations touch, so it can go on while they play.
 */
const turn = {
  auto: true,
  fps: 30,
  tracks: {
    'img_rays.angle': { 0: 0, 600: 360 },
  },
} as const;

/**
 * Order matters here, since later children lie on top. box_click covers 720 by 1600 above the
 * chest and the item, but comes before the list, the title and btn_close, so these stay over it.
 * The name label_count occurs twice, once in box_count for the chests left and once inside
 * view_item, so a lookup has to start from the right parent. Animated offsets end at 0, which
 * means that the positions given here are the resting places: box_item starts 360 lower, at 590,
 * and rises to 230.
 */
export default (
  <Page
    background="ui/tongyong/bg_night.jpg"
    animations={{ ani_open: open, ani_next: next, ani_change: change, ani_total: total, ani_rays: turn }}
  >
    <Image name="img_rays" skin="ui/tongyong/rays.png" at={[-40, 120, 800, 800]} alpha={0.5} middle />
    <Box name="box_chest" at={[200, 680, 320, 320]} middle>
      <Image name="image_box" skin="ui/baoxiang/tu_bx2.png" at={[0, 0, 320, 320]} />
    </Box>
    <Box name="box_count" at={[290, 1010, 140, 44]}>
      <Label glass={[0, 0, 140, 44]} fontSize={24} text="剩余" at={[20, 0, 60, 44]} />
      <Label name="label_count" look="white" color="#ffe27a" align="center" at={[76, 0, 44, 44]} sample="3" />
    </Box>
    <Box name="box_nex" at={[546, 940, 150, 190]} middle>
      <Image name="image_nex_box" skin="ui/baoxiang/tu_bx3.png" at={[5, 0, 140, 140]} />
      <Label glass name="label_next" align="center" at={[45, 140, 60, 44]} sample="3" />
    </Box>
    <Box name="box_item" at={[110, 230, 500, 420]} middle>
      <View name="view_item" at={[160, 0, 180, 180]}>
        <Image name="img_quality" skin="ui/tongyong/pzk_5.png" at={[0, 0, 180, 180]} />
        <Image name="image_item" skin="ui/icon/item_1.png" at={[20, 18, 140, 140]} />
        <View name="view_cp" at={[0, 0, 180, 180]} visible={false}>
          <Image name="img_head" skin="ui/icon/cp_1.jpg" at={[18, 18, 144, 144]} />
        </View>
        <Image name="img_black" skin="ui/tongyong/veil.png" at={[5, 5, 170, 170]} visible={false} />
        <Image name="image_add" skin="ui/tongyong/plus.png" at={[140, -10, 50, 50]} visible={false} />
        <Label name="label_count" look="number" at={[0, 138, 170, 36]} visible={false} sample="1" />
      </View>
      <Image name="image_item_quality" skin="ui/tongyong/tu_bq1.png" at={[20, 10, 100, 60]} visible={false} />
      <Label
        name="label_name"
        look="title"
        fontSize={36}
        align="center"
        at={[0, 196, 500, 56]}
        sample="名曲碎片"
      />
      <Label
        name="label_num"
        look="white"
        fontSize={34}
        color="#ffe27a"
        align="center"
        at={[0, 252, 500, 48]}
        sample="30"
      />
      <Label
        name="label_desc"
        look="white"
        align="center"
        at={[0, 306, 500, 44]}
        sample="收集后可合成完整的名曲"
      />
    </Box>
    <Box name="box_click" at={[0, -160, 720, 1600]} />
    <Box name="box_list_parent" at={[20, 380, 680, 230]} centerX={0} sample={{ visible: false }}>
      <Box name="box_list" at={[0, 0, 680, 230]} middle>
        <List
          name="list"
          cell="component.T_HDWP2UI"
          direction="horizontal"
          spaceX={5}
          at={[0, 0, 680, 230]}
          sample={rewards}
        />
      </Box>
    </Box>
    <Box name="box_title" at={[110, 300, 500, 260]} visible={false} middle>
      <Image name="image_title_bg" skin="ui/yinyuejie/tu_pmjl2.png" at={[0, 0, 500, 140]} />
      <Image name="image_title" skin="ui/yinyuejie/tu_pmjl.png" at={[90, 12, 320, 90]} />
      <Label name="label_rank" look="title" align="center" at={[0, 150, 500, 80]} sample="第3名" />
    </Box>
    <Button name="btn_close" label="收 下" at={[250, 1120]} visible={false} />
  </Page>
);
