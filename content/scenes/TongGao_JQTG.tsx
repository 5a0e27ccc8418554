import { Box, Button, Counter, Image, Label, List, Window } from '../kit';
import { Empty } from '../kit/empty';

/** The gigs that somebody can take, for one place of the day. */
export default (
  <Window title="接 取 通 告" padding={[80, 14, 20, 14]}>
    <Box width={660} height={972}>
      <Image skin="ui/tongyong/card.png" at={[10, 0, 640, 80]} />
      <Label name="label_limit" look="soft" at={[36, 0, 250, 78]} sample="上午行程时间限制" />
      <Label name="label_time" look="price" fontSize={32} at={[290, 0, 180, 78]} sample="5小时" />
      <Button name="image_tip" skin="help" at={[564, 0]} />
      <Image skin="ui/tongyong/inset.png" at={[0, 92, 660, 768]} />
      <List
        name="list"
        cell="component.TongGaoT_2UI"
        columns={1}
        gap={8}
        at={[10, 102, 640, 748]}
        sample={5}
      />
      <Empty own picture="spiral-calendar" at={[50, 330, 560, 260]} />
      <Counter
        image="image_cost"
        icon="ui/icon/item_1.png"
        label="label_cost"
        colored
        at={[120, 894]}
        sample="10"
      />
      <Button name="btn_refresh" label="刷新通告" width={220} at={[336, 872]} />
    </Box>
  </Window>
);
