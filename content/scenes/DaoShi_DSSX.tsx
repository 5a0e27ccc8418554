import { Box, Button, Image, ItemCell, Label, Window } from '../kit';
import { Attributes, Portrait, Skills, Stars } from '../kit/tutor';

/** Takes a tutor to his next star. */
export default (
  <Window title="导 师 升 星" padding={0}>
    <Box width={688} height={1072}>
      <Portrait size={190} at={[24, 78]} />
      <Label name="txt_name" look="heading" at={[234, 76, 220, 48]} sample="姜大师" />
      <Label name="txt_max" look="soft" align="right" at={[454, 80, 206, 40]} sample="(最高星级：5)" />
      <Label look="soft" fontSize={26} text="能力" at={[234, 124, 64, 42]} />
      <Label name="txt_ability" look="price" fontSize={30} at={[298, 124, 300, 42]} sample="12850" />
      <Label
        name="txt_desc"
        look="soft"
        wordWrap
        valign="top"
        at={[234, 172, 426, 90]}
        sample="国乐泰斗，弹琴时连窗外的鸟都会停下。"
      />
      <Image skin="ui/tongyong/inset.png" at={[12, 278, 664, 62]} />
      <Stars at={[114, 292]} />
      <Image name="image_arrow" skin="ui/tongyong/tu_you.png" at={[326, 291, 36, 36]} />
      <Stars name="view_next" at={[404, 292]} />
      <Attributes at={[12, 560]} />
      <Box name="box_cost" at={[0, 692, 688, 200]}>
        <ItemCell name="view_cost" size={120} at={[204, 16]} />
        <Box name="box_wn" at={[364, 16, 120, 120]}>
          <Image skin="ui/tongyong/inset.png" at={[2, 2, 116, 116]} />
          <ItemCell name="view_wn" size={120} at={[0, 0]} />
        </Box>
        <Label
          name="txt_wn"
          look="soft"
          align="center"
          at={[88, 146, 512, 44]}
          text="材料不足时，可用万能聘书补齐"
        />
      </Box>
      <Button name="btn_up" label="升 星" middle at={[214, 908, 260, 96]} />
      <Image name="image_max" skin="ui/daoshi/tu_mj.png" at={[194, 800]} visible={false} />
      <Skills at={[-12, 348]} />
    </Box>
  </Window>
);
