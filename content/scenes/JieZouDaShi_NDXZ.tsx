/*
 * Offers one row per difficulty, each with its own button, and draws the rows straight from the
 * table below.
 */
import { Box, Button, Icon, Image, Label, Popup } from '../kit';

/**
 * Order matters: the index sets both the number of notes and the button's name, so the third entry
 * gets three notes and btn_3.
 */
const levels = [
  ['简 单', 'green', '节奏舒缓，适合热身'],
  ['普 通', 'secondary', '节拍清晰，奖励更好'],
  ['困 难', 'pink', '双手齐上，奖励最好'],
] as const;

/** How difficult the next game is. */
export default (
  <Popup title="选择难度" width={640}>
    {levels.map(([label, skin, text], i) => (
      <Box width={572} height={136} self="center">
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 572, 136]} />
        {Array.from({ length: i + 1 }, (_, star) => (
          <Icon picture="musical-note" size={46} at={[24 + 48 * star, 14]} />
        ))}
        <Label look="soft" fontSize={26} text={text} at={[24, 72, 290, 48]} />
        <Button name={`btn_${i + 1}`} label={label} skin={skin} at={[328, 26]} />
      </Box>
    ))}
  </Popup>
);
