import { Box, Image, Inset, Label, List, Panel, RichText, Stack, Window } from '../kit';

const sample =
  '1. 全新部门开放，快去看看吧！\n2. 修复了若干已知问题。\n3. 感谢各位董事长一直以来的支持，祝您唱片大卖！';

/** One notice has the whole page; several stand below each other. */
export default (
  <Window title="公 告" height={900}>
    <Stack grow>
      <Inset name="box_0" at={[0, 0, 620, 740]} visible={false}>
        <Label name="label_Title" look="heading" align="center" at={[90, 20, 440, 46]} sample="更新公告" />
        <Image name="img_new" skin="ui/tongyong/tishi_3.png" at={[20, 24]} />
        <Panel name="panel_0" at={[24, 86, 572, 630]}>
          <Box name="box_c" at={[0, 0, 572, 630]}>
            <RichText name="label_Content" leading={8} valign="top" at={[0, 0]} width={572} sample={sample} />
          </Box>
        </Panel>
      </Inset>
      <List
        name="c_list"
        at={[0, 0, 620, 740]}
        cell="component.GongGao_TGGUI"
        gap={16}
        sample={[{ label_Title: '更新公告' }, { label_Title: '活动预告' }]}
      />
    </Stack>
  </Window>
);
