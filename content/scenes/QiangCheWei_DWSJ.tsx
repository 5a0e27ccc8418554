import { Box, Button, Image, ItemCell, Label, Popup, ProgressBar, RichText } from '../kit';
import { Division } from '../kit/racing';

/** What the next grade takes, and what it brings. */
export default (
  <Popup title="提 升 段 位">
    <Box height={130}>
      <Division size={120} at={[10, 4]} />
      <Label name="label_name" look="heading" at={[146, 4, 390, 50]} sample="街头车队" />
      <ProgressBar name="pro" at={[146, 60, 390, 44]} value={0.6} />
      <Label name="label_points" look="white" align="center" at={[146, 58, 390, 42]} sample="180/300" />
    </Box>
    <Box height={150}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 552, 150]} />
      <RichText name="label_con0" fontSize={28} at={[30, 20, 500, 48]} sample="赛事积分达到：300(0/1)" />
      <RichText name="label_con1" fontSize={28} at={[30, 82, 500, 48]} sample="座驾总能力达到800(650/800)" />
    </Box>
    <Box name="box_reward" height={176}>
      <Label look="soft" fontSize={26} align="center" text="晋级奖励" at={[126, 0, 300, 44]} />
      {[0, 1, 2, 3].map((i) => (
        <ItemCell name={`view_item${i}`} size={108} at={[36 + 124 * i, 54]} />
      ))}
    </Box>
    <Box height={96}>
      <Button name="btn_up" label="提 升" width={260} at={[146, 0]} />
    </Box>
  </Popup>
);
