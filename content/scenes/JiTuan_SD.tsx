import { Body, Box, Label, List, Screen } from '../kit';
import { GuildMoney } from '../kit/guild';

/** The shop of the guild. */
export default (
  <Screen
    title="商会商店"
    background="ui/tongyong/bg_shop.jpg"
    money={<GuildMoney only={['gx']} at={[20, 12]} />}
  >
    <Body>
      <List
        name="list"
        cell="component.YinYueShangChengT_2UI"
        columns={1}
        gap={10}
        at={[18, 190, 684, 986]}
        top={190}
        bottom={104}
        sample={3}
      />
    </Body>
    <Box name="box_bottom" at={[0, 1186, 720, 94]}>
      <Label
        night={[110, 12, 500, 60]}
        name="label_time"
        align="center"
        at={[110, 12, 500, 58]}
        sample="下次刷新时间:05:30:12"
      />
    </Box>
  </Screen>
);
