import { Box, Button, Image, Label, List, Window } from '../kit';
import { collectionSamples } from '../kit/collection';

/** What the worn collections of a tutor would become, and what they would devour. */
export default (
  <Window title="一 键 吞 噬">
    <Box width={620} height={958}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 620, 640]} />
      <List
        name="list"
        cell="component.DaoShiT_TSQRUI"
        columns={1}
        gap={8}
        at={[8, 8, 604, 624]}
        sample={4}
      />
      <Label look="heading" fontSize={28} text="将被吞噬的藏品" at={[6, 652, 300, 44]} />
      <List
        name="list_cost"
        cell="component.DaoShiT_TSQR1UI"
        direction="horizontal"
        rows={1}
        gap={14}
        at={[10, 704, 600, 100]}
        sample={collectionSamples}
      />
      <Button name="btn_sure" label="吞 噬" middle at={[180, 836, 260, 96]} />
    </Box>
  </Window>
);
