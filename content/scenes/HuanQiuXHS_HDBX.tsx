import { Box, CloseArea, CloseHint, Image, Label, MusicBox, Page, Ribbon } from '../kit';

/** Music boxes that a famous song has brought; the game moves their row to the middle. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/reward.png" at={[0, 360, 720, 420]} mouseEnabled={false} />
    <Ribbon title="获得音盒" y={390} centerX={0} />
    <Box name="box_row" at={[50, 520, 636, 250]} mouseThrough>
      {[0, 1, 2, 3].map((i) => (
        <Box name={`box_bx_${i}`} at={[172 * i, 0, 136, 250]} mouseEnabled={false}>
          <MusicBox name={`view_reward_${i}`} size={136} at={[0, 0]} />
          <Label
            name={`lab_num_${i}`}
            look="number"
            fontSize={32}
            at={[16, 100, 112, 44]}
            sample={`${4 - i}`}
          />
          <Label
            name={`lab_bx_name_${i}`}
            look="white"
            align="center"
            at={[-16, 156, 168, 44]}
            sample="白银音盒"
          />
        </Box>
      ))}
    </Box>
    <CloseHint />
  </Page>
);
