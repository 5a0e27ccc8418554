import { BigNumber, Box, Button, Digits, Image, Sprite, View } from '../../kit';

/** The last note, held to the end of the song. */
export default (
  <View width={360} height={360}>
    <Box name="box_root" at={[0, 0, 360, 360]} middle>
      <Box name="box_hold" at={[-20, -20, 400, 400]} mouseThrough>
        <Image skin="ui/luzhi_jzcz/tu_quan2.png" at={[0, 0, 400, 400]} />
        <Sprite name="sprite_mask" at={[0, 0, 400, 400]} mouseThrough />
      </Box>
      <Button name="btn_hit" skin="ui/luzhi_jzcz/tu_jzcz2_3.png" at={[0, 0, 360, 360]} middle />
      <Digits
        name="clip_num"
        skin="ui/luzhi_jzcz/clip_jzcz3.png"
        sheet="0123456789"
        value="5"
        align="center"
        scale={1.7}
        at={[60, 110, 240, 136]}
        mouseEnabled={false}
      />
      <BigNumber
        name="clip_score"
        font="white"
        value=""
        at={[30, 140, 300, 74]}
        middle
        mouseEnabled={false}
      />
    </Box>
  </View>
);
