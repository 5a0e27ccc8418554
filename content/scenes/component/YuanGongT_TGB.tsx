import { Box, Button, Image, Label, View } from '../../kit';
import { figureSample } from '../../kit/staff';

/** A job of a department, with who has it. */
export default (
  <View width={161} height={300} sample={{ image_figure: figureSample(0, 52, 14, 0.62) }}>
    <Image skin="ui/tongyong/inset.png" at={[0, 0, 161, 296]} />
    <Image name="image_bg" skin="ui/tongyong/tu_di_fk5.png" at={[0, 0, 161, 300]} />
    <Label
      glass={[14, 12, 133, 42]}
      name="txt_state"
      fontSize={24}
      align="center"
      at={[18, 12, 125, 40]}
      sample="作曲"
    />
    <Box name="box_staff" at={[0, 0, 161, 300]}>
      <Image name="image_figure" at={[87, 94, 1, 1]} scale={0.62} />
      <Image name="image_quality" skin="ui/yiren/tu_pzk5.png" at={[6, 50, 56, 36]} />
    </Box>
    <Box name="box_level" at={[14, 218, 133, 36]}>
      <Label
        glass={[0, 0, 133, 36]}
        name="txt_level"
        fontSize={24}
        align="center"
        at={[4, 0, 125, 34]}
        sample="LV 12"
      />
    </Box>
    <Label name="label_xy" look="good" fontSize={24} align="center" at={[8, 252, 145, 36]} sample="8400/时" />
    <Button name="btn_add" skin="ui/tongyong/tu_jia1.png" at={[36, 112, 88, 88]} visible={false} />
    <Box name="box_limit" at={[0, 0, 161, 300]} visible={false}>
      <Image skin="ui/tongyong/tu_suo.png" at={[48, 92, 64, 64]} />
      <Label
        name="txt_limit"
        fontSize={24}
        align="center"
        wordWrap
        at={[12, 170, 137, 90]}
        sample="录音室至5级"
      />
    </Box>
    <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, 169, 304]} visible={false} />
  </View>
);
