/*
 * Lays out a notice popup: a message on top and a 144-high box below it. The strip from y 88 down
 * holds a reset line, a price and a check box, which all start hidden. The reset line and the
 * price share the centre x 276, so they would overlap if shown together.
 */
import { Box, Button, CheckBox, Counter, Label, Popup, RichText } from '../kit';

/**
 * Puts the three buttons exactly on top of each other. It is spread last, so it overrides any x, y
 * or width written on a button.
 */
const spot = { x: 166, y: 0, width: 220 } as const;

/** One button; the game shows the one of the three that fits. */
export default (
  <Popup title="提 示">
    <RichText
      name="lb_content"
      align="center"
      fontSize={28}
      leading={8}
      height={190}
      sample="我们需要建立后援会来维系、发展艺人的粉丝团体"
    />
    <Box height={144}>
      <Button name="btn_sure" label="确 定" {...spot} />
      <Button name="btn_next" label="前往充值" skin="pink" visible={false} {...spot} />
      <Button name="btn_receive" label="领 取" skin="green" visible={false} {...spot} />
      <Label
        name="label_limit"
        look="soft"
        align="center"
        text="每日 00:00 重置"
        at={[56, 92, 440, 44]}
        visible={false}
      />
      <Box name="box_price" at={[178, 88, 196, 52]} visible={false}>
        <Counter icon="ui/icon/item_1.png" label="label_price" colored at={[0, 0]} sample="20" />
      </Box>
      <CheckBox name="checkBox" at={[20, 88]} visible={false} />
    </Box>
  </Popup>
);
