/*
 * Shows two company cards trading places on the sales chart, built from one shared card component
 * and moved by a single animation. The cards rest 380 apart, at y 300 and y 680, and the dy tracks
 * start each one 380 away, so at first each stands in the other's place. They hold until frame 10
 * and arrive at frame 24; the arrow starts growing at frame 22. Changing either y means changing
 * the 380 too.
 */
import { type Animation, Box, CloseArea, CloseHint, HeadAndName, Image, Label, Page, VipBadge } from '../kit';

/** The player's card rises past the other one. */
const overtake: Animation = {
  fps: 24,
  tracks: {
    'box_own.dy': { 0: 380, 10: 380, 24: [0, 'backOut'] },
    'box_other.dy': { 0: -380, 10: -380, 24: [0, 'sineInOut'] },
    'box_own.scale': { 0: 1, 10: 1, 17: [1.1, 'sineOut'], 26: [1, 'sineIn'] },
    'image_up.scale': { 0: 0, 22: 0, 30: [1, 'backOut'] },
    'image_rays.alpha': { 0: 0, 20: 0, 30: 1 },
  },
};

/**
 * The number i picks the panel, gold for 1 and blue for 2, and ends the name of each inner
 * element, while name is what the animation tracks address.
 */
const Boss = ({ i, name, y }: { i: 1 | 2; name: string; y: number }) => (
  <Box name={name} at={[30, y, 660, 300]} middle>
    <Image skin={`ui/luzhi/panel${i === 1 ? '_gold' : '_blue'}.png`} at={[0, 0, 660, 300]} />
    <HeadAndName name={`view_head${i}`} size={170} at={[36, 52]} />
    <Label
      name={`label_name${i}`}
      look="white"
      fontSize={34}
      at={[240, 36, 260, 56]}
      sample={i === 1 ? '星光音乐' : '远方娱乐'}
    />
    <VipBadge name={`view_vip${i}`} at={[520, 44]} />
    <Label look="white" color="#e4d4ff" fontSize={24} text="唱片总销量" at={[240, 100, 200, 40]} />
    <Label
      name={`label_sale${i}`}
      look="white"
      color="#ffe27a"
      fontSize={44}
      at={[240, 138, 240, 64]}
      sample="1284万"
    />
    <Label name={`label_jq${i}`} look="white" fontSize={24} at={[240, 212, 260, 40]} sample="销量评级：3" />
    <Label
      name={`label_rank${i}`}
      look="white"
      color="#ffe27a"
      fontSize={56}
      align="center"
      overflow="shrink"
      at={[470, 140, 180, 90]}
      sample={`NO.${11 + i}`}
    />
  </Box>
);

/** The record lifts the company past another one. */
export default (
  <Page background="ui/luzhi/bg_gold.jpg" animations={{ ss: overtake }}>
    <Image skin="ui/luzhi/crowd.png" at={[0, 920, 720, 560]} />
    <Image name="image_rays" skin="ui/luzhi_xzcd/tu_jq4_3.png" at={[-100, 100, 920, 700]} />
    <Label look="title" fontSize={60} text="销 量 榜 上 升" align="center" at={[0, 140, 720, 100]} />
    <Boss i={2} name="box_other" y={680} />
    <Boss i={1} name="box_own" y={300} />
    <Image name="image_up" skin="ui/paiming/tu_sheng.png" at={[300, 580, 120, 120]} middle />
    <CloseArea />
    <CloseHint />
  </Page>
);
