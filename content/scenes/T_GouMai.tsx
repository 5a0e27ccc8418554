import { Box, Card, Image, Label, Popup, Purchase } from '../kit';

export default (
  <Popup title="兑 换">
    <Card height={230} flow="stack">
      <Image skin="ui/tongyong/glow.png" x={166} y={-20} width={220} height={220} />
      <Box name="box_yyb" x={176} y={10} width={200} height={150}>
        <Image skin="ui/icon/item_2.png" x={10} y={24} width={100} height={100} angle={-8} />
        <Image skin="ui/icon/item_2.png" x={84} y={18} width={110} height={110} angle={8} />
      </Box>
      <Box name="box_dollor" x={176} y={10} width={200} height={150} visible={false}>
        <Image skin="ui/icon/item_19.png" x={10} y={24} width={100} height={100} angle={-8} />
        <Image skin="ui/icon/item_19.png" x={84} y={18} width={110} height={110} angle={8} />
      </Box>
      <Box name="box_text" x={178} y={164} width={260} height={52}>
        <Image name="img_icon" skin="ui/icon/item_2.png" x={0} y={2} width={48} height={48} />
        <Label name="label_name" look="price" fontSize={34} x={56} y={0} width={203} height={52} sample="128.5万" />
      </Box>
    </Card>
    <Label name="label_limit" look="soft" align="center" width={552} sample="限购:3/10" />
    <Purchase image="image_cost" label="label_cost" sample="120" />
  </Popup>
);
