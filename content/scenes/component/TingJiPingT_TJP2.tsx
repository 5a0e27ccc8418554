import { Box, Button, Image, ItemCell, Label, View } from '../../kit';

/** What a flight takes and brings, beside its destination on the map. */
export default (
  <View width={336} height={450} mouseEnabled>
    <Image name="image_bg_0" skin="ui/tongyong/window.png" at={[0, 0, 336, 450]} />
    <Image name="image_bg_1" skin="ui/tongyong/window.png" at={[0, 0, 336, 332]} visible={false} />
    <Box name="box_planes" at={[0, 14, 336, 118]}>
      {['游隼号', '金雕号', '白鹤号'].map((name, i) => [
        <View name={`view_plane_${i}`} at={[18 + 102 * i, 6, 96, 72]}>
          <Image skin="ui/tongyong/inset.png" at={[0, 0, 96, 72]} />
          <Image name="image_plane" skin={`ui/tingjiping/tu_fj${4 + i}.png`} at={[2, 6, 92, 58]} />
          <Image name="image_non" skin="ui/tingjiping/tu_wyy.png" at={[5, 38]} visible={false} />
          <Image name="image_using" skin="ui/tingjiping/tu_pqz.png" at={[5, 38]} visible={false} />
        </View>,
        <Label
          name={`txt_name_${i}`}
          look="soft"
          align="center"
          at={[16 + 102 * i, 80, 100, 34]}
          sample={name}
        />,
      ])}
    </Box>
    <Box name="box_rest" at={[0, 132, 336, 304]}>
      <Label name="txt_fly" look="dark" align="center" at={[16, 0, 304, 38]} sample="派遣时间:1.5小时" />
      <Box name="box_item" at={[24, 42, 288, 68]}>
        {[0, 1, 2, 3].map((i) => (
          <ItemCell name={`view_item_${i}`} size={66} at={[3 + 72 * i, 0]} />
        ))}
      </Box>
      <Label look="soft" text="额外奖励" at={[48, 116, 110, 40]} />
      <Image name="image_extra" skin="ui/icon/wp_nut-and-bolt.png" at={[160, 114, 44, 44]} />
      <Label name="txt_extra" look="price" fontSize={26} at={[210, 116, 90, 40]} sample="X10" />
      <Label name="txt_times" look="soft" align="center" at={[16, 156, 304, 38]} sample="今日可派遣2/3" />
      <Button name="btn_sure" label="前往派遣" width={230} at={[53, 200]} />
    </Box>
  </View>
);
