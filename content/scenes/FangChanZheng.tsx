/*
 * Stacks a cover and a paper on one page, with the cover visible and the paper and btn_close
 * hidden at first. The animation ani1 has no track for visibility, so box1 has to be made visible
 * separately for it to be seen.
 */
import { Box, Button, HeadAndName, Image, Label, Page } from '../kit';

/**
 * Keys are frames at 30 a second. The seal stays unseen at triple size until frame 12 (0.4 s),
 * lands at frame 20, swells to 1.08 and settles at frame 26. Tracks find nodes by name, so
 * renaming box1 or img_zhang breaks them.
 */
const stamp = {
  fps: 30,
  tracks: {
    'box1.scale': { 0: 0.7, 10: [1, 'backOut'] },
    'img_zhang.scale': { 0: 3, 12: 3, 20: [1, 'cubicIn'], 23: 1.08, 26: 1 },
    'img_zhang.alpha': { 0: 0, 12: 0, 16: 1 },
  },
} as const;

/**
 * Caption and value share y; the value starts at 170, where the caption ends (40 + 130).
 */
const field = (title: string, name: string, y: number, sample: string) => [
  <Label look="soft" text={title} at={[40, y, 130, 44]} />,
  <Label name={name} at={[170, y, 390, 44]} sample={sample} />,
];

/** The deed of new premises: first its cover, then the paper itself. */
export default (
  <Page animations={{ ani1: stamp }}>
    <Box name="box0" at={[110, 290, 500, 660]}>
      <Image skin="ui/tongyong/deed.png" at={[0, 0, 500, 660]} />
      <Label
        look="title"
        text={'房 产 证'}
        fontSize={64}
        color="#ffe08a"
        align="center"
        at={[0, 200, 500, 90]}
      />
      <Label
        name="txt_name1"
        look="white"
        fontSize={32}
        color="#ffe08a"
        align="center"
        at={[0, 310, 500, 50]}
        sample="小糖果"
      />
      <Button name="btn_open" label="打 开" at={[140, 500]} />
    </Box>
    <Box name="box1" at={[60, 230, 600, 800]} visible={false} middle>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 600, 800]} mouseEnabled />
      <Image name="image_back" skin="ui/fangchanzheng/tu_1.jpg" at={[30, 34, 540, 330]} />
      <HeadAndName name="view_head" at={[440, 310]} />
      {field('产权人', 'txt_name', 400, '小糖果')}
      {field('房屋', 'txt_house', 460, '星光大厦')}
      {field('企业规模', 'txt_gm', 520, '中型企业')}
      {field('新增部门', 'txt_desc', 580, '公关部、商务部、其他部门')}
      <Image name="img_zhang" skin="ui/fangchanzheng/zhang.png" at={[390, 610]} middle />
    </Box>
    <Button name="btn_close" label="收 下" at={[250, 1060]} visible={false} />
  </Page>
);
