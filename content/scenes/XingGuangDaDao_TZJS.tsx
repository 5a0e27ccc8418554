/*
 * Shows the day's score, its rewards and a lower panel about the next band. That panel has two
 * forms in the same spot: box_repeat with the next range and its rewards, and box_max for the
 * highest band, which starts hidden. box_get, also hidden at first, has its own strip between the
 * rewards and the panel.
 */
import { Box, CloseArea, CloseHint, Image, ItemCell, Label, Page } from '../kit';

/**
 * Serves two rows, view_item0 to view_item4 and view_next0 to view_next4. Both are full: a sixth
 * cell would start at x 671 and end at 775, past the page's 720.
 */
const places = [0, 1, 2, 3, 4];
/**
 * btn_close appears at once at frame 30, after one second, and txt_close fades in from there to
 * frame 36. The second zero at frame 30 matters: without it the text would start to fade in from
 * frame 0.
 */
const appear = {
  fps: 30,
  tracks: {
    'box_result.scale': { 0: 0.3, 10: [1.06, 'sineOut'], 14: 1 },
    'box_result.alpha': { 0: 0, 6: 1 },
    'btn_close.visible': { 0: false, 30: [true, 'step'] },
    'txt_close.alpha': { 0: 0, 30: 0, 36: 1 },
  },
} as const;

/** The score of the day, what it brings, and the next band. */
export default (
  <Page animations={{ ani1: appear }}>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[-40, 60, 800, 800]} />
    <Box name="box_result" at={[0, 0, 720, 1280]} middle mouseThrough>
      <Image skin="ui/tongyong/window.png" at={[30, 330, 660, 700]} />
      <Image skin="ui/shengji/tu_di0.png" at={[80, 240, 560, 150]} />
      <Label look="title" text="挑战完成" align="center" at={[180, 262, 360, 70]} />
      <Label look="soft" fontSize={28} text="今日得分" align="center" at={[160, 410, 400, 44]} />
      <Label
        name="txt_score0"
        look="price"
        fontSize={64}
        align="center"
        at={[160, 452, 400, 86]}
        sample="1.2万"
      />
      <Image name="image_new" skin="ui/xingguangdadao/tu_jl.png" at={[500, 424]} />
      {places.map((i) => (
        <ItemCell name={`view_item${i}`} size={104} at={[66 + 121 * i, 556]} />
      ))}
      <Box name="box_get" at={[60, 668, 600, 44]} visible={false}>
        <Label look="soft" text="该分段的奖励已经领取" align="center" at={[0, 0, 600, 44]} />
      </Box>
      <Box name="box_repeat" at={[60, 724, 600, 270]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 600, 256]} />
        <Label look="heading" fontSize={28} text="下一分段" align="center" at={[20, 12, 560, 44]} />
        <Label
          name="txt_next"
          look="soft"
          align="center"
          at={[20, 58, 560, 40]}
          sample="分数区间：1.5万-2.2万"
        />
        {places.map((i) => (
          <ItemCell name={`view_next${i}`} size={96} at={[18 + 117 * i, 116]} />
        ))}
      </Box>
      <Box name="box_max" at={[60, 724, 600, 270]} visible={false}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 600, 256]} />
        <Label look="heading" text="已达到最高分段！" align="center" at={[20, 60, 560, 60]} />
        <Label
          name="txt_score1"
          look="price"
          fontSize={48}
          align="center"
          at={[20, 124, 560, 76]}
          sample="6.2万"
        />
      </Box>
    </Box>
    <CloseHint />
  </Page>
);
