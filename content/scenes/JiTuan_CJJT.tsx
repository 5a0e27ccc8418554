/*
 * Lays out the form for a new guild: emblem, name of at most eight characters, way of joining,
 * cost and the create button. Emblem 0 and the first way of joining start out selected, so the
 * logic behind the form has to start from the same choice. Node numbers count from 0 but the
 * pictures from 1, so image_logo0 shows jt_logo1.
 */
import { Box, Button, CheckBox, Image, Input, Label, Window } from '../kit';

/**
 * Width and height are steps from one emblem to the next, not the emblem's size of 140, which
 * leaves gaps of 6. Index 5 lands in column 1 of row 1, at 8 + 146 = 154 and 146. A ninth emblem
 * would start at 292 and run out of the 300 high box.
 */
const PLACE = { x: 8, width: 146, height: 146 };

/** An emblem to choose, with the frame that it has when it is chosen. */
const Emblem = ({ i }: { i: number }) => (
  <Box at={[PLACE.x + PLACE.width * (i % 4), PLACE.height * Math.floor(i / 4), 140, 140]}>
    <Image name={`image_sel${i}`} skin="ui/tongyong/wpk_3_xz.png" at={[0, 0, 140, 140]} visible={i === 0} />
    <Image name={`image_logo${i}`} skin={`ui/groupIcon/jt_logo${i + 1}.png`} at={[11, 10, 118, 118]} />
  </Box>
);

/** Founds a guild. */
export default (
  <Window title="创建商会" height={980}>
    <Box height={840}>
      <Label look="heading" fontSize={28} text="选择会徽" at={[8, 0, 300, 44]} />
      <Image skin="ui/tongyong/inset.png" at={[0, 50, 620, 316]} />
      <Box at={[8, 60, 604, 300]}>
        {[0, 1, 2, 3, 4, 5, 6, 7].map((i) => (
          <Emblem i={i} />
        ))}
      </Box>
      <Label look="heading" fontSize={28} text="商会名称" at={[8, 384, 300, 44]} />
      <Input name="input_name" align="center" maxChars={8} at={[0, 432, 620, 76]} sample="请输入商会名称" />
      <Label look="heading" fontSize={28} text="加入方式" at={[8, 526, 300, 44]} />
      <CheckBox name="check_0" label="直接加入" selected at={[40, 584]} />
      <CheckBox name="check_1" label="需要审批" at={[340, 584]} />
      <Box at={[190, 672, 240, 52]}>
        <Image skin="ui/tongyong/night.png" at={[0, 4, 240, 44]} />
        <Image skin="ui/icon/item_1.png" at={[-10, 0, 52, 52]} />
        <Label name="label_cost" look="white" align="center" at={[44, 4, 180, 44]} sample="200" />
      </Box>
      <Button name="btn_create" label="创 建" at={[200, 744]} />
    </Box>
  </Window>
);
