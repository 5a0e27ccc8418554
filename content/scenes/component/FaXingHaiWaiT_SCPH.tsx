import { HeadAndName, Image, Label, View } from '../../kit';

/** A place of a market's ranking below the podium. */
export default (
  <View width={692} height={100}>
    <Image skin="ui/faxinghaiwai/cabin.png" at={[0, 0, 692, 100]} />
    <Image name="img_Title_icon" skin="ui/tongyong/tu_top1.png" at={[18, 16, 64, 64]} visible={false} />
    <Label
      name="lb_Title_icon_num"
      look="white"
      color="#ffe27a"
      fontSize={40}
      align="center"
      at={[14, 20, 76, 56]}
      sample="4"
    />
    <HeadAndName name="view_head" size={78} at={[100, 10]} sample={{ label_name: '' }} />
    <Label name="lb_playerName" look="white" fontSize={28} at={[198, 22, 220, 52]} sample="橙子娱乐" />
    <Label name="lb_piaofang" look="white" align="right" at={[420, 22, 244, 52]} sample="总销量：42.6万" />
  </View>
);
