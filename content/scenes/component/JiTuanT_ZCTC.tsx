import { Button, Image, Label, RichText, View } from '../../kit';

/** A policy, and whether it is published. */
export default (
  <View width={612} height={148}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 612, 148]} />
    <Image name="image_icon" skin="ui/jituan/tu_zc1.png" at={[14, 16, 116, 116]} />
    <Image
      name="image_black"
      skin="ui/tongyong/veil.png"
      at={[14, 16, 116, 116]}
      alpha={0.45}
      visible={false}
    />
    <Label name="label_name" look="heading" fontSize={30} at={[144, 12, 290, 46]} sample="投资补贴" />
    <RichText
      night={[140, 60, 300, 76]}
      name="label_desc"
      fontSize={24}
      at={[154, 66, 276, 66]}
      sample="商会投资的收益提升10%"
    />
    <Image name="image_state" skin="ui/jituan/tu_yfb.png" at={[450, 30, 150, 88]} />
    <Button name="btn_go" label="前 往" skin="small" width={146} at={[452, 36]} visible={false} />
    <Label
      name="label_state"
      look="soft"
      align="center"
      wordWrap
      at={[446, 34, 156, 80]}
      visible={false}
      sample="集团5级解锁"
    />
  </View>
);
