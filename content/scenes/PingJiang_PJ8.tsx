/*
 * Lays out two pages of the same kind, each with two companies on stands facing each other across
 * a VS sign. Both pages fill the same rectangle and just the first starts visible, so a switch has
 * to hide one as it shows the other. Node names carry the page and then the side, so image_ava1_0
 * is the left company of the second page. The crowned head is drawn after the pages and so lies
 * over whichever is shown.
 */
import { Box, Image, Label, View } from '../kit';

/**
 * Sample names, read as names[page][side]: names[1][0] is 蓝海音乐, the left stand of the second page.
 * Both rows need two entries, because match reads sides 0 and 1.
 */
const names = [
  ['我的公司', '橙子娱乐'],
  ['蓝海音乐', '麦田唱片'],
];

/** Two companies on their stands: the final, or the match for the third place. */
const match = (i: number) => (
  <Box name={`box_page${i}`} at={[0, 250, 720, 820]} visible={i === 0} mouseThrough>
    <Image skin={`ui/pingjiang/tu_js${i + 1}.png`} at={[190, 4, 340, 60]} />
    {[0, 1].map((k) => (
      <>
        <Image skin="ui/pingjiang/tu_zt.png" at={[24 + 344 * k, 620, 328, 170]} />
        <Image
          name={`image_ava${i}_${k}`}
          skin={`ui/icon/lead_${k + 1}.png`}
          at={[48 + 344 * k, 320, 280, 340]}
        />
        <Label
          night={[54 + 344 * k, 700, 268, 56]}
          name={`label_name${i}_${k}`}
          fontSize={30}
          align="center"
          at={[58 + 344 * k, 702, 260, 50]}
          sample={names[i][k]}
        />
        <Image
          name={`image_state${i}_${k}`}
          skin={`ui/pingjiang_tongyong/tu_${k ? 'tt' : 'gj'}.png`}
          at={[98 + 344 * k, 584, 180, 96]}
          middle
        />
      </>
    ))}
    <Image skin="ui/zhandou/tu_vs.png" at={[285, 500, 150, 120]} />
  </Box>
);

/** The final, and who comes third. */
export default (
  <View width={720} height={1280} mouseThrough>
    <Image name="img_area" skin="ui/pingjiang/bt_jjs_6.png" at={[150, 146, 420, 84]} />
    {[0, 1].map(match)}
    <Box name="box_head" at={[270, 376, 180, 180]} middle visible={false} sample={{ visible: true }}>
      <Image skin="ui/tongyong/rays.png" at={[-90, -90, 360, 360]} />
      <Image skin="ui/tongyong/head.png" at={[10, 14, 160, 160]} />
      <Image name="img_head" skin="ui/q_head/head_3.jpg" at={[23, 26, 134, 134]} />
      <Image skin="ui/icon/wp_crown.png" at={[40, -58, 100, 100]} />
    </Box>
    {[0, 1].map((i) => (
      <Image
        name={`img_point_${i}`}
        skin={`ui/pingjiang/tu_jd${2 - i}.png`}
        at={[330 + 34 * i, 1096, 26, 26]}
        middle
      />
    ))}
    <Label
      name="label_tips"
      look="white"
      fontSize={26}
      text="本轮没有您的比赛"
      align="center"
      at={[110, 1126, 500, 44]}
      visible={false}
      sample={{ visible: true }}
    />
  </View>
);
