/*
 * Lays out a window with a scrolling list of rewards by final place.
 */
import { Box, Image, List, Window } from '../kit';

/**
 * Places 1 to 3 have their own medal and no text; from 4 on the medal is hidden, a range is
 * written, and the background stays at number 4. So place 5 gives di_6_4 and 9-16.
 */
const samples = [1, 2, 3, 4, 5, 6].map((place) => ({
  image_rank0: place > 3 ? { visible: false } : `ui/tongyong/tu_top${place}.png`,
  image_rank1: `ui/tongyong/di_6_${Math.min(place, 4)}.png`,
  label_rank: ['', '', '', '4-8', '9-16', '17-32'][place - 1],
}));

/** What the places of the knock-out are worth. */
export default (
  <Window title="排 名 奖 励" height={900}>
    <Box grow>
      <Image skin="ui/tongyong/inset.png" left={0} right={0} top={0} bottom={0} />
      <List
        name="list"
        cell="component.T_JLYLUI"
        columns={1}
        gap={8}
        at={[20, 16, 580, 726]}
        hideScrollBar
        sample={samples}
      />
    </Box>
  </Window>
);
