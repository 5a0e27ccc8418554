import { Album, Box, Button, Image, Label, Popup, Row } from '../kit';

/** The album that everybody sings this time. */
export default (
  <Popup title="本期打榜专辑" width={640}>
    <Box width={560} height={560}>
      <Box name="box_album" at={[0, 0, 560, 560]}>
        <Image skin="ui/luzhi/disc.png" at={[230, 14, 270, 270]} />
        <Album
          name="view_album"
          size={290}
          at={[60, 4]}
          sample={{ image_star: { visible: false }, image_stage: { visible: false } }}
        />
        <Label
          name="label_name"
          look="heading"
          fontSize={40}
          align="center"
          at={[0, 312, 560, 62]}
          sample="城市日记"
        />
        <Label name="label_num" look="price" align="center" at={[0, 378, 560, 46]} sample="收录曲目：5" />
        <Image skin="ui/tongyong/inset.png" at={[0, 434, 560, 120]} />
        <Label
          name="label_desc"
          look="soft"
          wordWrap
          align="center"
          at={[20, 444, 520, 100]}
          sample="写给每一个认真生活的人。"
        />
      </Box>
    </Box>
    <Row justify="center">
      <Button name="btn_go" label="前往打榜" />
    </Row>
  </Popup>
);
