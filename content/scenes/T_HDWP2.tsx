import { Box, Button, Image, Label, List, Page, View } from '../kit';

const middle = { anchorX: 0.5, anchorY: 0.5 } as const;

const rewards = ['名曲碎片', '环球邀请函', '钻石', '音乐币'].map((txt_name, i) => ({
  txt_name,
  txt_num: `x${(i + 1) * 10}`,
  img_quality: `ui/tongyong/pzk_${i + 3}.png`,
  image_item: `ui/icon/item_${i + 1}.png`,
}));

/** The chest shakes and opens, what was in it flies up. */
const open = {
  fps: 30,
  labels: { box_close: 0, box_open: 16, wp_end: 32 },
  tracks: {
    'image_box.angle': [[0, 0], [4, -6], [8, 6], [12, -4], [16, 0]],
    'image_box.scale': [[0, 1], [13, 0.92], [17, 1.1, 'backOut'], [22, 1]],
    'box_item.scale': [[0, 0], [16, 0], [30, 1, 'backOut']],
    'box_item.dy': [[0, 360], [16, 360], [30, 0, 'cubicOut']],
    'box_item.alpha': [[0, 0], [16, 0], [20, 1]],
  },
} as const;

/** The next thing flies out of the open chest. */
const next = {
  fps: 30,
  labels: { wp_end: 18 },
  tracks: {
    'image_box.scale': [[0, 1], [3, 0.94], [7, 1.06], [12, 1]],
    'box_item.scale': [[0, 0], [4, 0], [18, 1, 'backOut']],
    'box_item.dy': [[0, 360], [4, 360], [18, 0, 'cubicOut']],
    'box_item.alpha': [[0, 0], [4, 0], [8, 1]],
  },
} as const;

/** The chest makes room for the one that waits. */
const change = {
  fps: 30,
  labels: { change_box: 10, qh_end: 24 },
  tracks: {
    'image_box.dx': [[0, 0], [10, -560, 'cubicIn'], [11, 560, 'step'], [24, 0, 'backOut']],
    'box_nex.scale': [[0, 1], [10, 0], [16, 0], [24, 1, 'backOut']],
  },
} as const;

const total = {
  fps: 30,
  tracks: {
    'box_list.scale': [[0, 0], [12, 1, 'backOut']],
    'box_list.alpha': [[0, 0], [6, 1]],
  },
} as const;

const turn = { auto: true, fps: 30, tracks: { 'img_rays.angle': [[0, 0], [600, 360]] } } as const;

export default (
  <Page
    background="ui/tongyong/bg_night.jpg"
    animations={{ ani_open: open, ani_next: next, ani_change: change, ani_total: total, ani_rays: turn }}
  >
    <Image name="img_rays" skin="ui/tongyong/rays.png" x={-40} y={120} width={800} height={800} {...middle} />
    <Image name="image_box" skin="ui/baoxiang/tu_bx2.png" x={200} y={680} width={320} height={320} {...middle} />
    <Box name="box_nex" x={540} y={900} width={150} height={190} {...middle}>
      <Image name="image_nex_box" skin="ui/baoxiang/tu_bx3.png" x={5} y={0} width={140} height={140} />
      <Image skin="ui/tongyong/glass.png" x={45} y={140} width={60} height={44} />
      <Label name="label_count" look="white" align="center" x={45} y={140} width={60} height={44} sample="3" />
    </Box>
    <Box name="box_item" x={110} y={230} width={500} height={420} {...middle}>
      <View name="view_item" x={160} y={0} width={180} height={180}>
        <Image name="img_quality" skin="ui/tongyong/pzk_5.png" x={0} y={0} width={180} height={180} />
        <Image name="image_item" skin="ui/icon/item_1.png" x={20} y={18} width={140} height={140} />
        <View name="view_cp" x={0} y={0} width={180} height={180} visible={false}>
          <Image name="img_head" skin="ui/icon/cp_1.jpg" x={18} y={18} width={144} height={144} />
        </View>
        <Image name="img_black" skin="ui/tongyong/black.png" x={0} y={0} width={180} height={180} visible={false} />
        <Image name="image_add" skin="ui/tongyong/plus.png" x={140} y={-10} width={50} height={50} visible={false} />
        <Label name="label_count" look="number" x={0} y={138} width={170} height={36} visible={false} sample="1" />
      </View>
      <Image name="image_item_quality" skin="ui/tongyong/tu_bq1.png" x={20} y={10} width={100} height={60} visible={false} />
      <Label name="label_name" look="title" fontSize={36} align="center" x={0} y={196} width={500} height={56} sample="名曲碎片" />
      <Label name="label_num" look="white" fontSize={34} color="#ffe27a" align="center" x={0} y={252} width={500} height={48} sample="x30" />
      <Label name="label_desc" look="white" align="center" x={0} y={306} width={500} height={44} sample="收集后可合成完整的名曲" />
    </Box>
    <Box name="box_list_parent" x={20} y={380} width={680} height={230} centerX={0} sample={{ visible: false }}>
      <Box name="box_list" x={0} y={0} width={680} height={230} {...middle}>
        <List name="list" cell="component.T_HDWP2UI" direction="horizontal" spaceX={5} x={0} y={0} width={680} height={230} sample={rewards} />
      </Box>
    </Box>
    <Box name="box_title" x={110} y={300} width={500} height={260} visible={false} {...middle}>
      <Image name="image_title_bg" skin="ui/yinyuejie/tu_pmjl2.png" x={0} y={0} width={500} height={140} />
      <Image name="image_title" skin="ui/yinyuejie/tu_pmjl.png" x={90} y={24} width={320} height={90} />
      <Label name="label_rank" look="title" align="center" x={0} y={150} width={500} height={80} sample="第3名" />
    </Box>
    <Box name="box_click" x={0} y={0} width={720} height={1280} />
    <Button name="btn_close" skin="ui/tongyong/clear.png" x={0} y={0} width={720} height={1280} visible={false} />
  </Page>
);
