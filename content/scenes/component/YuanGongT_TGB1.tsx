/*
 * Stacks two faces of the same size on one card: box_info for a person with a button to appoint,
 * and box_jump, hidden at first, for the way to recruiting. Inside box_jump, box_tj suggests a
 * person while box_qw, also hidden at first, shows a plus sign and a text instead. These layers
 * overlap fully, so code that shows one has to hide its counterpart. The recruit button has its
 * own mouse input switched off, so it takes no clicks itself.
 */
import { ArtistStars, Box, Button, Image, Label, View } from '../../kit';

/**
 * Every layer starts at 0, 0, so children keep the card's own coordinates at any depth. Without
 * "as const" the type of at would widen from a tuple of four numbers to number[]. A change of the
 * card's size must be made here and in the View.
 */
const whole = { at: [0, 0, 716, 176] } as const;

/** Somebody who can do a job, or the way to somebody new. */
export default (
  <View width={716} height={176}>
    <Image skin="ui/tongyong/card.png" {...whole} />
    <Box name="box_info" {...whole}>
      <Box name="box_view" {...whole}>
        <Image name="image_bg" skin="ui/tongyong/tu_di_fk5.png" at={[14, 10, 146, 150]} />
        <Image name="image_icon" skin="ui/icon/yg_14.png" at={[25, 22, 124, 124]} />
        <Image name="image_quality" skin="ui/tongyong/pzk_yr5.png" at={[20, 16, 134, 134]} />
        <Image name="image_rank" skin="ui/yiren/tu_pzk5.png" at={[8, 4, 68, 44]} />
        <ArtistStars name="view_stars" scale={0.74} at={[24, 130]} />
        <Label name="txt_name" look="heading" fontSize={30} at={[180, 18, 270, 48]} sample="韩笑 LV 12" />
        <Label name="txt_state" look="price" fontSize={28} at={[180, 66, 270, 44]} sample="能力:1280" />
        <Image name="image_flag" skin="ui/yuangong/tu_sc.png" at={[178, 114, 126, 44]} />
      </Box>
      <Button name="image_tip" skin="help" at={[402, 46]} />
      <Image name="image_dqrm" skin="ui/yuangong/tu_dqrm.png" at={[514, 58, 168, 58]} visible={false} />
      <Box name="box_appoint" at={[490, 0, 216, 176]}>
        <Label name="label_yrz" look="soft" align="center" at={[0, 62, 216, 44]} sample="已任命作词" />
        <Button name="btn_use" label="任 命" skin="green" width={190} at={[12, 74]} />
      </Box>
    </Box>
    <Box name="box_jump" {...whole} visible={false}>
      <Box name="box_tj" {...whole}>
        <Image name="image_tj_bg" skin="ui/tongyong/tu_di_fk5.png" at={[14, 10, 146, 150]} />
        <Image name="image_tj_icon" skin="ui/icon/yg_14.png" at={[25, 22, 124, 124]} />
        <Image name="image_tj_rank" skin="ui/yiren/tu_pzk5.png" at={[8, 4, 68, 44]} />
        <Image skin="ui/yuangong/tu_tj.png" at={[180, 24, 96, 46]} />
        <Label name="txt_tj_name" look="heading" fontSize={30} at={[288, 22, 220, 50]} sample="韩笑" />
        <Label look="soft" text="擅长这个职位" at={[180, 86, 300, 44]} />
      </Box>
      <Box name="box_qw" {...whole} visible={false}>
        <Image skin="ui/tongyong/wpk_3.png" at={[24, 24, 124, 124]} />
        <Image skin="ui/tongyong/tu_jia1.png" at={[50, 50, 72, 72]} />
        <Label
          name="label_buld_tip"
          look="heading"
          fontSize={30}
          at={[180, 60, 300, 50]}
          sample="需要录音室员工"
        />
      </Box>
      <Button label="去招募" skin="small_green" width={180} mouseEnabled={false} at={[510, 50]} />
    </Box>
  </View>
);
