import { Box, Icon, Image, Inset, Label, List, ProgressBar, Window } from '../kit';

/** What brings points for the company level. */
export default (
  <Window title="企业等级" height={1040}>
    <Box height={130}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 130]} />
      <Icon picture="office-building" size={90} at={[18, 18]} />
      <Label name="lab_lv" look="heading" at={[124, 12, 260, 48]} sample="Lv.12/15" />
      <ProgressBar name="pro" sample={0.5} at={[124, 68, 360, 38]} />
      <Label
        name="label_jd"
        look="white"
        fontSize={24}
        align="center"
        at={[124, 68, 360, 38]}
        sample="260/520"
      />
      <Image name="img_jf" skin="ui/renwu/btn_shouyi.png" at={[502, 18, 100, 96]} mouseEnabled />
    </Box>
    <Inset grow padding={10}>
      <List name="list_task" cell="component.RenWuT_JQUI" columns={1} gap={10} sample={5} />
    </Inset>
  </Window>
);
