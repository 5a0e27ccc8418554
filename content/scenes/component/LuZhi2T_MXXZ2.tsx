/*
 * An artist card that holds several states at once, most of them hidden at first. The strip at the
 * bottom shows either the two attributes or label_cg, which lie on the same spot. Three record
 * buttons share one place, two of them inside the full-size boxes box_yyj and box_market. The veil
 * image_Black is hidden by alpha 0 rather than by visible, so raising its alpha is what darkens
 * the card.
 */
import { ArtistStars, Box, Button, Image, Label, View } from '../../kit';

/**
 * Names count from 1 while the index counts from 0, so i = 1 gives image_Attr2 at x 98 and
 * label_Attr2 from 132 to 192, still inside the 194 width of box_Attr.
 */
const attributes = [0, 1].map((i) => [
  <Image name={`image_Attr${i + 1}`} skin="ui/tongyong/item_1.png" at={[2 + 96 * i, 2, 32, 32]} />,
  <Label
    name={`label_Attr${i + 1}`}
    look="white"
    fontSize={22}
    overflow="shrink"
    at={[36 + 96 * i, 0, 60, 36]}
    sample="3250"
  />,
]);

/**
 * Shared by btn_luzhi0, btn_Use and btn_luzhi1, so a change here moves or relabels all three. It
 * is spread last and would override the same property written earlier on a button. Each button
 * starts hidden in its own right, so showing box_yyj or box_market is not enough: the button
 * inside must be made visible too. The const on the position keeps it a fixed tuple instead of a
 * plain number array.
 */
const use = { label: '录制', at: [42, 84, 136, 76] as const, visible: false, middle: true };

/** An artist who could stand on the chosen place. */
export default (
  <View width={219} height={246}>
    <Box name="box_root" at={[0, 0, 219, 246]} middle>
      <Image name="image_bg" skin="ui/tongyong/tu_di_yr5.png" at={[6, 4, 207, 238]} />
      <Image name="image_Star" skin="ui/icon/star_4.png" at={[34, 18, 150, 150]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[6, 4, 207, 238]} />
      <Image skin="ui/tongyong/glass.png" at={[13, 162, 193, 74]} />
      <ArtistStars name="box_Star" scale={0.72} at={[48, 142]} />
      <Image name="image_style" skin="ui/tongyong/tu_bqqb4.png" at={[134, 122, 72, 38]} />
      <Image name="image_starType" skin="ui/luzhi1/tu_lx1.png" at={[162, 72, 44, 44]} />
      <Image name="image_zs" skin="ui/tongyong/tu_zs.png" at={[142, 8]} visible={false} />
      <Image name="image_ds" skin="ui/luzhi1/tu_ds5.png" at={[12, 10]} visible={false} />
      <Label
        name="label_Name"
        look="white"
        fontSize={22}
        align="center"
        overflow="shrink"
        at={[18, 166, 183, 32]}
        sample="苏糖糖"
      />
      <Box name="box_Attr" at={[14, 196, 194, 36]}>
        {attributes}
      </Box>
      <Label
        name="label_cg"
        look="white"
        fontSize={22}
        text="随时待命"
        align="center"
        at={[18, 198, 183, 32]}
        visible={false}
      />
      <Label
        name="label_count"
        look="white"
        fontSize={18}
        align="center"
        overflow="shrink"
        at={[12, 118, 126, 28]}
        visible={false}
        sample="剩余次数：2"
      />
      <Box name="box_yyj" at={[0, 0, 219, 246]} visible={false} mouseThrough>
        <Label
          name="label_limit"
          look="white"
          color="#ffb0a0"
          fontSize={24}
          align="center"
          at={[4, 82, 211, 40]}
        />
        <Button name="btn_luzhi0" skin="small" {...use} />
      </Box>
      <Box name="image_Black" at={[10, 8, 199, 230]} alpha={0}>
        <Image skin="ui/tongyong/veil.png" at={[0, 0, 199, 230]} alpha={0.6} />
      </Box>
      <Label
        name="label_OnStage"
        look="white"
        text="已上阵"
        align="center"
        at={[10, 90, 199, 44]}
        visible={false}
      />
      <Button name="btn_Use" skin="small" {...use} />
      <Box name="box_market" at={[0, 0, 219, 246]} visible={false} mouseThrough>
        <Label
          name="label_yylyp"
          look="white"
          fontSize={22}
          text="已有录音片"
          align="center"
          at={[4, 58, 211, 34]}
        />
        <Button name="btn_luzhi1" skin="small_green" {...use} />
      </Box>
    </Box>
  </View>
);
