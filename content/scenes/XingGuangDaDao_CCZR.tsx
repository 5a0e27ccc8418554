/*
 * Lays out the choice of a line-up: a total at the top, a grid of places three to a row, and the
 * buttons below. Eight places are built but the last two start hidden. btn_challenge and btn_sure
 * occupy the same position, so only one of them should be visible at a time; the first is shown
 * initially.
 */
import { ArtistStars, Box, Button, Image, Label, PolicyBadge, Screen, View } from '../kit';

/**
 * Columns are 220 apart, leaving a gap of 52. Place 5 lands at x = 56 + 220 * 2 = 496 and y = 40 +
 * 262 = 302; place 7 starts at y = 564 and ends at 810, inside the 840 of box_places. The icon and
 * quality frame use literal sizes centred on this width, such as 10 + 148 + 10.
 */
const WIDTH = 168;
/**
 * Icon numbers for the places. The lookup uses i % 6, so places 6 and 7 reuse 15 and 19; without
 * it the index would run past the list and put "undefined" into the image path.
 */
const artists = [15, 19, 16, 21, 8, 20];

/** An artist of the lineup, or the place for one. */
const Place = ({ i }: { i: number }) => (
  <View
    name={`view_star_${i}`}
    at={[56 + 220 * (i % 3), 40 + 262 * Math.floor(i / 3), WIDTH, 246]}
    mouseEnabled
    visible={i < 6}
  >
    <Image name="image_bg" skin="ui/tongyong/tu_di_yr5.png" at={[0, 0, WIDTH, 246]} />
    <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[48, 76, 72, 72]} visible={false} />
    <Box name="box_info" at={[0, 0, WIDTH, 246]}>
      <Image name="image_icon" skin={`ui/icon/star_${artists[i % 6]}.png`} at={[10, 10, 148, 148]} />
      <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[6, 6, 156, 156]} />
      <Image name="image_type" skin="ui/tongyong/tu_sf_1.png" at={[2, 2, 48, 48]} />
      <ArtistStars name="view_star" scale={0.8} at={[16, 132]} />
      <Label
        glass={[4, 168, 160, 74]}
        name="txt_name"
        fontSize={24}
        align="center"
        at={[8, 168, 152, 36]}
        sample="洛依依"
      />
      <Image name="image_attr" skin="ui/tongyong/item_1.png" at={[14, 204, 34, 34]} visible={false} />
      <Label
        name="txt_value"
        look="white"
        color="#ffe27a"
        fontSize={24}
        align="center"
        at={[8, 202, 152, 36]}
        sample="能力：3.2万"
      />
    </Box>
    <Label name="txt_lock" visible={false} at={[8, 170, 152, 36]} />
    <Image name="image_sel" skin="ui/tongyong/wpk_3_xz.png" at={[-4, -4, WIDTH + 8, 254]} visible={false} />
  </View>
);

/** Who stands for the company in a contest: up to eight artists. */
export default (
  <Screen
    title={<Image name="image_title" skin="ui/jingjichang/bt_xxzr.png" width={300} height={70} />}
    background="ui/tongyong/bg_night.jpg"
  >
    <Box name="box_lineup" width={720} height={1020} left={0} centerY={70} mouseThrough>
      <Image name="image_frame" skin="ui/tongyong/window.png" at={[14, 0, 692, 840]} />
      <Image name="image_tip" skin="ui/tongyong/inset.png" at={[130, 28, 460, 70]} />
      <Image name="image_attr" skin="ui/tongyong/item_1.png" at={[150, 38, 48, 48]} visible={false} />
      <Label
        name="txt_total"
        look="price"
        fontSize={32}
        align="center"
        at={[200, 30, 320, 66]}
        sample="能力：12.8万"
      />
      <PolicyBadge name="view_zc" at={[606, 26]} visible={false} />
      <Box name="box_places" at={[0, 90, 720, 840]} mouseThrough>
        {Array.from({ length: 8 }, (_, i) => (
          <Place i={i} />
        ))}
      </Box>
      <Box name="box_buttons" at={[0, 862, 720, 100]} mouseThrough>
        <Button name="btn_onekey" label="一键上阵" skin="green" width={240} at={[96, 0]} />
        <Button name="btn_challenge" label="确 定" width={240} at={[384, 0]} />
        <Button name="btn_sure" label="确 定" width={240} at={[384, 0]} visible={false} />
      </Box>
    </Box>
  </Screen>
);
