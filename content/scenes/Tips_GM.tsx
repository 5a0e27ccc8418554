/*
 * Lays out the purchase of a single item: its cell beside its name and description, then how many
 * may still be bought, and the price row.
 */
import { Box, Card, ItemCell, Label, Popup, Purchase } from '../kit';

/**
 * Name and description fill the 150-high box exactly: 44 for the name, a gap of 4, then 102.
 */
export default (
  <Popup title="购 买 次 数">
    <Card flow="row" align="center" gap={20} padding={[20, 20, 24, 20]}>
      <ItemCell name="grid" size={116} />
      <Box width={370} height={150}>
        <Label name="label_name" look="heading" fontSize={30} at={[0, 0, 370, 44]} sample="签字笔" />
        <Label
          name="label_desc"
          look="soft"
          wordWrap
          valign="top"
          at={[0, 48, 370, 102]}
          sample="金色的签字笔，培养员工时使用。"
        />
      </Box>
    </Card>
    <Label name="label_limit" look="soft" align="center" sample="还可以购买3次" />
    <Purchase image="image_cost" label="label_price" sample="20" />
  </Popup>
);
