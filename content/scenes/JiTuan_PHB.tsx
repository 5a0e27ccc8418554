/*
 * Lays out a ranking of guilds: three players on columns at the top, the leading guild in a window
 * below them, and a list whose samples start at rank 2. The window comes after the columns, so it
 * covers their lower ends from y 604 down. In the samples, ranks 2 and 3 show a picture, while 4
 * and 5 show a number and share background 4 through Math.min.
 */
import { Body, Box, Icon, Image, Label, List, Screen, View } from '../kit';

/**
 * In each entry y + 300 + high is 696 (206 + 300 + 190, or 256 + 300 + 140), so the columns end
 * level; change y and high together.
 */
const steps = [
  { x: 250, y: 206, high: 190, name: '星辰' },
  { x: 34, y: 256, high: 140, name: '诗涵' },
  { x: 466, y: 256, high: 140, name: '一鸣' },
] as const;

/** One of those who lead the best guild. */
const Leader = ({ i }: { i: number }) => {
  // Index 0 is the middle column. The page draws 1, 2, 0 so that its plate lies over the
  // neighbours' plates, which overlap it by 8.
  const { x, y, high, name } = steps[i];
  return (
    <View name={`view_player${i}`} at={[x, y, 220, 300 + high]}>
      <Image skin="ui/tongyong/night.png" at={[0, 300, 220, high]} />
      <Image skin={`ui/tongyong/di_6_${i + 1}.png`} at={[-4, 280, 228, 58]} />
      <Image name="image_ava" at={[110, 282, 1, 1]} />
      <Label name="label_name" align="center" at={[6, 286, 208, 44]} sample={name} />
    </View>
  );
};

/** All guilds by what they can do. */
export default (
  <Screen title="商会排行" background="ui/jituan/bg_guild.jpg">
    <Body>
      {[1, 2, 0].map((i) => (
        <Leader i={i} />
      ))}
      <Image skin="ui/tongyong/window.png" at={[14, 604, 692, 580]} top={604} bottom={96} />
      <Image name="image_logo" skin="ui/groupIcon/jt_logo1.png" at={[40, 614, 96, 96]} />
      <Image skin="ui/tongyong/tu_top1.png" at={[146, 630, 60, 60]} />
      <Label name="label_name" look="heading" at={[216, 634, 220, 52]} sample="金唱片" />
      <Icon picture="flexed-biceps" size={40} at={[450, 640]} />
      <Label name="label_force" look="price" at={[498, 634, 180, 52]} sample="268.4万" />
      <List
        name="list"
        cell="component.JiTuanT_PHB1UI"
        columns={1}
        gap={8}
        at={[30, 718, 660, 446]}
        top={718}
        bottom={116}
        sample={[2, 3, 4, 5].map((rank) => ({
          label_rank: rank > 3 ? `${rank}` : '',
          image_rank: rank > 3 ? { visible: false } : `ui/tongyong/tu_top${rank}.png`,
          image_bg: `ui/tongyong/di_6_${Math.min(rank, 4)}.png`,
          image_logo: `ui/groupIcon/jt_logo${rank}.png`,
        }))}
      />
    </Body>
    <Box name="box_bottom" at={[0, 1194, 720, 86]}>
      <Label
        night={[130, 8, 460, 60]}
        name="label_rank"
        align="center"
        at={[130, 8, 460, 58]}
        sample="您的商会排名：4"
      />
    </Box>
  </Screen>
);
