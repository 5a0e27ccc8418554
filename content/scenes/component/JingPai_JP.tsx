import { Image, Label, View } from '../../kit';

/** A lot of the auction. */
export default (
  <View width={128} height={132}>
    <Image skin="ui/shangwubu_jp/tu_wjd1.png" at={[0, 0, 128, 130]} />
    <Image name="image_select" skin="ui/shangwubu_jp/tu_wjd2.png" at={[0, 0, 128, 130]} visible={false} />
    <Image name="image_goods" skin="ui/shangwubu_jpwp/crown.png" at={[24, 8, 80, 80]} />
    <Label
      name="txt_name"
      look="white"
      fontSize={24}
      align="center"
      at={[4, 86, 120, 34]}
      sample="星光皇冠"
    />
    <Image
      name="image_stamp"
      skin="ui/shangwubu_jp/tu_cj.png"
      at={[8, 26, 112, 60]}
      angle={-14}
      visible={false}
      middle
    />
  </View>
);
