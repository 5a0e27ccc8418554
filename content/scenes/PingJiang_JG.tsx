/*
 * Draws the final standings in three layers: the winner in the centre, six more heads beside and
 * below, and eight bare names at the bottom. The winner has his own elements, img_head_0 and
 * lab_player_0, while the other heads come from `place` and are numbered from 1. Each of those is
 * a View, so img_head and label_name can repeat inside it; they have to be looked up through
 * view_head1 to view_head7. The names at the bottom are label_name0 to label_name7 and belong to
 * the page.
 */
import { Box, Image, Label, View } from '../kit';

/**
 * Placeholders read in two ways. `place` counts from 1 and takes i - 1, so seats 1 to 7 use all
 * seven names; the bottom block counts from 0 and takes i % 7, so its eighth label repeats the
 * first name. That block has four to a row: label 5 lands at x 34 + 163 = 197 and y 840 + 76 =
 * 916. Changing the length of the list means changing the 7 as well.
 */
const names = ['橙子娱乐', '蓝海音乐', '麦田唱片', '远方娱乐', '回声音乐', '星河唱片', '热浪娱乐'];

/** A place: the medals first, then those who went out among the last eight. */
const place = (i: number, x: number, y: number, size: number) => (
  <View name={`view_head${i}`} at={[x, y, size, size + 40]}>
    <Image skin="ui/tongyong/head.png" at={[0, 0, size, size]} />
    <Image
      name="img_head"
      skin={`ui/q_head/head_${i + 1}.jpg`}
      at={[size * 0.082, size * 0.075, size * 0.84, size * 0.84]}
    />
    <Label
      name="label_name"
      look="white"
      fontSize={24}
      align="center"
      at={[-20, size, size + 40, 38]}
      sample={names[i - 1]}
    />
  </View>
);

/** How the evening has ended. */
export default (
  <View width={720} height={1280} mouseThrough>
    <Box name="box_root" at={[0, 40, 720, 1140]} middle mouseThrough>
      <Image skin="ui/tongyong/rays.png" at={[60, -40, 600, 600]} />
      <Image skin="ui/pingjiang/bt_jjs_7.png" at={[110, 4, 500, 96]} />
      <Image skin="ui/pingjiang/tu_zt.png" at={[196, 320, 328, 170]} />
      <Image skin="ui/tongyong/head.png" at={[262, 156, 196, 196]} />
      <Image name="img_head_0" skin="ui/q_head/head_3.jpg" at={[278, 170, 164, 164]} />
      <Image skin="ui/icon/wp_crown.png" at={[300, 84, 120, 120]} />
      <Label
        night={[230, 392, 260, 56]}
        name="lab_player_0"
        color="#ffe27a"
        fontSize={32}
        align="center"
        at={[234, 394, 252, 50]}
        sample="我的公司"
      />
      {place(1, 62, 236, 140)}
      <Image skin="ui/tongyong/tu_top2.png" at={[36, 206, 64, 64]} />
      {place(2, 518, 236, 140)}
      <Image skin="ui/tongyong/tu_top3.png" at={[492, 206, 64, 64]} />
      <Image skin="ui/tongyong/night.png" at={[24, 500, 672, 250]} />
      <Image skin="ui/pingjiang/tu_jgb1.png" at={[210, 480, 300, 56]} />
      {[0, 1, 2, 3, 4].map((i) => place(3 + i, 44 + 131 * i, 556, 108))}
      <Image skin="ui/pingjiang_tongyong/tu_rw_2.png" at={[44, 542, 78, 36]} />
      <Image skin="ui/tongyong/night.png" at={[24, 786, 672, 228]} />
      <Image skin="ui/pingjiang/tu_jgb2.png" at={[210, 764, 300, 56]} />
      {Array.from({ length: 8 }, (_, i) => (
        <Label
          name={`label_name${i}`}
          look="white"
          fontSize={26}
          align="center"
          at={[34 + 163 * (i % 4), 840 + 76 * Math.floor(i / 4), 163, 60]}
          sample={names[i % 7]}
        />
      ))}
    </Box>
  </View>
);
