/*
 * Offers three theme pictures in a row, with the current theme above them and the refresh time,
 * the cost and the confirming button below.
 */
import { Box, Button, Counter, Image, Label, Window } from '../kit';

/**
 * Index i sets the place, the names and the picture, which is numbered from 2: i = 2 stands at x
 * 418 and shows tu_zt4.jpg. The frame reaches 11 beyond the picture on each side, and only the
 * first starts visible.
 */
const Theme = ({ i }: { i: number }) => (
  <Box at={[14 + 202 * i, 0, 192, 288]}>
    <Image name={`image_type_${i}`} skin={`ui/chouka/tu_zt${i + 2}.jpg`} at={[0, 0, 192, 288]} mouseEnabled />
    <Image
      name={`image_sel_${i}`}
      skin="ui/chouka/tu_kuang.png"
      at={[-11, -11, 214, 310]}
      visible={i === 0}
    />
  </Box>
);

/** Another theme for the draws of today. */
export default (
  <Window title="更换主题" height={720} gap={16}>
    <Box height={44}>
      <Label look="soft" align="right" text="当前主题" at={[0, 0, 280, 44]} />
      <Label name="txt_type" look="heading" fontSize={30} at={[300, 0, 300, 44]} sample="国风幻想" />
    </Box>
    <Box height={300}>
      {[0, 1, 2].map((i) => (
        <Theme i={i} />
      ))}
    </Box>
    <Label name="txt_time" look="soft" align="center" height={40} sample="下次刷新：5小时30分" />
    <Box height={170}>
      <Counter icon="ui/icon/item_1.png" label="lab_cost" colored at={[212, 0]} sample="50" />
      <Button name="btn_sure" label="更 换" width={240} at={[190, 70]} />
    </Box>
  </Window>
);
