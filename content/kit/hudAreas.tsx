import { Box, Image } from './boxes';
import { Button } from './buttons';
import { Ribbon } from './windows';

interface Place {
  control: string;
  /** The end of the names that belong to it. */
  end: string;
  /** The middle of the ground that it stands on. */
  x: number;
  y: number;
  /** The upper right corner of the building within its picture: a dot lies there. */
  corner: readonly [x: number, y: number];
  scale?: number;
  visible?: boolean;
}

const park: readonly Place[] = [
  { control: 'btn_sd', end: 'yyj', x: 360, y: 322, corner: [222, 85] },
  { control: 'btn_gwzb', end: 'xgdd', x: 125, y: 392, corner: [225, 82] },
  { control: 'btn_pvp', end: 'gwzb', x: 595, y: 402, corner: [200, 100] },
  { control: 'btn_xcb', end: 'xhyc', x: 360, y: 520, corner: [217, 84] },
  { control: 'btn_ck', end: 'cjxt', x: 125, y: 632, corner: [188, 100] },
  { control: 'box_mxzl', end: 'yrtg', x: 595, y: 640, corner: [210, 90] },
  { control: 'btn_scb', end: 'sczl', x: 470, y: 812, corner: [216, 85] },
];

const world: readonly Place[] = [
  { control: 'btn_dlzz', end: 'dl', x: 250, y: 452, corner: [195, 40], scale: 1.5 },
  { control: 'btn_zq', end: 'zq', x: 490, y: 774, corner: [222, 26], scale: 1.4 },
];

const WIDTH = 260;
const HEIGHT = 240;
const FOOT = 74;
/** Beside the ground there is nothing to tap. */
const EDGE = 8;

/** A building that leads somewhere, with its name below it. */
const Building = ({ control, end, x, y, corner: [right, top], scale = 1 }: Place) => (
  <Box
    at={[x - (WIDTH * scale) / 2, y - (HEIGHT - FOOT) * scale, WIDTH * scale, HEIGHT * scale]}
    mouseThrough
  >
    <Box
      name={control}
      at={[EDGE * scale, top * scale, (right - EDGE) * scale, (HEIGHT - top) * scale]}
      mouseEnabled
    >
      <Image
        skin={`ui/hud/yq_${end}.png`}
        at={[-EDGE * scale, -top * scale, WIDTH * scale, HEIGHT * scale]}
      />
    </Box>
    <Image name={`image_name_${end}`} skin={`ui/hud/mc_${end}.png`} centerX={0} bottom={4 * scale} />
    <Image
      name={`box_lock_${end}`}
      skin={`ui/hud/suo_${end}.png`}
      centerX={0}
      bottom={4 * scale}
      visible={false}
    />
  </Box>
);

/** Behind a whole area, as tall as the longest phone. It takes the taps that would reach the city. */
const Ground = ({ name, picture }: { name: string; picture: string }) => (
  <Image name={name} skin={`ui/hud/${picture}.jpg`} at={[0, -160, 720, 1600]} mouseEnabled />
);

/** The park and the international area. One of them covers the city while the player is there. */
export const Areas = () => (
  <>
    <Box name="box_yq" at={[0, 0, 720, 1280]} mouseThrough visible={false}>
      <Ground name="image_back" picture="yuanqu" />
      <Ground name="image_back1" picture="guoji" />
      <Box name="box_name" at={[0, 0, 720, 1280]} mouseThrough>
        {park.map((place) => (
          <Building {...place} />
        ))}
        <Button name="btn_yxzx" skin="ui/hud/btn_yuanqu.png" at={[20, 800]} visible={false} />
        <Ribbon title="音乐园区" width={286} at={[224, 106]} />
      </Box>
      <Box name="box_name1" at={[0, 0, 720, 1280]} mouseThrough>
        {world.map((place) => (
          <Building {...place} />
        ))}
        <Ribbon title="国际舞台" width={286} at={[224, 106]} />
      </Box>
    </Box>
    <Box name="box_effect" at={[0, -444, 720, 1280]} mouseThrough visible={false} />
  </>
);

/** The ways between the two areas. */
export const AreaTabs = () => (
  <Box at={[-40, 30, 760, 200]} mouseThrough>
    <Button name="btn_yq" skin="ui/hud/btn_qy_yq.png" at={[544, 82]} visible={false} />
    <Button name="btn_gj" skin="ui/hud/btn_qy_gj.png" at={[654, 82]} visible={false} />
    <Image name="image_select" skin="ui/hud/tu_xuanzhong.png" at={[538, 80]} visible={false} />
  </Box>
);
