/*
 * Lays out a page that moves through several stages laid over one another: a speaker's bubble, an
 * office scene, a web of listeners around the record, and three comment strips. The web, box_YR,
 * starts hidden, and its lines and heads are both built from the same list of end points, so they
 * stay joined when a point moves. The comment strips start at x -690 with a width of 690, just
 * outside the left edge, and have to be moved in. The next button also starts hidden, while the
 * skip button is there from the start.
 */
import { type Animation, Box, Button, Image, Label, Page, SaleInfo, Shade, View } from '../kit';

/**
 * The disc grows past its size to 1.15 at frame 8 and is back at 1 by frame 12, half a second in,
 * while its tilt runs on to frame 14. It sits inside box_YR, so nothing of this is seen until that
 * box is shown.
 */
const light: Animation = {
  fps: 24,
  tracks: {
    'image_center.scale': { 0: 0, 8: [1.15, 'sineOut'], 12: 1 },
    'image_center.angle': { 0: -40, 14: 0 },
  },
};

/** The five directions in which the word spreads, from the middle. */
const middle = [360, 300] as const;
/**
 * Points are in the coordinates of box_YR. Their order gives the number in the names of lines,
 * heads and dots, and picks the head picture, so a sixth point would also need a head_6.png.
 */
const ends = [
  [110, 130],
  [610, 130],
  [90, 420],
  [630, 420],
  [360, 520],
] as const;

/**
 * Each point yields a dark line and a bright bar on top of it, both running from the middle to the
 * point.
 */
const spread = ends.map(([x, y], n) => {
  const i = n + 1;
  const [dx, dy] = [x - middle[0], y - middle[1]];
  // The line is laid out flat and then turned about its left end, which anchorX 0 keeps on the
  // middle; the 7 taken off y is half the thickness of 14. For the first point, dx is -250 and dy
  // is -170, which gives a length of 302 and an angle of -146 degrees. For the last, straight
  // below, it is 220 long at 90 degrees.
  const line = {
    at: [middle[0], middle[1] - 7, Math.round(Math.hypot(dx, dy)), 14] as const,
    anchorX: 0,
    angle: Math.round((Math.atan2(dy, dx) * 180) / Math.PI),
  };
  // Both images take the same geometry, so the bright one covers the dark one exactly when it is
  // full.
  return [
    <Image name={`image_line${i}`} skin="ui/tongyong/night.png" {...line} />,
    <Image name={`image_lineL${i}`} skin="ui/tongyong/bar$bar.png" {...line} />,
  ];
});

/**
 * The offsets put the centre of the head frame on the end point: x - 90 + 30 + 60 is x, and y - 60
 * + 60 is y. The dot is a sibling of the box, not a child, so hiding or moving box_fan leaves it
 * where it is.
 */
const people = ends.map(([x, y], n) => {
  const i = n + 1;
  return [
    <Box name={`box_fan${i}`} at={[x - 90, y - 60, 180, 160]}>
      <Image skin="ui/tongyong/head.png" at={[30, 0, 120, 120]} />
      <Image name={`image_icon${i}`} skin={`ui/luzhi_cpyr/head_${i}.png`} at={[40, 9, 100, 100]} />
      <Label
        name={`label_name${i}`}
        look="white"
        fontSize={22}
        align="center"
        at={[0, 120, 180, 36]}
        sample="放学的小雨"
      />
    </Box>,
    <Image name={`image_qd${i}`} skin="ui/luzhi2/tu_dian3.png" at={[x + 30, y - 70, 44, 44]} />,
  ];
});

/** The record is talked about. */
export default (
  <Page background="ui/luzhi/bg_blue.jpg" animations={{ cx: light }}>
    <Shade alpha={0.3} />
    <Box name="box_office" at={[60, 640, 600, 310]} mouseThrough>
      {[0, 1, 2, 3, 4, 5].map((i) => {
        // Three columns, two rows: i = 4 lands at [240, 170]. The position box and its effect box
        // share this rectangle and the same scale, so an effect falls on whatever stands there.
        const at = [40 + 200 * (i % 3), 30 + 140 * Math.floor(i / 3), 100, 140] as const;
        return [
          <Box name={`box_pos${i + 1}`} at={at} scale={1.5} mouseThrough />,
          <Box name={`box_posEff${i + 1}`} at={at} scale={1.5} mouseThrough />,
        ];
      })}
    </Box>
    <Box name="box_YR" at={[0, 60, 720, 840]} visible={false} mouseThrough>
      {spread}
      <Image name="image_lineL0" skin="ui/tongyong/clear.png" at={[360, 300, 8, 8]} />
      <Image name="image_center" skin="ui/luzhi/disc.png" at={[260, 200, 200, 200]} middle />
      <Image name="image_qd0" skin="ui/luzhi2/tu_dian3.png" at={[338, 278]} />
      {people}
    </Box>
    <Box name="box_ptInfo" at={[0, 605, 720, 320]} mouseThrough>
      {[1, 2, 3].map((i) => (
        <View name={`view_pt${i}`} at={[-690, 560 + 96 * (i - 1), 690, 90]}>
          <Image skin="ui/luzhi/speech.png" at={[0, 0, 690, 90]} />
          <Image name="image_icon" skin={`ui/luzhi_cpyr/head_${i}.png`} at={[14, 8, 68, 68]} />
          <Label name="label_name" look="price" fontSize={24} at={[96, 4, 250, 38]} sample="乐评人老唐" />
          <Label name="label_desc" fontSize={24} at={[96, 40, 570, 40]} sample="今年最佳！" />
        </View>
      ))}
    </Box>
    <Box name="box_head" at={[0, 220, 720, 300]} mouseThrough>
      <Image name="image_head" skin="ui/icon/npc_2.png" at={[20, 30, 230, 230]} middle />
      <Box name="image_desc" at={[246, 60, 450, 150]} middle>
        <Image skin="ui/luzhi/speech.png" at={[0, 0, 450, 150]} />
        <Label
          name="lab_typer"
          fontSize={28}
          wordWrap
          at={[24, 12, 402, 120]}
          sample="好歌！电台已经排上了。"
        />
      </Box>
    </Box>
    <SaleInfo name="view_info" at={[10, 964]} />
    <Box name="box_bottom" at={[0, 1186, 720, 94]} mouseThrough>
      <Button name="btn_next" label="下一步" at={[250, 0, 220, 80]} visible={false} />
      <Button name="btn_skip" label="跳 过" skin="small_blue" at={[566, 6]} />
    </Box>
  </Page>
);
