import { Box, View } from './boxes';
import { Label } from './texts';

/** What a plane can do besides flying; the game fills and hides it. */
export const Privilege = (props: { name: string; at: readonly [number, number]; visible?: boolean }) => (
  <View view="kit.PlanePrivilegeUI" {...props} />
);

interface PrivilegesOptions {
  at: readonly [x: number, y: number];
  /** How the labels are called: each page has names of its own. */
  names: string;
  describes?: string;
}

const samples = [
  ['顺风飞行', '飞行时间缩短8%'],
  ['贵宾服务', '额外奖励增加40%'],
];

/** Up to two privileges with their texts, in a panel of 600; the game moves a single one to the middle. */
export const Privileges = ({ at: [x, y], names, describes = 'txt_pri_desc_' }: PrivilegesOptions) => (
  <Box name="box_pri_pos" at={[x, y, 558, 100]} mouseThrough>
    {samples.map(([name, describe], i) => (
      <Box name={`box_pri_${i}`} at={[274 * i, 0, 266, 100]}>
        <Privilege name={`view_pri_${i}`} at={[0, 6]} />
        <Label name={`${names}${i}`} look="price" fontSize={24} at={[94, 0, 172, 32]} sample={name} />
        <Label
          name={`${describes}${i}`}
          look="soft"
          wordWrap
          valign="top"
          leading={2}
          at={[94, 34, 172, 62]}
          sample={describe}
        />
      </Box>
    ))}
  </Box>
);
