import { Box, Button, Inset, ItemCell, Label, Popup } from '../kit';
import { CarCard } from '../kit/cars';

/** Makes as many cars of a kind as the parts allow. */
export default (
  <Popup title="快 速 制 造" width={600}>
    <Box height={270}>
      {CarCard({ picture: [126, 0, 280, 200], name: [116, 210, 300, 48], fontSize: 32 })}
    </Box>
    <Label name="label_count" look="good" fontSize={30} align="center" sample="3辆小红车" />
    <Inset height={140} flow="stack">
      {[0, 1, 2, 3].map((i) => (
        <ItemCell name={`view_cost${i}`} size={100} at={[46 + 118 * i, 20]} />
      ))}
    </Inset>
    <Box height={92}>
      <Button name="btn_sure" label="制 造" width={250} at={[141, 0]} />
    </Box>
  </Popup>
);
