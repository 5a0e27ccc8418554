/*
 * Stacks the details of a stage in a popup: three lines comparing attributes, a button for the
 * lineup, the rewards, and the controls to start. The outer boxes give only a height and leave
 * their place to the popup, while their contents use fixed positions. The title is a label rather
 * than a string, so the stage name can be filled in through txt_name.
 */
import { Box, Button, CheckBox, Image, ItemCell, Label, Popup } from '../kit';

/**
 * Each entry holds a node name, the heading and a sample value. The position also numbers the
 * icon, so txt_robot goes with image_attr0 and txt_my with image_attr2; moving an entry changes
 * that pairing.
 */
const lines = [
  ['txt_robot', '对手', '声线:2.1万'],
  ['txt_need', '挑战要求', '声线:1.6万'],
  ['txt_my', '我的阵容', '声线:2.4万'],
] as const;

/** A stage of the star avenue before the fight: who waits, what it takes, and what it brings. */
export default (
  <Popup
    title={
      <Label
        name="txt_name"
        look="title"
        fontSize={40}
        align="center"
        width={340}
        height={60}
        sample="街角·初次登台"
      />
    }
  >
    {lines.map(([name, words, sample], i) => (
      <Box height={72}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 552, 72]} />
        <Label look="soft" fontSize={26} text={words} at={[26, 10, 150, 52]} />
        <Image name={`image_attr${i}`} skin="ui/tongyong/item_3.png" at={[198, 10, 52, 52]} />
        <Label name={name} look="price" fontSize={30} at={[264, 10, 270, 52]} sample={sample} />
      </Box>
    ))}
    <Button name="btn_lineup" label="调整阵容" skin="small_green" width={200} self="center" />
    <Box height={46}>
      <Label look="heading" fontSize={28} text="通关奖励" at={[6, 0, 170, 46]} />
      <Box name="box_add" at={[250, 0, 300, 46]}>
        <Image skin="ui/tongyong/night.png" at={[0, 0, 300, 46]} />
        <Image skin="ui/icon/item_14.png" at={[6, -3, 52, 52]} />
        <Label
          name="txt_add"
          look="white"
          color="#ffe27a"
          align="center"
          at={[60, 0, 230, 44]}
          sample="+8/小时"
        />
      </Box>
    </Box>
    <Box name="box_item" height={108}>
      {[0, 1, 2, 3].map((i) => (
        <ItemCell name={`view_item${i}`} size={104} at={[30 + 130 * i, 0]} />
      ))}
    </Box>
    <Box height={96}>
      <CheckBox name="btn_check" label="快速挑战" at={[10, 16, 220, 72]} />
      <Button name="btn_sure" label="挑 战" at={[296, 2]} />
    </Box>
  </Popup>
);
