import { Box, Image, ItemCell, Label, Popup } from '../kit';

/** How a game of the park has ended. */
export default (
  <Popup title="游戏结果" close="button">
    <Label name="label_desc" align="center" wordWrap height={70} sample="本次游戏累积击败3个对手" />
    <Box height={330}>
      <Box name="box_success" at={[0, 0, 552, 330]}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 552, 330]} />
        <Box name="box_award" at={[16, 30, 520, 110]}>
          {[0, 1, 2, 3].map((i) => (
            <ItemCell name={`item_${i}`} size={104} at={[18 + 126 * i, 3]} />
          ))}
        </Box>
        <Box name="box_ext" at={[16, 190, 520, 110]}>
          <Label look="soft" text="额外奖励" align="right" at={[60, 24, 140, 60]} />
          <ItemCell name="item_ext" size={104} at={[220, 3]} />
        </Box>
      </Box>
      <Box name="box_fail" at={[0, 0, 552, 330]} visible={false}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 552, 330]} />
        <Image skin="ui/youleyuan/tu_mtl.png" at={[196, 40, 160, 160]} />
        <Label
          name="label_fail"
          look="soft"
          align="center"
          wordWrap
          text="差一点点，再来一次吧！"
          at={[30, 214, 492, 90]}
        />
      </Box>
    </Box>
  </Popup>
);
