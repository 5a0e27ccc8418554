import { Box, Button, HeadAndName, Image, Label, Page } from '../kit';

const middle = { anchorX: 0.5, anchorY: 0.5 } as const;
const stamp = {
  fps: 30,
  tracks: {
    'box1.scale': [[0, 0.7], [10, 1, 'backOut']],
    'img_zhang.scale': [[0, 3], [12, 3], [20, 1, 'cubicIn'], [23, 1.08], [26, 1]],
    'img_zhang.alpha': [[0, 0], [12, 0], [16, 1]],
  },
} as const;

const field = (title: string, name: string, y: number, sample: string) => [
  <Label look="soft" text={title} x={40} y={y} width={130} height={44} />,
  <Label name={name} x={170} y={y} width={390} height={44} sample={sample} />,
];

/** The deed of new premises: first its cover, then the paper itself. */
export default (
  <Page animations={{ ani1: stamp }}>
    <Box name="box0" x={110} y={290} width={500} height={660}>
      <Image skin="ui/tongyong/deed.png" x={0} y={0} width={500} height={660} />
      <Label look="title" text={'房 产 证'} fontSize={64} color="#ffe08a" align="center" x={0} y={200} width={500} height={90} />
      <Label name="txt_name1" look="white" fontSize={32} color="#ffe08a" align="center" x={0} y={310} width={500} height={50} sample="小糖果" />
      <Button name="btn_open" label="打 开" x={140} y={500} />
    </Box>
    <Box name="box1" x={60} y={230} width={600} height={800} visible={false} {...middle}>
      <Image skin="ui/tongyong/window.png" x={0} y={0} width={600} height={800} mouseEnabled />
      <Image name="image_back" skin="ui/fangchanzheng/tu_1.jpg" x={30} y={34} width={540} height={330} />
      <HeadAndName name="view_head" x={440} y={310} />
      {field('产权人', 'txt_name', 400, '小糖果')}
      {field('房屋', 'txt_house', 460, '星光大厦')}
      {field('企业规模', 'txt_gm', 520, '中型企业')}
      {field('新增部门', 'txt_desc', 580, '公关部、商务部、其他部门')}
      <Image name="img_zhang" skin="ui/tongyong/zhang.png" x={390} y={610} {...middle} />
    </Box>
    <Button name="btn_close" label="收 下" x={250} y={1060} visible={false} />
  </Page>
);
