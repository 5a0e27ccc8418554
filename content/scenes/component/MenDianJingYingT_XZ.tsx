import { Button, Image, Label, View } from '../../kit';

/** A province that the company can begin in. */
export default (
  <View width={326} height={330}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 326, 330]} />
    <Image skin="ui/tongyong/glow.png" at={[33, 0, 260, 220]} alpha={0.6} />
    <Image name="image_icon" skin="ui/shichangzhanling_dt/tu_shanghai.png" at={[53, 16, 220, 187]} />
    <Label name="txt_name" look="heading" align="center" at={[20, 200, 286, 48]} sample="上海" />
    <Button name="btn_select" label="选 择" skin="small" width={200} at={[63, 248]} />
    <Image name="image_hot" skin="ui/mendianjingying/tu_rexiao.png" at={[8, 8, 92, 46]} />
  </View>
);
