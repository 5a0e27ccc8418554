import { type Animation, Box, Image, Page, View } from '../kit';

/** The panels shoot in from both sides, one after the other. */
const enter = (i: number): Animation => ({
  fps: 30,
  tracks: {
    'box_panel.dx': { 0: i % 2 ? -760 : 760, [3 * i]: i % 2 ? -760 : 760, [3 * i + 8]: [0, 'backOut'] },
    'image_ava1.dx': { 0: i % 2 ? -200 : 200, [3 * i + 4]: i % 2 ? -200 : 200, [3 * i + 14]: [0, 'sineOut'] },
  },
});

/** Who leads each part of the song. */
export default (
  <Page background="ui/luzhi/bg_stage.jpg">
    {[1, 2, 3, 4].map((i) => (
      <View name={`view_${i}`} at={[0, 110 + 270 * (i - 1), 720, 250]} animations={{ ani1: enter(i) }}>
        <Box name="box_panel" at={[0, 0, 720, 250]}>
          <Image skin={`ui/luzhi_cpxq/tu_cpxq${i}.jpg`} at={[0, 8, 720, 236]} />
          <Image
            name="image_stage"
            skin={`ui/luzhi_gc/tu_gc4_${i}.png`}
            at={[i % 2 ? 440 : 60, 80, 220, 100]}
          />
          <Image
            name="image_ava1"
            skin={`ui/icon/star_${i * 4}.png`}
            at={[i % 2 ? 130 : 350, 14, 224, 224]}
          />
          <Image
            name="image_ava2"
            skin="ui/icon/star_6.png"
            at={[i % 2 ? 20 : 240, 60, 180, 180]}
            visible={false}
          />
          <Image
            name="image_ava3"
            skin="ui/icon/star_9.png"
            at={[i % 2 ? 290 : 510, 60, 180, 180]}
            visible={false}
          />
        </Box>
      </View>
    ))}
  </Page>
);
