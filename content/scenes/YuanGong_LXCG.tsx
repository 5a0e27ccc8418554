import { Box, Image, Label, Popup, Stack, View } from '../kit';

/** Those who have talked to somebody, and what came of it. */
export default (
  <Popup title="面 试 结 果" close="beside">
    <Stack height={330}>
      <Label look="soft" align="center" text="面试官们对TA印象很好！" at={[0, 0, 552, 48]} />
      <Box name="box_ms" at={[0, 64, 552, 112]}>
        {[0, 1, 2, 3, 4].map((i) => (
          <View name={`view_ms_${i}`} at={[112 * i, 0, 104, 104]}>
            <Image skin="ui/tongyong/inset.png" at={[0, 0, 104, 104]} />
            <Image name="img_head" skin={`ui/icon/yg_${i + 3}.png`} at={[6, 6, 92, 92]} />
            <Image name="image_mask" skin="ui/tongyong/veil.png" at={[2, 2, 100, 100]} visible={false} />
          </View>
        ))}
      </Box>
      <Image skin="ui/tongyong/card.png" at={[30, 196, 492, 130]} />
      <Label name="lab_ability" align="center" at={[40, 206, 472, 50]} sample="面试官能力:2400" />
      <Label
        name="lab_jd"
        look="good"
        fontSize={32}
        align="center"
        at={[40, 256, 472, 56]}
        sample="任务进度+25%"
      />
    </Stack>
  </Popup>
);
