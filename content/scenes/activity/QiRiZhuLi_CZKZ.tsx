import { Box, Button, Image, ItemCell, Label, View } from '../../kit';

/** The prizes stand around the stage, clockwise from the upper left corner. */
const places = [...[0, 1, 2, 3].map((i) => [i, 0]), [3, 1], ...[3, 2, 1, 0].map((i) => [i, 2]), [0, 1]].map(
  ([column, row]) => [22 + 173 * column, 108 + 228 * row] as const,
);

/** Ten prizes around the artist who is one of them. */
export default (
  <View width={720} height={980}>
    <Box at={[0, 0, 720, 980]} centerY={0} mouseThrough>
      <Box name="image_star" at={[60, 110, 600, 320]} mouseEnabled={false} />
      <Box name="box_light1" at={[150, 200, 420, 420]} mouseEnabled={false} />
      <Image name="image_stage" skin="ui/qirizhuli/tu_wutai.png" at={[180, 520]} mouseEnabled={false} />
      <Box name="box_cd" at={[60, 760, 600, 90]} mouseEnabled={false} />
      <Box name="box_led" at={[60, 850, 600, 90]} mouseEnabled={false} />
      <Box name="box_sound" at={[20, 800, 680, 90]} mouseEnabled={false} />
      <Image name="image_ava" skin="ui/tongyong/clear.png" at={[280, 320, 160, 250]} />
      <Box name="box_sp" at={[230, 300, 260, 140]} mouseEnabled={false} />
      <Image name="image_title" skin="ui/qirizhuli/bt_czkz.png" at={[180, 0]} mouseEnabled={false} />
      {places.map(([x, y]) => (
        <Image skin="ui/qirizhuli/tu_jp.png" at={[x, y]} />
      ))}
      {places.map(([x, y], i) => (
        <ItemCell name={`item_${i}`} size={108} at={[x + 24, y + 22]} />
      ))}
      <Image
        name="image_sel"
        skin="ui/qirizhuli/tu_jp_xz.png"
        anchorX={0.5}
        anchorY={0.5}
        x={places[0][0] + 78}
        y={places[0][1] + 76}
        mouseEnabled={false}
      />
      <Label
        name="txt_time"
        look="white"
        fontSize={24}
        align="center"
        at={[190, 68, 340, 36]}
        sample="剩余时间：5天03时"
      />
      <Button name="image_tip" skin="help" at={[16, 6]} />
      <Box name="box_btn" at={[210, 764, 300, 160]} mouseEnabled>
        <Image skin="ui/tongyong/night.png" at={[60, 4, 180, 50]} />
        <Image name="image_cost" skin="ui/icon/item_31.png" at={[50, 0, 56, 56]} />
        <Label
          name="txt_cost_tence"
          look="white"
          fontSize={30}
          align="center"
          at={[104, 4, 124, 48]}
          sample="10"
        />
        <Button name="btn_buy" label="抽 奖" width={280} at={[10, 60]} mouseEnabled={false} />
      </Box>
    </Box>
  </View>
);
