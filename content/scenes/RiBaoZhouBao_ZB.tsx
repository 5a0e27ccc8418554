/*
 * Shows the weekly report as three newspapers: a cover, a report and a smaller sheet with the
 * chosen target. In the report, box_data and box_list fill the same area and the list starts
 * hidden; btn_sure lies outside both, so it stays in place when they are swapped. The target sheet
 * uses the same view as the list's cells, so a goal looks alike in both. box_click comes last and,
 * once visible, covers everything, the close button included.
 */
import {
  Box,
  Button,
  CloseButton,
  Figures,
  FrontPage,
  Icon,
  Image,
  Label,
  List,
  Newspaper,
  Page,
  View,
} from '../kit';

/**
 * The stamp shrinks from 2.4 to its real size in 8 frames and is opaque by frame 6, before it
 * lands. The tracks leave visible alone, and image_stamp starts hidden, so it has to be shown for
 * the animation to be seen.
 */
const stamped = {
  fps: 30,
  tracks: {
    'image_stamp.scale': { 0: 2.4, 8: [1, 'quadIn'] },
    'image_stamp.alpha': { 0: 0, 6: 1 },
  },
} as const;

/** The paper of the week: its first page, how the company has done, and what it wants to reach. */
export default (
  <Page animations={{ ani_stamp: stamped }}>
    <Newspaper name="box_cover" title="bt_zb">
      <FrontPage photo="tu_tp_pingjiang" headline="一周风云，尽在本刊！" />
      <Button name="btn_open" label="查 看" at={[232, 850]} />
    </Newspaper>
    <Newspaper name="box_report" title="bt_zb">
      <Box name="box_data" at={[0, 0, 692, 850]}>
        <Figures y={168} />
        <Box at={[44, 576, 596, 230]}>
          <Image skin="ui/tongyong/card.png" at={[0, 0, 596, 230]} />
          <Label look="soft" text="评奖晚会战绩" align="center" at={[0, 8, 596, 42]} />
          {['1st', '2nd', '3rd'].map((place, i) => (
            <Box at={[30 + 182 * i, 52, 172, 170]}>
              <Icon picture={`${place}-place-medal`} size={96} at={[38, 0]} />
              <Label look="soft" text={['冠军', '亚军', '季军'][i]} align="right" at={[14, 104, 76, 46]} />
              <Label
                name={`txt_rank${i}`}
                look="price"
                fontSize={34}
                at={[102, 104, 60, 46]}
                sample={`${i + 1}`}
              />
            </Box>
          ))}
        </Box>
      </Box>
      <Box name="box_list" at={[0, 0, 692, 850]} visible={false}>
        <Label look="heading" text="选择本周目标" align="center" at={[44, 160, 596, 62]} />
        <List
          name="list"
          cell="component.RiBaoZhouBaoT_GSMBUI"
          columns={1}
          gap={12}
          at={[44, 236, 596, 590]}
          sample={4}
        />
      </Box>
      <Button name="btn_sure" label="确 定" at={[236, 850]} />
      <Image
        name="image_stamp"
        skin="ui/ribaozhoubao_ty/tu_yy.png"
        at={[236, 826, 220, 130]}
        middle
        visible={false}
      />
    </Newspaper>
    <Newspaper name="box_target" title="bt_zb" at={[14, 320, 692, 560]}>
      <Label look="heading" text="本周目标" align="center" at={[44, 160, 596, 62]} />
      <View name="view_target" view="component.RiBaoZhouBaoT_GSMBUI" at={[44, 240, 596, 132]} />
      <Button name="btn_go" label="前 往" at={[236, 400]} />
    </Newspaper>
    <CloseButton name="btn_close" x={632} y={98} />
    <Box name="box_click" at={[0, 0, 720, 1280]} visible={false} mouseEnabled />
  </Page>
);
