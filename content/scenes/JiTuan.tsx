/*
 * Draws a village from two tables: one gives the houses with their places, the other the row of
 * tools at the bottom. House turns a table index into a named view, and two of the indexes get an
 * extra strip below the picture. The red packet starts hidden; its animation swings it up to frame
 * 15, then holds it still until frame 36.
 */
import { Badge, Box, Button, CloseButton, Icon, Image, Label, Page, View } from '../kit';
import { GuildMoney } from '../kit/guild';

/**
 * The position in this table is the identity of a house: it makes the name box_build0 to
 * box_build6, picks house_0.png to house_6.png and decides who gets the strips for 1 and 6.
 * Reordering rows would therefore mix up names and pictures. The numbers are the top left corner
 * of the whole picture.
 */
const houses = [
  ['商会建设', 0, 556],
  ['销售战', 0, 300],
  ['商会投资', 480, 300],
  ['商会大厅', 240, 530],
  ['商会商店', 240, 800],
  ['商会技能', 480, 556],
  ['商会战', 240, 262],
] as const;

/** A house of the village, with its name below. */
const House = ({ i }: { i: number }) => {
  // The index must be 0 to 6, as there is no fallback for a missing row.
  const [name, x, y] = houses[i];
  // The box is as large as what is seen of the house: its red dot stands in the corner.
  const [left, top] = [26, 34];
  // The inner box moves back by what the view was moved in, so the picture stays where the table
  // puts it. House 0 has its view at 26, 590 with 188 by 202, and its picture still starts at 0,
  // 556.
  return (
    <View name={`box_build${i}`} at={[x + left, y + top, 240 - 2 * left, 236 - top]}>
      <Box at={[-left, -top, 240, 236]}>
        <Button name="btn_go" skin={`ui/jituan/house_${i}.png`} at={[2, 0, 236, 226]} />
        <Label night={[42, 190, 156, 44]} fontSize={26} align="center" text={name} at={[42, 190, 156, 42]} />
        {i === 6 && (
          <Box at={[0, 236, 240, 40]}>
            <Label
              glass={[0, 2, 240, 36]}
              name="label_fight_title"
              fontSize={24}
              align="right"
              at={[2, 0, 168, 38]}
              sample="距下期开启还有"
            />
            <Label
              name="label_fight_time"
              look="white"
              color="#ffe27a"
              fontSize={24}
              align="center"
              at={[170, 0, 70, 38]}
              sample="2小时"
            />
            <Label
              name="image_fighting"
              look="white"
              color="#ffe27a"
              fontSize={24}
              align="center"
              text="火热进行中"
              at={[0, 0, 240, 38]}
              visible={false}
            />
          </Box>
        )}
        {i === 1 && <Box name="box_pve" at={[0, 236, 240, 40]} visible={false} />}
      </Box>
    </View>
  );
};

/**
 * The first entry becomes the name of the node, the second its icon, the third the text below.
 */
const tools = [
  ['btn_activity', 'party-popper', '活动'],
  ['btn_policy', 'scroll', '政策'],
  ['btn_rent', 'microphone', '租借'],
  ['btn_chest', 'wrapped-gift', '宝箱'],
  ['btn_tree', 'deciduous-tree', '果树'],
  ['btn_send', 'red-envelope', '发红包'],
  ['image_chat', 'speech-balloon', '聊天'],
] as const;

/**
 * Seven tools take 686 of the 720, which leaves 17 on both sides; an eighth would run off the
 * right edge.
 */
const WIDTH = 98;

/** The village of the guild. */
export default (
  <Page
    background="ui/jituan/town.jpg"
    animations={{
      ani_packet: {
        fps: 24,
        tracks: { 'btn_packet.angle': { 0: 0, 3: -8, 6: 8, 9: -6, 12: 6, 15: 0, 36: 0 } },
      },
    }}
  >
    {houses.map((_, i) => (
      <House i={i} />
    ))}
    <Box name="btn_packet" at={[556, 880, 110, 130]} middle visible={false}>
      <Image skin="ui/tongyong/glow.png" at={[-14, -10, 138, 138]} />
      <Icon picture="red-envelope" size={104} at={[3, 4]} />
      <Badge at={[66, -4, 46, 46]} />
      <Label name="label_packet" look="white" fontSize={26} align="center" at={[66, -4, 46, 44]} sample="3" />
      <Label look="white" fontSize={24} align="center" text="抢红包" at={[0, 100, 110, 34]} />
    </Box>
    <Box name="box_top" at={[0, 0, 720, 236]}>
      <GuildMoney at={[20, 14]} />
      <CloseButton x={632} y={12} />
      <Image skin="ui/tongyong/window.png" at={[14, 84, 692, 150]} />
      <Image name="image_logo" skin="ui/groupIcon/jt_logo1.png" at={[30, 92, 130, 130]} />
      <Label name="label_name" look="heading" at={[176, 100, 250, 50]} sample="星河商会" />
      <Label name="label_lv" look="price" fontSize={26} at={[432, 102, 130, 46]} sample="等级：4" />
      <Label name="label_member" at={[176, 160, 210, 44]} sample="成员：15/26" />
      <Icon picture="flexed-biceps" size={38} at={[392, 162]} />
      <Label name="label_force" look="price" at={[436, 160, 130, 44]} sample="128.6万" />
      <Button name="btn_rank" skin="ui/icon/wp_trophy.png" at={[590, 96, 84, 84]} />
      <Label look="soft" align="center" text="排行榜" at={[576, 180, 112, 36]} />
    </Box>
    <Box name="box_bottom" at={[0, 1130, 720, 150]}>
      <Image skin="ui/tongyong/night.png" at={[8, 0, 704, 138]} />
      {tools.map(([name, picture, text], i) => (
        <Box name={name} at={[17 + WIDTH * i, 8, WIDTH, 122]}>
          <Icon picture={picture} size={76} at={[11, 4]} />
          <Label look="white" fontSize={24} align="center" text={text} at={[0, 82, WIDTH, 36]} />
        </Box>
      ))}
    </Box>
  </Page>
);
