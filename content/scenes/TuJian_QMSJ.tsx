import { Box, Image, ItemCell, Label, Popup, RichText } from '../kit';

/** What all songs of an album bring together. */
export default (
  <Popup title="集齐奖励" height={420}>
    <Box height={300}>
      <Label look="soft" text="集齐专辑的全部曲目即可获得" align="center" at={[0, 0, 552, 40]} />
      <Image skin="ui/tongyong/inset.png" at={[66, 54, 420, 150]} />
      {[0, 1].map((i) => (
        <ItemCell name={`view_${i}`} size={112} at={[134 + 172 * i, 72]} />
      ))}
      <Image name="image_ylq" skin="ui/renwu/tu_ylq.png" at={[406, 42]} visible={false} />
      <Box name="box_ewjl" at={[0, 222, 552, 64]}>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 552, 64]} />
        <RichText
          name="label_desc"
          fontSize={24}
          align="center"
          at={[14, 10, 524, 42]}
          sample="额外奖励：SSR曲目刷新概率+10%"
        />
      </Box>
    </Box>
  </Popup>
);
