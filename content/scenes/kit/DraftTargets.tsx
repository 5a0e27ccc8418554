import { Box, Label, List, View } from '../../kit';

/** What the best score of a season brings. */
export default (
  <View width={720} height={1104}>
    <Box at={[14, 0, 692, 64]}>
      <Label
        night={[0, 0, 692, 64]}
        name="txt_remain_time"
        align="center"
        at={[20, 6, 652, 50]}
        sample="赛季重置倒计时：1天05时"
      />
    </Box>
    <List
      name="list"
      cell="component.DingLiuZhiZhanT_JFJLUI"
      columns={1}
      gap={10}
      left={14}
      top={76}
      bottom={10}
      width={692}
      hideScrollBar
      sample={[1, 1, 2, 2, 3, 3].map((medal, i) => ({
        image_icon: `ui/dingliuzhizhan/tu_jf${medal}.png`,
        image_got: { visible: i === 0 },
        btn_get: { visible: i > 0 },
      }))}
    />
  </View>
);
