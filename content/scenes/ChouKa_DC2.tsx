import { Box, Page } from '../kit';
import { entrance, Reveal } from '../kit/reveal';

/** A new artist steps into the light. */
export default (
  <Page background="ui/chouka/tu_bj.jpg" animations={{ jinchang: entrance }}>
    <Reveal />
    <Box name="box_star_1" at={[0, -160, 720, 1600]} mouseEnabled />
  </Page>
);
