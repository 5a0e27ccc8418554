/*
 * Shows five attribute values in a band above the list of guild skills. Each icon and label pair
 * moves 132 to the right, so the fifth label ends at 84 + 528 + 82 = 694, just inside the panel's
 * edge at 706.
 */
import { Body, Button, Image, Label, List, Screen } from '../kit';
import { GuildMoney } from '../kit/guild';

/**
 * The position picks the icon: the first name gets tu_jn1, the seventh tu_jn7. Reordering the
 * names therefore changes their pictures too.
 */
const skills = ['发声训练', '舞步编排', '词曲沙龙', '听音特训', '形象管理', '团队默契', '明星光环'];

/** What the members of the guild learn. */
export default (
  <Screen
    title="商会技能"
    background="ui/tongyong/bg_library.jpg"
    money={[<GuildMoney only={['gx']} at={[20, 12]} />, <Button name="btn_tip" skin="help" at={[20, 78]} />]}
  >
    <Body>
      <Image skin="ui/tongyong/window.png" at={[14, 184, 692, 106]} />
      {[0, 1, 2, 3, 4].map((i) => [
        <Image
          name={`image_attr${i}`}
          skin={`ui/tongyong/item_${i + 1}.png`}
          at={[36 + 132 * i, 214, 44, 44]}
        />,
        <Label
          name={`label_attr${i}`}
          look="price"
          fontSize={26}
          at={[84 + 132 * i, 214, 82, 44]}
          sample={`${60 + 30 * i}`}
        />,
      ])}
      <Image skin="ui/tongyong/window.png" at={[14, 300, 692, 960]} top={300} bottom={20} />
      <List
        name="list"
        cell="component.JiTuanT_JTKJUI"
        columns={1}
        gap={8}
        at={[30, 320, 660, 922]}
        top={320}
        bottom={38}
        sample={skills.map((label_name, i) => ({ label_name, image_icon: `ui/jituan/tu_jn${i + 1}.png` }))}
      />
    </Body>
  </Screen>
);
