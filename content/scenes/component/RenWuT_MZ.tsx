import { Box, Button, Image, ItemCell, Label, View } from '../../kit';

/** A task of the week. */
export default (
  <View width={656} height={156}>
    <Image skin="ui/renwu/tu_hang.png" at={[0, 0, 656, 156]} />
    <Label
      name="label_name"
      look="white"
      fontSize={28}
      color="#ffe27a"
      at={[24, 10, 300, 42]}
      sample="录音达人"
    />
    <Label
      name="label_desc"
      look="white"
      fontSize={24}
      at={[24, 50, 250, 92]}
      wordWrap
      sample="本周录制唱片5张"
    />
    <Box name="box_reward" at={[278, 42, 238, 76]}>
      {[0, 1, 2].map((i) => (
        <ItemCell name={`item${i}`} size={74} at={[82 * i, 0]} />
      ))}
    </Box>
    <Label name="label_num" look="white" fontSize={24} align="center" at={[520, 14, 122, 40]} sample="2/5" />
    <Image name="image_ywc" skin="ui/renwu/tu_ylq.png" at={[522, 60]} visible={false} />
    <Button name="btn_go" label="前 往" skin="small_blue" width={120} at={[522, 60]} />
    <Button name="btn_get" label="领 取" skin="small" width={120} at={[522, 60]} visible={false} />
  </View>
);
