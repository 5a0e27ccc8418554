import { Box, Image, Label, View } from '../kit';

/** Half of the tree; the game puts its companies here. */
const half = (i: number) => (
  <Box name={`box_page${i}`} at={[43, 300, 633, 760]} visible={i === 0} mouseThrough>
    <Image name={`image_title${i}`} skin={`ui/pingjiang/tu_fz${i + 1}_1.png`} at={[146, -62, 340, 60]} />
    <Image skin="ui/tongyong/glow.png" at={[226, 288, 180, 180]} />
    <Image skin={`ui/icon/wp_${i ? 'trophy' : 'trophy'}.png`} at={[266, 324, 100, 100]} />
  </Box>
);

/** Who meets whom in a stage, and who goes on. */
export default (
  <View width={720} height={1280} mouseThrough>
    <Image skin="ui/tongyong/night.png" at={[12, 236, 696, 850]} alpha={0.72} />
    <Image name="img_area" skin="ui/pingjiang/bt_jjs_2.png" at={[150, 146, 420, 84]} />
    {[0, 1].map(half)}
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
