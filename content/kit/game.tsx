import { Box, Image, Row, View } from './boxes';
import { Button } from './buttons';
import type { PropertiesOf } from './controls';
import { rewardSample } from './samples';
import { Label } from './texts';

type ViewProps = PropertiesOf<'View'>;

const piece =
  (view: string, side: number) =>
  ({ size, ...props }: ViewProps & { size?: number }) => (
    <View view={view} scale={size && size / side} {...props} />
  );

const Item = piece('component.T_wpk2UI', 80);

/** Icon, quality frame and count of an item; `size` is its side. */
export const ItemCell = (props: ViewProps & { size?: number }) => (
  <Item sample={rewardSample(props.name)} {...props} />
);
/** An artist in a frame, with stars, name and badges. */
export const ArtistSlot = piece('component.T_wpk1UI', 132);
/** The same with the name beside the head. */
export const ArtistLine = piece('kit.ArtistLineUI', 210);
/** The cover of a record in its quality frame. */
export const RecordIcon = piece('component.T_wpk_cpUI', 120);
/** A record with its sales. */
export const RecordCard = piece('kit.RecordCardUI', 160);
/** A round head over a name. */
export const HeadAndName = piece('kit.HeadAndNameUI', 110);
/** What an artist wears in one place. */
export const EquipSlot = piece('kit.EquipSlotUI', 110);
export const TutorSkill = piece('kit.TutorSkillUI', 90);
/** The cover of an album with its lead artist. */
export const Album = piece('kit.AlbumUI', 170);
/** A company policy that helps on this page. */
export const PolicyBadge = piece('kit.PolicyBadgeUI', 72);
/** A player's VIP level. */
export const VipBadge = piece('kit.VipBadgeUI', 96);
/** The badge of a company's scale. */
export const CompanyBadge = piece('kit.CompanyBadgeUI', 110);
/** Five stars of an artist or a piece of equipment. */
export const ArtistStars = piece('kit.ArtistStarsUI', 170);
/** Six stars of an item or a record. */
export const ItemStars = piece('kit.ItemStarsUI', 204);

interface CounterOptions extends PropertiesOf<'Box'> {
  icon: string;
  /** Names for the game, where it changes picture or number. */
  image?: string;
  label: string;
  /** Whether a tap brings more. */
  add?: boolean;
  /** Whether the game colours the number. */
  colored?: boolean;
}

/** A number with its picture on dark glass. */
export const Counter = ({
  icon,
  image,
  label,
  add,
  colored,
  sample = '12.8万',
  ...props
}: CounterOptions) => (
  <Box width={196} height={52} {...props}>
    <Image skin={`ui/tongyong/${colored ? 'night' : 'glass'}.png`} x={14} y={4} width={182} height={44} />
    <Image name={image} skin={icon} x={0} y={0} width={52} height={52} />
    <Label
      name={label}
      look="white"
      x={56}
      y={4}
      width={add ? 100 : 130}
      height={44}
      align="center"
      sample={sample}
    />
    {add && <Image skin="ui/tongyong/plus.png" x={160} y={10} width={32} height={32} />}
  </Box>
);

/** What a purchase costs, beside the button that pays it. */
export const Purchase = ({
  icon = 'ui/icon/item_1.png',
  children,
  ...props
}: Omit<CounterOptions, 'icon'> & { icon?: string }) => (
  <Row justify="center" gap={28}>
    <Counter icon={icon} colored {...props} />
    {children ?? <Button name="btn_buy" label="购 买" />}
  </Row>
);

/** Who somebody is and what he can do, at the foot of his card. */
export const NameAndAbility = ({
  at: [x, y, width],
  name = '洛依依',
}: {
  at: readonly [x: number, y: number, width: number];
  name?: string;
}) => (
  <>
    <Label
      name="txt_name"
      look="white"
      fontSize={24}
      align="center"
      overflow="shrink"
      at={[x, y, width, 36]}
      sample={name}
    />
    <Label
      name="txt_ability"
      look="white"
      color="#ffe27a"
      fontSize={24}
      align="center"
      overflow="shrink"
      at={[x, y + 34, width, 36]}
      sample="能力:12.8万"
    />
  </>
);

/** When a shop gets other goods, and the button that brings them now. */
export const ShopRefresh = (props: PropertiesOf<'Box'>) => (
  <Box width={684} height={120} {...props}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 684, 120]} />
    <Label name="txt_refresh_timer" look="soft" at={[24, 34, 330, 48]} sample="下次刷新时间：05:30:12" />
    <Box name="box_refresh_cost" at={[360, 34, 128, 48]}>
      <Image skin="ui/tongyong/night.png" at={[16, 2, 112, 44]} />
      <Image skin="ui/icon/item_1.png" at={[0, 0, 48, 48]} />
      <Label name="txt_num" look="white" align="center" at={[48, 2, 76, 44]} sample="30" />
    </Box>
    <Button name="btn_refresh" label="刷 新" skin="small" width={160} at={[502, 22]} />
  </Box>
);

/** The player's money; `only` names the kinds that the page shows. */
export const MoneyBar = ({
  only,
  ...props
}: PropertiesOf<'Box'> & { only?: ('dollar' | 'diamond' | 'yyb')[] }) => (
  <Row gap={14} {...props}>
    {(only ?? ['dollar', 'yyb', 'diamond']).map((kind) => (
      <Counter name={`box_${kind}`} label={`label_${kind}`} icon={moneyIcons[kind]} add />
    ))}
  </Row>
);

/** Banknotes, music coins, diamonds. */
const moneyIcons = {
  dollar: 'ui/icon/item_19.png',
  yyb: 'ui/icon/item_2.png',
  diamond: 'ui/icon/item_1.png',
};

/** Tells that something waits behind a button; the game shows and hides it. */
export const Badge = (props: PropertiesOf<'Image'>) => <Image skin="ui/tongyong/tishi_5.png" {...props} />;

/** Any thing by its name, as "trophy" or "musical-notes". */
export const Icon = ({
  picture,
  size = 64,
  ...props
}: PropertiesOf<'Image'> & { picture: string; size?: number }) => (
  <Image skin={`ui/icon/wp_${picture}.png`} width={size} height={size} {...props} />
);
