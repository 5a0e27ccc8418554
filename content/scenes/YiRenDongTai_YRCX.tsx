import { Box, Button, Inset, Label, List, Window } from '../kit';

/** Who takes a place of a trip. */
export default (
  <Window title="选 择 艺 人" height={980} fits>
    <Inset grow>
      <List name="list" cell="component.YiRenDongTaiT_YRCXUI" columns={1} gap={10} sample={5} />
      <Box name="view_empty" at={[0, 300, 592, 140]} visible={false}>
        <Label
          name="label_tips1"
          look="heading"
          align="center"
          text="没有可以出席的艺人"
          at={[0, 0, 592, 60]}
        />
        <Label
          name="label_tips2"
          look="soft"
          align="center"
          text="参与录制的艺人才会收到邀请"
          at={[0, 64, 592, 44]}
        />
      </Box>
    </Inset>
    <Button name="btn_sure" label="确 定" self="center" />
  </Window>
);
