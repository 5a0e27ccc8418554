import { Image, Label, View } from '../../kit';

const glow = { fps: 30, tracks: { 'image_my.alpha': { 0: 0.5, 20: 1, 40: 0.5 } } } as const;

/** An artist whom everybody knows, and whose company he belongs to. */
export default (
  <View width={692} height={126} animations={{ ani1: glow }}>
    <Image name="image_bg" skin="ui/tongyong/di_6_4.png" at={[0, 0, 692, 126]} />
    <Image name="image_my" skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 692, 126]} visible={false} />
    <Image name="image_top" skin="ui/tongyong/tu_top1.png" at={[16, 30, 64, 64]} />
    <Label name="txt_rank" look="heading" fontSize={34} align="center" at={[8, 36, 82, 54]} />
    <Image skin="ui/tongyong/head.png" at={[94, 10, 106, 106]} />
    <Image name="img_head" skin="ui/q_head/star_4.jpg" at={[103, 18, 88, 88]} />
    <Label name="label_star" fontSize={28} at={[212, 18, 250, 48]} sample="苏糖糖" />
    <Label name="label_name" look="soft" at={[212, 66, 250, 40]} sample="橙子娱乐" />
    <Label
      name="label_val"
      look="price"
      fontSize={32}
      align="center"
      at={[468, 36, 210, 54]}
      sample="42.6万"
    />
  </View>
);
