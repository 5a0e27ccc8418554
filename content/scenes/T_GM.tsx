import { Box, Button, Image, Input, Label, Popup } from '../kit';

/** Gives somebody another name. */
export default (
  <Popup title="改 名" width={640}>
    <Box height={420}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 572, 190]} />
      <Image skin="ui/tongyong/card.png" at={[16, 34, 112, 118]} />
      <Label
        name="label_type"
        look="heading"
        fontSize={28}
        align="center"
        leading={6}
        at={[16, 34, 112, 112]}
        sample={'艺人\n改名'}
      />
      <Input name="lb_content" align="center" maxChars={6} at={[144, 56, 316, 72]} sample="洛依依" />
      <Button name="btn_romdon" skin="ui/icon/wp_game-die.png" at={[476, 54, 76, 76]} />
      <Label
        name="txt_desc"
        look="soft"
        align="center"
        at={[0, 204, 572, 40]}
        text="最多6个字，只能使用汉字、字母和数字"
      />
      <Box at={[166, 262, 240, 52]}>
        <Image skin="ui/tongyong/night.png" at={[0, 4, 240, 44]} />
        <Image name="img_zuanshi" skin="ui/icon/item_1.png" at={[-10, 0, 52, 52]} />
        <Label name="txt_num" look="white" align="center" at={[44, 4, 180, 44]} sample="100" />
      </Box>
      <Button name="btn_sure" label="确 定" at={[176, 334]} />
    </Box>
  </Popup>
);
