/*
 * Builds a wheel of twelve prizes around a spinning disc, with the sales figures above it and the
 * list of results below. The function cell computes a prize's place from its index, and the wheel
 * box calls it for 0 to 11. The start button and txt_result share the middle of the wheel, the
 * latter hidden at first, so one gives way to the other. The disc, the flash and the ring of
 * prizes have the same centre, which has to stay common to them if the wheel is moved or resized.
 */
import {
  type Animation,
  BigNumber,
  Box,
  Button,
  CloseButton,
  Image,
  Label,
  List,
  Page,
  ProgressBar,
  Ribbon,
  View,
} from '../kit';

/**
 * Width and height of a prize. Neighbours on the ring are about 128 apart from centre to centre,
 * so a larger value makes their boxes overlap more.
 */
const CELL = 130;
/**
 * Distance from the wheel's middle to a prize's middle. The inner edge at 248 - 65 = 183 clears
 * the disc, whose radius is 168, and the outer edge at 313 stays on the wheel picture, whose
 * radius is 345.
 */
const RADIUS = 248;
/** The middle of the wheel, in its box. */
const middle = { x: 360, y: 345 };
/**
 * Sample texts for half the ring. Prizes use i % 6, so prize 7 shows the same text as prize 1.
 */
const things = ['销量+1.2万', '钞票*3.2万', '销量+4.3万', '唱片兑换券*5', '奖励翻倍', '次数+2'];

/** What the light can stop on. */
const cell = (i: number) => {
  // A twelfth of a circle is PI / 6. Taking 3 off turns the start back by a quarter, so prize 0
  // stands at the top, 3 at the right, 6 at the bottom and 9 at the left.
  const angle = ((i - 3) * Math.PI) / 6;
  // The place given to a view is its top left corner, hence the half cell taken off. Prize 3 gets
  // 360 + 248 - 65 = 543. Rounding keeps the pictures on whole coordinates.
  const x = Math.round(middle.x + RADIUS * Math.cos(angle) - CELL / 2);
  // As y grows downwards, rising angles run clockwise. Prize 0 gets 345 - 248 - 65 = 32, and prize
  // 1 gets 65.
  const y = Math.round(middle.y + RADIUS * Math.sin(angle) - CELL / 2);
  // The inner names repeat in all twelve prizes, so a part has to be looked up inside its own
  // view_item_. The tail and the selection frame are 170 wide and start at -20, which centres them
  // on the cell of 130. In the layout prize 1 alone shows the frame.
  return (
    <View name={`view_item_${i}`} at={[x, y, CELL, CELL]} mouseThrough>
      <Image
        name="image_tail"
        skin="ui/hechengqi/tu_tail.png"
        at={[-20, -20, 170, 170]}
        blendMode="add"
        alpha={0}
      />
      <Image name="image_bg" skin={`ui/hechengqi/tu_cjk${(i % 6) + 1}.png`} at={[0, 0, CELL, CELL]} />
      <Image name="image_sel" skin="ui/hechengqi/tu_sel.png" at={[-20, -20, 170, 170]} visible={i === 1} />
      <Image name="image_item" skin="ui/icon/item_4.png" at={[33, 16, 64, 64]} />
      <Label
        name="txt_item"
        look="white"
        fontSize={24}
        stroke={5}
        align="center"
        at={[5, 81, 120, 34]}
        sample={things[i % 6]}
      />
    </View>
  );
};

/**
 * The badge swells to 1.14 while it tips from -5 to 5 degrees, and is back after 16 frames, two
 * thirds of a second. First and last values are equal, so the motion can repeat without a jump.
 * The animation is set on image_double and moves image_badge within it.
 */
const throb: Animation = {
  fps: 24,
  tracks: {
    'image_badge.scale': { 0: 1, 8: [1.14, 'sineOut'], 16: [1, 'sineIn'] },
    'image_badge.angle': { 0: -5, 8: 5, 16: -5 },
  },
};

/** How often the new record is sold. */
const sales = (
  <Box name="box_sales" at={[24, 104, 672, 168]} mouseThrough>
    <Image skin="ui/hechengqi/glass_pink.png" at={[0, 0, 672, 168]} />
    <Image name="image_level" skin="ui/tongyong/item_pingduan4.png" at={[16, 49, 128, 64]} middle />
    <BigNumber name="clip_Score" font="score" value="" at={[146, 16, 380, 76]} sample="12.8万" />
    <ProgressBar name="progress_Score" tone="pink" at={[150, 114, 300, 32]} value={0.6} />
    <Label
      name="txt_sale"
      look="white"
      color="#ffe27a"
      align="center"
      at={[460, 106, 200, 46]}
      sample="销量：+3.2万"
    />
  </Box>
);

/** The last step of a mix: a light runs around, and what it stops on makes the record sell better. */
export default (
  <Page background="ui/hechengqi/bg_wheel.jpg">
    <Image
      name="image_rays"
      skin="ui/hechengqi/tu_flash.png"
      at={[-140, 128, 1000, 1000]}
      middle
      blendMode="add"
      alpha={0.25}
    />
    {sales}
    <Box name="box_wheel" at={[0, 283, 720, 690]} mouseThrough>
      <Image skin="ui/hechengqi/tu_zp.png" at={[15, 0, 690, 690]} />
      <Image name="image_disc" skin="ui/luzhi/disc.png" at={[192, 177, 336, 336]} middle />
      {Array.from({ length: 12 }, (_, i) => cell(i))}
      <Image
        name="image_flash"
        skin="ui/hechengqi/tu_flash.png"
        at={[160, 145, 400, 400]}
        middle
        blendMode="add"
        alpha={0}
      />
      <Box name="box_times" at={[250, 228, 220, 50]}>
        <Label
          night={[0, 0, 220, 50]}
          name="txt_times"
          align="center"
          at={[6, 2, 208, 44]}
          sample="可混音5次"
        />
      </Box>
      <Button
        name="btn_recommend"
        label="开始混音"
        labelSize={38}
        skin="pink"
        at={[240, 296, 240, 108]}
        middle
      />
      <Label
        name="txt_result"
        look="white"
        color="#fff6a8"
        fontSize={52}
        stroke={9}
        strokeColor="#7c1844"
        align="center"
        at={[150, 296, 420, 100]}
        middle
        mouseEnabled={false}
        visible={false}
      />
    </Box>
    <Box name="box_list" at={[24, 992, 672, 168]} mouseThrough>
      <Image skin="ui/hechengqi/glass_pink.png" at={[0, 0, 672, 168]} />
      <Label look="white" color="#ffe27a" text="混音成果" at={[26, 8, 200, 44]} />
      <List
        name="list"
        cell="component.T_wpk2UI"
        direction="horizontal"
        at={[24, 54, 624, 96]}
        gap={12}
        hideScrollBar
        sample={5}
      />
    </Box>
    <View name="image_double" at={[496, 958, 190, 76]} animations={{ ani1: throb }} mouseThrough>
      <Image name="image_badge" skin="ui/hechengqi/tu_double.png" at={[0, 0, 190, 76]} middle />
    </View>
    <Box name="box_top" at={[0, 0, 720, 100]} mouseThrough>
      <Ribbon title="混 音 时 刻" y={4} centerX={0} />
      <CloseButton at={[632, 10]} />
    </Box>
  </Page>
);
