import { Box, Card, CompanyBadge, Image, Inset, Label, List, ProgressBar, Window } from '../kit';

/** What held the record back from the next grade. */
export default (
  <Window title="录 制 分 析">
    <Card height={230} flow="stack">
      <CompanyBadge name="view_scale" at={[16, 24]} />
      <Label look="soft" text="距离下一评级" at={[150, 14, 200, 40]} />
      <Image name="image_icon" skin="ui/tongyong/item_pingduan4.png" at={[340, 8, 108, 54]} />
      <ProgressBar name="progress_jd" value={0.6} at={[146, 76, 420, 42]} />
      <Label name="label_jd" look="white" align="center" at={[146, 76, 420, 42]} sample="8400/14000" />
      <Box name="box_add" at={[146, 136, 420, 44]}>
        <Label name="label_sale_add" look="good" at={[0, 0, 420, 44]} sample="录制销量 +3%" />
      </Box>
    </Card>
    <Inset grow>
      <List name="list" cell="component.LuZhi2T_LZFXUI" columns={1} gap={12} sample={5} />
    </Inset>
  </Window>
);
