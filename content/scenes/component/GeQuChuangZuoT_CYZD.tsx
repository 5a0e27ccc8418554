/*
 * Lays out a card in three columns: the rate picture at the left, the company's texts above a row
 * of heads, and two buttons at the right.
 */
import { Button, Digits, Image, Label, View } from '../../kit';

/**
 * The position gives the node name and place, the number only the picture: the third entry, 9,
 * becomes view2 at x 268. Five heads end at 498; a sixth would run under the buttons, which begin
 * at 516.
 */
const artists = [15, 4, 9, 20, 16];

/** A company that has the fragment: what it can do, its artists, and how likely the fragment is. */
export default (
  <View width={692} height={218}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 218]} />
    <Image name="image_rate" skin="ui/gequchuangzuo/tu_gl3.png" at={[16, 26, 84, 84]} />
    <Label text="掉落率" look="soft" align="center" at={[6, 108, 104, 34]} />
    <Image skin="ui/tongyong/vip.png" at={[112, 22]} />
    <Digits name="clip_vip" font="lv" value="5" align="center" scale={0.72} at={[162, 26, 46, 30]} />
    <Label name="txt_name" fontSize={28} at={[220, 16, 270, 48]} sample="星河唱片" />
    <Label name="txt_nl" look="price" at={[112, 66, 380, 42]} sample="能力:12.8万" />
    {artists.map((artist, i) => (
      <View name={`view${i}`} at={[112 + 78 * i, 124, 74, 74]}>
        <Image skin="ui/tongyong/head.png" at={[0, 0, 74, 74]} />
        <Image name="img_head" skin={`ui/icon/star1_${artist}.png`} at={[7, 7, 60, 60]} />
      </View>
    ))}
    <Button name="btn_five" label="争夺五次" skin="small_blue" width={160} at={[516, 136]} />
    <Button name="btn_zd" label="争 夺" skin="small" width={160} at={[516, 60]} />
  </View>
);
