/*
 * Stacks two full-size pages under one pair of tabs: the guild's details, leaders, notice and log,
 * and the list of its members with the actions on them. The details start visible and the members
 * hidden, and since both fill the same area, a change of tab has to switch the two together.
 */
import { Badge, Body, Box, Button, Image, Label, List, MoneyBar, Screen, Tabs, View } from '../kit';

/** One of the guild's leaders. */
const Leader = ({ i }: { i: number }) => (
  <View name={`view_leader${i}`} at={[[256, 30, 482][i], i ? 24 : 8, 180, 190]}>
    <Image skin="ui/tongyong/head.png" at={[24, 0, 132, 132]} />
    <Image name="img_head" skin={`ui/q_head/head_${i + 2}.jpg`} at={[36, 10, 108, 108]} />
    {i > 0 && (
      <Image name="image_mask" skin="ui/tongyong/tu_jia1.png" at={[62, 36, 56, 56]} visible={false} />
    )}
    <Image skin={`ui/jituan/jt_zw_${Math.min(i + 1, 2)}.png`} at={[112, 80, 60, 60]} />
    <Label
      name="label_name"
      align="center"
      at={[0, 138, 180, 40]}
      sample={['林星辰', '苏诗涵', '沈一鸣'][i]}
    />
  </View>
);

/**
 * Leader 0 stands in the middle, 16 higher than the other two, and Math.min gives the badges 1, 2,
 * 2. It has no image_mask, so code that walks over the leaders must not expect one at index 0. The
 * log panel ends at 814 + 446 = 1260 and its list at 876 + 366 = 1242, matching their bottom
 * values of 20 and 38 on a 1280 high page; change both forms together.
 */
const info = (
  <Box name="box_info" at={[0, 0, 720, 1280]} top={0} bottom={0} mouseThrough>
    <Box name="box_info0" at={[94, 196, 532, 212]}>
      <Image skin="ui/tongyong/window.png" at={[-74, -6, 680, 216]} />
      <Image name="image_logo" skin="ui/groupIcon/jt_logo1.png" at={[-50, 14, 170, 170]} />
      <Label name="label_name" look="heading" at={[136, 14]} sample="星河商会" />
      <Button name="btn_rename" skin="ui/icon/wp_pencil.png" at={[306, 2, 72, 72]} />
      <Label name="label_id" look="soft" align="right" at={[400, 16, 180, 40]} sample="ID:1009" />
      <Image skin="ui/icon/item_71.png" at={[134, 78, 48, 48]} />
      <Label name="label_fund" look="price" at={[190, 80, 200, 44]} sample="6万" />
      <Label name="label_member" at={[136, 136, 300, 44]} sample="成员：15/26" />
    </Box>
    <Box name="box_info1" at={[17, 420, 686, 220]}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 686, 220]} />
      {[0, 1, 2].map((i) => (
        <Leader i={i} />
      ))}
    </Box>
    <Box name="box_info2" at={[32, 652, 656, 150]}>
      <Image skin="ui/tongyong/window.png" at={[-14, 0, 684, 150]} />
      <Label look="heading" fontSize={28} text="公告" at={[14, 10, 80, 44]} />
      <Label
        name="label_notice"
        valign="top"
        wordWrap
        at={[14, 54, 540, 80]}
        sample="每天记得投资和签到哦，周末一起参加商会战！"
      />
      <Button name="btn_notice" skin="ui/icon/wp_pencil.png" at={[568, 40, 72, 72]} />
    </Box>
    <Image skin="ui/tongyong/window.png" at={[18, 814, 684, 446]} top={814} bottom={20} />
    <Label look="heading" fontSize={28} text="商会动态" at={[46, 826, 200, 44]} />
    <List
      name="list_log"
      cell="component.JiTuanT_JTDT2UI"
      columns={1}
      gap={6}
      at={[36, 876, 648, 366]}
      top={876}
      bottom={38}
      sample={4}
    />
  </Box>
);

/**
 * The order of the last two boxes matters. box_click reaches 200 beyond the page above and below
 * and takes the taps beside the menu, while box_menu comes after it and so stays on top; swapped,
 * box_click would cover the menu's buttons. Both start hidden and belong together when the menu
 * opens or closes. The menu's background is tied to the top and bottom of box_menu, so it follows
 * that box's height. image_red is a sibling of btn_apply and has to be shown or hidden on its own.
 */
const members = (
  <Box name="box_member" at={[0, 0, 720, 1280]} top={0} bottom={0} mouseThrough visible={false}>
    <Image skin="ui/tongyong/window.png" at={[14, 192, 692, 966]} top={192} bottom={122} />
    <Label name="label_post" look="heading" fontSize={28} at={[40, 208, 360, 52]} sample="我的职位：会长" />
    <Button name="btn_apply" label="申请列表" skin="small_blue" width={180} at={[500, 200]} />
    <Badge name="image_red" at={[656, 194]} visible={false} />
    <List
      name="list_member"
      cell="component.JiTuanT_JTDT1UI"
      columns={1}
      gap={8}
      at={[30, 284, 660, 852]}
      top={284}
      bottom={144}
      sample={6}
    />
    <Box at={[0, 1168, 720, 100]} bottom={12}>
      <Button name="btn_impeach" label="弹 劾" skin="secondary" at={[110, 4]} />
      <Button name="btn_quit" label="辞职" at={[390, 4]} />
    </Box>
    <Box name="box_click" at={[0, -200, 720, 1680]} mouseEnabled visible={false} />
    <Box name="box_menu" at={[470, 380, 210, 300]} visible={false}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 210, 300]} mouseEnabled top={0} bottom={0} />
      <Button name="btn_look" label="查 看" skin="small_blue" width={170} at={[20, 16]} />
      <Button name="btn_kick" label="移 除" skin="small" width={170} at={[20, 106]} />
      <Button name="btn_appoint" label="任 命" skin="small_green" width={170} at={[20, 196]} />
    </Box>
  </Box>
);

/** Who leads the guild, what has happened in it, and who is in it. */
export default (
  <Screen
    background="ui/jituan/bg_guild.jpg"
    money={[
      <MoneyBar at={[16, 12]} />,
      <Tabs name="btn_tab" labels={['商会信息', '商会成员']} at={[16, 82, 440, 74]} />,
    ]}
  >
    <Body>
      {info}
      {members}
    </Body>
  </Screen>
);
