/*
 * Shows notices in one of two forms that fill the same 620 by 460 px: a single notice with its own
 * scrolling text, which starts hidden, or a list of several. Showing one form means hiding the
 * other. The horn is drawn last and rises 56 px above the top.
 */
import { Box, Image, Label, List, Panel, RichText, Stack, Window } from '../kit';

/**
 * Three lines split by \n, used only for the single notice; the list's samples carry just titles.
 */
const sample =
  '1. 全新部门开放，快去看看吧！\n2. 修复了若干已知问题。\n3. 感谢各位董事长一直以来的支持，祝您唱片大卖！';

/** One notice has the whole page; several stand below each other. */
export default (
  <Window title="公 告" height={590}>
    <Stack grow>
      <Box name="box_0" at={[0, 0, 620, 460]} visible={false}>
        <Image skin="ui/tongyong/inset.png" at={[0, 0, 620, 460]} />
        <Label name="label_Title" look="heading" align="center" at={[80, 6, 460, 42]} sample="更新公告" />
        <Image name="img_new" skin="ui/tongyong/tishi_4.png" at={[16, 8]} />
        <Panel
          name="panel_0"
          direction="vertical"
          scrollBar="ui/tongyong/vscroll.png"
          hideScrollBar={false}
          at={[24, 48, 584, 410]}
        >
          <Box name="box_c" at={[0, 0, 566, 410]}>
            <RichText name="label_Content" leading={8} valign="top" at={[0, 4]} width={560} sample={sample} />
          </Box>
        </Panel>
      </Box>
      <List
        name="c_list"
        at={[0, 0, 620, 460]}
        cell="component.GongGao_TGGUI"
        gap={16}
        sample={[{ label_Title: '更新公告' }, { label_Title: '活动预告' }]}
      />
    </Stack>
    <Image skin="ui/gonggao/tu_laba.png" at={[18, -56]} angle={-10} />
  </Window>
);
