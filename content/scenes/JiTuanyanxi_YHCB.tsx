/*
 * Offers a row of selectable dishes, shows what the chosen one adds to the bar, and ends in one of
 * several actions. The controls btn_add0 with box_cost, btn_add1 and image_over overlap around y
 * 500, so they are alternatives: only the first pair starts visible, and showing another means
 * hiding it.
 */
import { Box, Button, Counter, Image, Label, List, Popup, ProgressBar } from '../kit';

/**
 * Shared by the box, its label and both progress bars, so that they stay aligned; 23 + 574 + 23
 * fills the 620 wide content. The bars have the same rectangle, and progressBar1 comes second, so
 * it lies over progressBar0.
 */
const BAR = { x: 23, width: 574 };

/** What a member brings to the banquet. */
export default (
  <Popup title="宴席筹备" width={688}>
    <Box height={640}>
      <Label look="soft" align="center" text="为火锅添加食材，美味值越高，奖励越丰厚" at={[0, 0, 620, 44]} />
      <List
        name="list"
        cell="component.JiTuanYanXiT_YXCBUI"
        direction="horizontal"
        selectEnable
        gap={10}
        at={[-10, 54, 640, 300]}
        sample={5}
      />
      <Box name="box_bar" at={[BAR.x, 360, BAR.width, 120]}>
        <Label
          name="label_progressBar"
          fontSize={25}
          align="center"
          at={[0, 44, BAR.width, 36]}
          sample="美味值：60/100"
        />
        <ProgressBar name="progressBar0" tone="green" value={0.8} at={[0, 82, BAR.width, 36]} />
        <ProgressBar name="progressBar1" tone="over" value={0.6} at={[0, 82, BAR.width, 36]} />
        <Label
          name="label_add"
          look="good"
          fontSize={30}
          align="center"
          at={[400, 5, 170, 40]}
          sample="+40"
        />
      </Box>
      <Button name="btn_add0" label="购买添加" width={240} at={[314, 500]} />
      <Button name="btn_add1" label="添 加" skin="green" width={280} at={[170, 500]} visible={false} />
      <Box name="box_cost" at={[66, 516, 230, 60]}>
        <Counter
          image="image_cost"
          icon="ui/icon/item_1.png"
          label="label_cost"
          colored
          at={[16, 4]}
          sample="25"
        />
      </Box>
      <Image name="image_over" skin="ui/renwu/tu_ywc.png" at={[220, 496, 180, 90]} visible={false} />
      <Label name="label_count" look="soft" align="center" at={[160, 592, 300, 40]} sample="剩余次数：3" />
    </Box>
  </Popup>
);
