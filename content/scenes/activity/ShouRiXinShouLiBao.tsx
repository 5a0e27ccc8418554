import { Box, Button, Image, Inset, ItemCell, Label, Popup } from '../../kit';

/** A gift for each of the company's first days. */
export default (
  <Popup title="新手好礼" width={620} close="none">
    <Box height={96}>
      <Image name="image_title" skin="ui/shourixinshou/tu_zi1.png" at={[66, 0]} />
    </Box>
    <Inset height={154} flow="stack">
      <Box name="box_items" at={[98, 22, 356, 110]}>
        {[0, 1, 2].map((i) => (
          <ItemCell name={`item_${i}`} size={108} at={[124 * i, 0]} />
        ))}
      </Box>
    </Inset>
    <Label name="txt_condition" align="center" overflow="shrink" sample="录制2张唱片即可领取" />
    <Box height={52}>
      <Label
        night={[136, 0, 280, 50]}
        name="txt_pro"
        align="center"
        at={[136, 2, 280, 46]}
        sample="进度：1/2"
      />
    </Box>
    <Box height={92}>
      <Button name="btn_get" label="领 取" width={250} at={[151, 0]} />
    </Box>
    <Button name="btn_close_1" skin="close" x={564} y={-22} />
  </Popup>
);
