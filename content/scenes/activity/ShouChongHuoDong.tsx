/*
 * Shows the artist to be chosen above three rows of presents, all inside box_main so that the
 * opening animation moves them together. The tabs stand beside a single set of artist pictures, so
 * a change of tab has to refill those pictures. btn_close_1 starts hidden at the very place of the
 * other close button.
 */
import { Box, Button, CloseButton, Image, ItemCell, Label, Page, Tabs } from '../../kit';

/**
 * The tracks find their target by name, so box_main must keep its name. Keys are frames: at 30 a
 * second the box grows from 0.7 to 1.04 by frame 8 and settles at 1 by frame 12, after 0.4
 * seconds, while it is fully opaque from frame 6.
 */
const appear = {
  fps: 30,
  tracks: {
    'box_main.scale': { 0: 0.7, 8: [1.04, 'sineOut'], 12: [1, 'sineIn'] },
    'box_main.alpha': { 0: 0, 6: 1 },
  },
} as const;

/**
 * The order sets both place and name: the third day gets y = 500 + 248 = 748 and the name
 * box_day3, with cells view_reward3_0 to view_reward3_2. A fourth row would start at 872 and run
 * into box_go at 884.
 */
const days = ['充值当天', '第二天', '第三天'];

/** The first purchase brings an artist whom the player chooses, and two days more of presents. */
export default (
  <Page animations={{ ani1: appear }}>
    <Box name="box_main" at={[0, 130, 720, 1040]} middle>
      <Image skin="ui/tongyong/window.png" at={[16, 60, 688, 960]} />
      <Image skin="ui/tongyong/rays.png" at={[-60, 80, 480, 480]} alpha={0.7} />
      <Image name="image_title" skin="ui/shouchong/bt_shouchong.png" at={[150, 0]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[44, 126, 256, 360]} />
      <Image name="image_ava" skin="ui/tongyong/clear.png" at={[40, 150, 260, 340]} />
      <Image name="image_type" skin="ui/tongyong/tu_sf1.png" at={[324, 134, 52, 52]} />
      <Image name="image_style0" skin="ui/tongyong/tu_bqqb1.png" at={[388, 138, 84, 44]} />
      <Image name="image_style1" skin="ui/tongyong/tu_bqqb1.png" at={[480, 138, 84, 44]} />
      <Image name="image_star" skin="ui/shouchong/tu_star1.png" at={[318, 194]} />
      <Label
        name="label_desc"
        text="首次充值任意金额，即可任选一位稀有艺人加入公司！"
        wordWrap
        valign="top"
        at={[324, 276, 340, 110]}
      />
      <Tabs name="btn_tab" labels={['唱将', '偶像', '创作']} at={[320, 400, 350, 72]} />
      {days.map((day, i) => (
        <Box name={`box_day${i + 1}`} at={[44, 500 + 124 * i, 632, 114]}>
          <Image skin="ui/tongyong/card.png" at={[0, 0, 632, 114]} />
          <Label text={day} look="heading" align="center" at={[14, 32, 150, 48]} />
          {[0, 1, 2].map((cell) => (
            <ItemCell name={`view_reward${i + 1}_${cell}`} size={88} at={[180 + 104 * cell, 12]} />
          ))}
          <Image name={`image_ylq${i + 1}`} skin="ui/renwu/tu_ylq.png" at={[498, 26]} visible={false} />
        </Box>
      ))}
      <Box name="box_go" at={[190, 884, 340, 104]}>
        <Image name="image_btn" skin="ui/shouchong/btn_qwcz.png" at={[0, 0]} />
        <Image name="image_go" skin="ui/shouchong/tu_ljgm.png" at={[20, 14]} />
      </Box>
      <Button name="btn_close_1" skin="close" x={640} y={36} visible={false} />
      <CloseButton x={640} y={36} />
    </Box>
  </Page>
);
