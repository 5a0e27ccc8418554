import { Box, Button, Image, Label, View } from '../../kit';
import { StepPrice } from '../../kit/guild';

/** A building or a policy of the guild, with what its next step takes. */
export default (
  <View width={660} height={184}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 660, 184]} />
    <Box name="box_build" at={[6, 4, 184, 176]}>
      <Image name="image_build" skin="ui/jituan/tu_jz1.png" at={[0, 0, 184, 176]} />
      <Image name="image_lock" skin="ui/tongyong/tu_suo.png" at={[62, 66, 60, 60]} visible={false} />
    </Box>
    <Box name="box_policy" at={[28, 22, 140, 140]} visible={false}>
      <Image name="image_policy" skin="ui/jituan/tu_zc1.png" at={[0, 0, 140, 140]} />
      <Image name="image_policy_lv" at={[90, 90, 50, 50]} visible={false} />
      <Image
        name="image_black"
        skin="ui/tongyong/veil.png"
        at={[0, 0, 140, 140]}
        alpha={0.45}
        visible={false}
      />
    </Box>
    <Label name="label_name" look="heading" fontSize={30} at={[196, 16, 274, 48]} sample="商会大厅Lv.4" />
    <Label
      name="label_desc"
      look="soft"
      valign="top"
      wordWrap
      leading={6}
      at={[196, 72, 272, 100]}
      sample="商会可容纳26名成员"
    />
    <StepPrice at={[476, 14]} sample="2.5万" />
    <Button name="btn_up" label="升 级" skin="small" width={156} at={[484, 82]} />
    <Image name="image_max" skin="ui/jituan/tu_ymj.png" at={[484, 46, 160, 94]} visible={false} />
    <Box name="box_need" at={[472, 40, 180, 104]} visible={false}>
      <Label name="label_need" look="bad" fontSize={24} align="center" wordWrap at={[0, 0, 180, 104]} />
    </Box>
  </View>
);
