import { Icon, Image, Label, View } from '../../kit';

/** A guild as the battle has placed it. */
export default (
  <View width={660} height={112}>
    <Image name="image_bg" skin="ui/tongyong/di_6_4.png" at={[0, 0, 660, 112]} />
    <Image name="image_rank" skin="ui/tongyong/tu_top1.png" at={[16, 24, 64, 64]} />
    <Label name="label_rank" look="white" fontSize={34} align="center" at={[8, 30, 82, 54]} />
    <Image name="image_logo" skin="ui/groupIcon/jt_logo2.png" at={[100, 10, 92, 92]} />
    <Label
      glass={[196, 26, 446, 60]}
      name="label_name"
      fontSize={30}
      at={[210, 30, 240, 52]}
      sample="蓝调俱乐部"
    />
    <Icon picture="flexed-biceps" size={40} at={[450, 36]} />
    <Label name="label_force" look="white" fontSize={28} at={[498, 30, 150, 52]} sample="186.2万" />
  </View>
);
