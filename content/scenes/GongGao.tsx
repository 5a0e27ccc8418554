import { Box, Image, Inset, Label, List, Panel, RichText, Stack, Window } from '../kit';

const sample =
  '1. 全新部门开放，快去看看吧！\n2. 修复了若干已知问题。\n3. 感谢各位董事长一直以来的支持，祝您唱片大卖！';

/** One notice has the whole page; several stand below each other. */
export default (
  <Window title="公 告" height={900}>
    <Stack grow>
      <Inset name="box_0" x={0} y={0} width={620} height={740} padding={20} gap={14} visible={false}>
        <Label name="label_Title" look="heading" align="center" sample="更新公告" />
        <Image name="img_new" skin="ui/tongyong/tishi_3.png" x={20} y={20} />
        <Panel name="panel_0" height={640} direction="vertical">
          <Box name="box_c" width={580}>
            <RichText
              name="label_Content"
              fontSize={26}
              leading={8}
              valign="top"
              width={580}
              sample={sample}
            />
          </Box>
        </Panel>
      </Inset>
      <List
        name="c_list"
        x={0}
        y={0}
        width={620}
        height={740}
        cell="component.GongGao_TGGUI"
        gap={16}
        sample={[{ label_Title: '更新公告' }, { label_Title: '活动预告' }]}
      />
    </Stack>
  </Window>
);
