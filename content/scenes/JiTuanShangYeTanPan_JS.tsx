import { Box, Image, ItemCell, Popup } from '../kit';

/** What a negotiation has brought. */
export default (
  <Popup title="谈判奖励" width={688} close="beside">
    <Box height={190}>
      <Image skin="ui/tongyong/inset.png" at={[0, 10, 620, 160]} />
      <Box name="box_reward" at={[113, 44, 486, 90]}>
        {[0, 1, 2, 3, 4, 5].map((i) => (
          <ItemCell name={`view_${i}`} size={76} at={[81 * i, 6]} />
        ))}
      </Box>
    </Box>
  </Popup>
);
