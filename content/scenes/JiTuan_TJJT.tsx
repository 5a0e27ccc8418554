/*
 * Lets a player search for a guild, page through suggestions or found a new one. The window and
 * the list give top and bottom next to their sizes, and the two agree at a height of 1280: for the
 * list, 296 + 790 + 194.
 */
import { Body, Box, Button, Image, Input, List, Screen } from '../kit';
import { Empty } from '../kit/empty';

/**
 * The remainder of i by 3 shows exactly one of three controls per row: 0 gives btn_apply, 1
 * label_time, 2 btn_join. The seven names therefore cover every state at least twice.
 */
const guilds = ['金唱片', '蓝调俱乐部', '晨曦之声', '环球音乐会', '小小合唱团', '夜莺', '银河电台'].map(
  (label_name, i) => ({
    label_name,
    image_logo: `ui/groupIcon/jt_logo${i + 1}.png`,
    btn_join: { visible: i % 3 === 2 },
    btn_apply: { visible: i % 3 === 0 },
    label_time: { visible: i % 3 === 1 },
  }),
);

/** Guilds that the player can join. */
export default (
  <Screen title="加入商会" background="ui/jituan/bg_guild.jpg">
    <Body>
      <Image skin="ui/tongyong/window.png" at={[14, 184, 692, 924]} top={184} bottom={172} />
      <Input name="input_name" maxChars={8} at={[36, 208, 470, 72]} sample="输入商会名称进行搜索" />
      <Button name="btn_search" label="搜 索" skin="small_blue" width={160} at={[520, 206]} />
      <Empty title="没有相关的商会哦" at={[36, 500, 648, 280]} />
      <List
        name="list"
        cell="component.JiTuanT_TJJTUI"
        columns={1}
        gap={10}
        at={[30, 296, 660, 790]}
        top={296}
        bottom={194}
        sample={guilds}
      />
    </Body>
    <Box name="box_bottom" at={[0, 1118, 720, 162]}>
      <Button name="btn_change" label="换一批" skin="secondary" width={210} at={[24, 26]} />
      <Button name="btn_all" label="一键申请" skin="green" width={220} at={[250, 26]} />
      <Button name="btn_create" label="创建商会" width={210} at={[486, 26]} />
    </Box>
  </Screen>
);
