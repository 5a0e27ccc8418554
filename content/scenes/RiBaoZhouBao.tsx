/*
 * Offers two newspapers side by side, each a whole clickable-looking sheet built from one row of
 * data. The red badge is added after both, so it is drawn on top, at the upper right corner of the
 * second sheet.
 */
import { Badge, Box, Image, Label, Popup, Stack } from '../kit';

/**
 * Holds element name, title, hint and photo file in that order. Sheets start 302 apart, so a third
 * would end at 894, beyond the popup's 660.
 */
const papers = [
  ['btn_day', '公司日报', '一天赚了多少？', 'tu_tp_live'],
  ['btn_week', '公司周报', '本周冲什么目标？', 'tu_tp_pingjiang'],
];

/** The papers of the company. */
export default (
  <Popup title="公 司 报 刊" width={660}>
    <Stack height={440}>
      {papers.map(([name, title, hint, photo], i) => (
        <Box name={name} at={[302 * i, 10, 290, 420]} middle>
          <Image skin="ui/ribaozhoubao/tu_bz.png" at={[0, 0, 290, 420]} />
          <Label
            look="heading"
            fontSize={42}
            color="#4a3524"
            align="center"
            text={title}
            at={[28, 34, 230, 66]}
          />
          <Image skin="ui/ribaozhoubao/tu_xian.png" at={[34, 102, 216, 4]} />
          <Image skin={`ui/ribaozhoubao/${photo}.jpg`} at={[34, 116, 216, 150]} />
          <Label look="soft" align="center" text={hint} at={[28, 274, 230, 44]} />
          <Image skin="ui/ribaozhoubao/tu_wz.png" at={[48, 324, 188, 48]} />
        </Box>
      ))}
      <Badge name="image_red" at={[556, 2]} />
    </Stack>
  </Popup>
);
