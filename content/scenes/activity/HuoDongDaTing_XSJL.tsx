import { Box, Inset, ItemCell, Label, Popup } from '../../kit';

/** What comes with a free disk. */
export default (
  <Popup title="奖 励 预 览" width={640}>
    <Label look="soft" text="申领后可获得以下奖励" align="center" />
    <Inset height={150} flow="stack">
      <Box name="box_list" at={[14, 24, 544, 102]}>
        {[0, 1, 2, 3, 4].map((i) => (
          <ItemCell name={`view_${i}`} size={100} at={[111 * i, 0]} />
        ))}
      </Box>
    </Inset>
  </Popup>
);
