import { Box, Image, View } from './boxes';
import type { PropertiesOf } from './controls';
import { Counter } from './game';
import { Label } from './texts';

/** What the guild owns, and what the player has done for it. A tap tells how to get more. */
export const GuildMoney = ({
  only = ['fund', 'gx'],
  ...props
}: PropertiesOf<'Box'> & { only?: ('fund' | 'gx')[] }) => (
  <Box width={only.length * 210} height={52} {...props}>
    {only.map((kind, i) => (
      <Counter
        name={`box_${kind}`}
        image={`image_${kind}`}
        label={`label_${kind}`}
        icon={`ui/icon/item_${kind === 'fund' ? 71 : 10}.png`}
        add
        at={[210 * i, 0]}
        sample={kind === 'fund' ? '12.8万' : '8000'}
      />
    ))}
  </Box>
);

/** The head of a member, with a ring around it. */
export const MemberHead = ({
  name = 'view_head',
  size = 100,
  ...props
}: PropertiesOf<'View'> & { size?: number }) => (
  <View name={name} width={size} height={size} {...props}>
    <Image skin="ui/tongyong/head.png" at={[0, 0, size, size]} />
    <Image
      name="img_head"
      skin="ui/q_head/head_3.jpg"
      at={[size * 0.09, size * 0.08, size * 0.82, size * 0.82]}
    />
  </View>
);

/** A fact about a guild: its name in soft letters, then the value. */
export const Fact = ({
  title,
  name,
  sample,
  at: [x, y, width],
}: {
  title: string;
  name: string;
  sample: string;
  at: readonly [x: number, y: number, width: number];
}) => (
  <>
    <Label look="soft" text={title} at={[x, y, 90, 40]} />
    <Label name={name} look="price" fontSize={26} at={[x + 84, y, width - 84, 40]} sample={sample} />
  </>
);

/** What the next step of something takes, on dark glass. */
export const StepPrice = ({
  sample,
  icon = 'ui/icon/item_71.png',
  ...props
}: PropertiesOf<'Box'> & { icon?: string }) => (
  <Box name="box_cost" width={172} height={52} {...props}>
    <Image skin="ui/tongyong/night.png" at={[10, 4, 160, 44]} />
    <Image name="image_cost" skin={icon} at={[0, 1, 50, 50]} />
    <Label
      name="label_cost"
      look="white"
      fontSize={24}
      align="center"
      at={[50, 4, 114, 44]}
      sample={sample}
    />
  </Box>
);
