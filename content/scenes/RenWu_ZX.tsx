import { Box, Button, Icon, Image, Inset, ItemCell, Label, Popup, Row, Stack } from '../kit';

/** The main quest and its reward. */
export default (
  <Popup title="主线任务" width={640} gap={18}>
    <Label name="txt_title" look="heading" align="center" at={[70, 40, 500, 36]} sample="" />
    <Row gap={14}>
      <Icon picture="bullseye" size={80} />
      <Box grow height={92}>
        <Label
          name="txt_target"
          look="heading"
          fontSize={26}
          wordWrap
          at={[0, 0, 342, 92]}
          sample="将3个货架提升到5级"
        />
      </Box>
      <Image name="image_state" skin="ui/renwu/tu_jxz.png" width={130} height={80} />
    </Row>
    <Label
      name="txt_desc"
      look="soft"
      wordWrap
      valign="top"
      leading={6}
      height={78}
      sample="好音乐值得被更多人听见，再录几张唱片吧！"
    />
    <Inset padding={16}>
      <Label look="soft" text="任务奖励" align="center" />
      <Stack height={112}>
        <Box name="box_reward" at={[0, 10, 540, 100]}>
          {[0, 1, 2, 3, 4].map((i) => (
            <ItemCell name={`view_item_${i}`} size={96} at={[108 * i, 0]} />
          ))}
        </Box>
      </Stack>
    </Inset>
    <Stack height={86}>
      <Button name="btn_go" label="前 往" skin="secondary" at={[156, 0]} width={240} />
      <Button name="btn_get" label="领 取" at={[156, 0]} width={240} visible={false} />
    </Stack>
  </Popup>
);
