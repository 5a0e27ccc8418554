/*
 * Offers six slots in a row, with a large view of the choice above and its bonus below. Two pairs
 * share one place each: box_star with box_empty, and btn_star with btn_normal. The second of each
 * pair starts hidden, and a change of choice has to switch them so that two never lie on each
 * other. The text label_alone also sits inside the area of the album row, so only one of these two
 * can be read at a time. In that row the frames stay even where the record in them is hidden.
 */
import { Body, Box, Button, Image, Label, RecordIcon, Screen, View } from '../kit';

/**
 * Serves two panels of different shape, 420 by 60 behind the style and 708 by 128 behind the
 * slots, so the picture has to bear stretching.
 */
const night = 'ui/tongyong/night.png';
/**
 * Portrait numbers for slots 0 to 4; slot 5 shows a microphone, smaller and further inside its
 * frame. The length is tied to the two checks for i < 5 in Slot: with only four numbers, slot 4
 * would ask for star_undefined.png. Slots step by 116, so the last starts at 596 and ends at 704.
 * The marker img_sel is 6 larger on each side than a slot and belongs at 10 + 116 * i, which is
 * 358 for slot 3.
 */
const artists = [21, 22, 11, 6, 13];

/** One of the theme's artists, or nobody. */
const Slot = ({ i }: { i: number }) => (
  <View name={`view_star${i}`} at={[16 + 116 * i, 10, 108, 108]} mouseEnabled>
    <Image skin="ui/tongyong/head.png" at={[0, 0, 108, 108]} />
    <Image
      name="img_head"
      skin={i < 5 ? `ui/icon/star_${artists[i]}.png` : 'ui/icon/wp_microphone.png'}
      at={i < 5 ? [9, 8, 90, 90] : [20, 18, 68, 68]}
    />
    <Image
      name="img_cover"
      skin="ui/tongyong/veil.png"
      at={[4, 4, 100, 100]}
      alpha={0.6}
      visible={false}
      sample={{ visible: i === 3 || i === 4 }}
    />
  </View>
);

/** The player chooses an artist for the theme of the day, or does without. */
export default (
  <Screen
    title={<Label name="label_title" look="title" align="center" width={320} height={64} sample="国风雅集" />}
    background="ui/yinyuejie/bg_festival_stage.jpg"
  >
    <Body>
      <Box at={[150, 180, 420, 64]}>
        <Image skin={night} at={[0, 0, 420, 60]} />
        <Label name="label_style" look="white" align="center" at={[20, 4, 130, 50]} sample="擅长" />
        <Image name="img_type0" skin="ui/tongyong/tu_bq8.png" at={[160, 7, 92, 46]} />
        <Image name="img_type1" skin="ui/tongyong/tu_bq4.png" at={[270, 7, 92, 46]} />
      </Box>
      <Box name="box_star" at={[0, 250, 720, 480]} top={250} bottom={550} mouseThrough>
        <Image skin="ui/tongyong/glow.png" width={560} height={480} centerX={0} bottom={0} />
        <Image name="img_ava" skin="ui/icon/star_21.png" width={440} height={440} centerX={0} bottom={20} />
      </Box>
      <Box name="box_empty" at={[0, 250, 720, 480]} top={250} bottom={550} visible={false} mouseThrough>
        <Image skin="ui/icon/wp_microphone.png" width={260} height={260} centerX={0} bottom={120} />
        <Label
          look="white"
          fontSize={28}
          text="不选择艺人，直接参加音乐节"
          align="center"
          width={640}
          height={50}
          centerX={0}
          bottom={56}
        />
      </Box>
    </Body>
    <Box name="box_bottom" at={[0, 700, 720, 580]} mouseThrough>
      <Image name="img_name" skin="ui/yinyuejie/tu_gc8_1.png" at={[200, 0, 320, 84]} />
      <Label
        name="label_kind"
        look="white"
        fontSize={34}
        align="center"
        at={[230, 4, 260, 56]}
        sample="专属挑战"
      />
      <Box at={[0, 78, 720, 128]} mouseThrough>
        <Image skin={night} at={[6, 0, 708, 128]} />
        {[0, 1, 2, 3, 4, 5].map((i) => (
          <Slot i={i} />
        ))}
        <Image name="img_sel" skin="ui/tongyong/wpk_3_xz.png" at={[10, 4, 120, 120]} />
      </Box>
      <Image skin="ui/tongyong/card.png" at={[6, 216, 708, 224]} />
      <Label
        name="label_add"
        look="heading"
        fontSize={30}
        align="center"
        at={[80, 226, 560, 56]}
        sample="音乐节唱片初始评分+25%"
      />
      <Button name="image_tip" skin="help" at={[636, 214]} />
      <Label
        name="label_alone"
        look="soft"
        fontSize={26}
        text="没有专辑唱片加成"
        align="center"
        at={[80, 330, 560, 50]}
      />
      <Box name="box_album" at={[22, 300, 676, 106]} mouseThrough>
        {[0, 1, 2, 3, 4, 5].map((i) => [
          <Image skin="ui/tongyong/wpk_3.png" at={[114 * i, 0, 106, 106]} />,
          <RecordIcon
            name={`view_cp${i}`}
            size={106}
            at={[114 * i, 0]}
            sample={i < 4 ? { img_head: `ui/icon/cp_${[7, 22, 47, 25][i]}.jpg` } : { visible: false }}
          />,
        ])}
      </Box>
      <Box name="box_tip" at={[120, 60, 560, 152]} middle>
        <Image skin="ui/luzhi/speech.png" at={[0, 0, 560, 152]} />
        <Label
          fontSize={24}
          text="专属挑战可以提升音乐节唱片的初始评分。拥有的艺人专辑唱片越多，提升越多。选定以后，当天不能更换。"
          wordWrap
          leading={6}
          at={[28, 14, 504, 120]}
        />
      </Box>
      <Button name="btn_star" label="专属挑战" labelSize={36} at={[220, 456, 280, 104]} />
      <Button
        name="btn_normal"
        label="普通挑战"
        skin="secondary"
        labelSize={36}
        at={[220, 456, 280, 104]}
        visible={false}
      />
    </Box>
  </Screen>
);
