/*
 * Asks for the sex of the boss and a new name for the company, and confirms either for free or for
 * a price. The two confirm buttons lie on the same spot, and so do lab_free and box_cost, so a
 * switch to the paid state has to swap both pairs together. The limit of 8 characters stands in
 * the input and again in the hint below it.
 */
import { Box, Button, CheckBox, Image, Input, Label, Popup } from '../kit';

/**
 * The objects for sign and text are spread last, so they add names, skins and words, and could
 * also replace the position or font size set here.
 */
const choice = (name: string, check: string, x: number, sign: object, text: object) => (
  <Box name={name} at={[x, 50, 160, 64]}>
    <Image at={[0, 10, 44, 44]} {...sign} />
    <Label fontSize={30} at={[52, 10, 40, 44]} {...text} />
    <CheckBox name={check} at={[98, 8]} />
  </Box>
);
/**
 * Only this choice has named nodes, img_sex and lab_sex; the other one gets just a skin and a
 * text.
 */
const man = { name: 'img_sex', skin: 'ui/tongyong/tu_nan.png' };

/** The name of the company, and the sex of its boss. */
export default (
  <Popup title="修 改 信 息" width={640}>
    <Box name="box_info" height={590}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 572, 176]} />
      <Label look="soft" text="性别" align="center" at={[0, 8, 572, 40]} />
      {choice('box_nan', 'btn_check_1', 100, man, { name: 'lab_sex', text: '男' })}
      {choice('box_nv', 'btn_check_2', 330, { skin: 'ui/tongyong/tu_nv.png' }, { text: '女' })}
      <Label
        name="lab_txt"
        look="soft"
        fontSize={24}
        align="center"
        at={[0, 124, 572, 40]}
        sample="性别只可设置一次，确定后将无法更改"
      />
      <Label look="heading" fontSize={28} text="公司名" at={[6, 206, 300, 44]} />
      <Input name="txt_name" prompt="输入新公司名字" align="center" maxChars={8} at={[0, 258, 572, 72]} />
      <Label
        look="soft"
        fontSize={24}
        text="最多8个字，只能使用汉字、字母和数字"
        align="center"
        at={[0, 342, 572, 36]}
      />
      <Label
        name="lab_free"
        look="good"
        fontSize={28}
        align="center"
        at={[0, 410, 572, 44]}
        sample="本次免费"
      />
      <Button name="btn_sure" label="确 定" at={[176, 470]} />
      <Button name="btn_cost" label="确 定" at={[176, 470]} visible={false} />
      <Box name="box_cost" at={[196, 406, 180, 52]} visible={false}>
        <Image skin="ui/tongyong/glass.png" at={[0, 4, 180, 44]} />
        <Image skin="ui/icon/item_1.png" at={[-8, 0, 52, 52]} />
        <Label name="lb_cost" look="white" align="center" at={[44, 4, 126, 44]} sample="200" />
      </Box>
    </Box>
  </Popup>
);
