/*
 * Builds the screen of one department: a summary card on top, a row of four staff places, one
 * panel of activities and a bar with the costs and buttons for growth. The four activity panels
 * lie on the same spot and only view_luzhi starts visible, so showing another one means hiding it
 * first. Staff places come from job and activity cards from entry, both called through map with
 * the index that sets their position. Names such as btn_faxing and img_red occur in several views,
 * so a lookup has to start from the right view.
 */
import {
  ArtistStars,
  Background,
  Badge,
  Body,
  Box,
  Button,
  Counter,
  Icon,
  Image,
  Label,
  MoneyBar,
  Screen,
  View,
} from '../kit';

/**
 * Shared background of the summary, the staff row, the activity cards and the bottom bar, so
 * changing it restyles all of them.
 */
const card = 'ui/tongyong/card.png';
/**
 * Each row holds the number in the head picture, the number in the quality picture and the benefit
 * text, in the order that job unpacks them. The length of this list also decides how many places
 * count as taken.
 */
const people = [
  [1, 2, '1.2万/时'],
  [4, 4, '2.4万/时'],
] as const;

/** Somebody who works here, or the place for him. */
const job = (i: number) => {
  // Places beyond the list borrow the first row, because unpacking undefined would throw. Place 3
  // thus gets the skins yg_1 and tu_yg2, but they stay hidden, as it is not taken.
  const [who, quality, txt_benefit] = people[i] ?? people[0];
  // With two people, places 0 and 1 show a head, a quality and a benefit. Place 2 shows the plus
  // and a badge instead, and place 3 the lock; those two are fixed by index, so a longer list
  // would draw heads beneath them.
  const isTaken = i < people.length;
  // Places are 146 wide at steps of 166, which leaves gaps of 20. The last one runs from 522 to
  // 668 and keeps the same margin of 24 to the right edge of the 692 wide card as the first has on
  // the left.
  return (
    <View name={`view_yg_${i}`} at={[24 + 166 * i, 58, 146, 182]}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 146, 182]} />
      <Image
        name="img_quality"
        skin={`ui/bumen/tu_yg${quality}.png`}
        at={[13, 12, 120, 120]}
        visible={isTaken}
      />
      <Image name="img_head" skin={`ui/icon/yg_${who}.png`} at={[21, 20, 104, 104]} visible={isTaken} />
      <Image name="img_lock" skin="ui/tongyong/tu_suo.png" at={[43, 50, 60, 60]} visible={i === 3} />
      <Image name="img_add" skin="ui/tongyong/tu_jia1.png" at={[33, 44, 80, 80]} visible={i === 2} />
      <Label
        name="txt_benefit"
        look="good"
        fontSize={24}
        align="center"
        overflow="shrink"
        at={[4, 136, 138, 40]}
        visible={isTaken}
        sample={txt_benefit}
      />
      <Badge name="img_red" at={[112, -8]} visible={i === 2} />
    </View>
  );
};

/**
 * Input for one activity card; apart from the picture and the label, its fields are names given to
 * nodes.
 */
interface EntryOptions {
  name: string;
  picture: string;
  label: string;
  /**
   * Name of the badge in the upper right corner, which starts hidden. Cards of the same panel need
   * different ones to be told apart.
   */
  red: string;
  /**
   * Name of the lock image, which also starts hidden. Without it no lock node exists at all, so
   * there is nothing to show later.
   */
  lock?: string;
  /** A part of the card that guides point at. */
  inner?: string;
}

/** Something that the department does; the cards of a panel share its width. */
const entry =
  (count: number) =>
  ({ name, picture, label, red, lock, inner }: EntryOptions, i: number) => {
    // The gaps of 12 are taken off before the rest is divided. Four cards get (692 - 36) / 4 = 164
    // each and the last spans 528 to 692; two cards get 340 each, at 0 and 352.
    const width = (692 - 12 * (count - 1)) / count;
    // Few cards are large ones.
    const [height, size] = count > 2 ? [220, 112] : [330, 180];
    // Order is depth here: the inner box lies under the icon and label, while the lock and the
    // badge come later and cover them. In a row of four the icon starts at (164 - 112) / 2 = 26
    // and the lock at 98, over the icon's lower right corner.
    return (
      <Box name={name} at={[(width + 12) * i, 0, width, height]}>
        <Image skin={card} at={[0, 0, width, height]} />
        {inner && <Box name={inner} at={[0, 0, width, height]} />}
        <Icon picture={picture} at={[(width - size) / 2, 28]} size={size} />
        <Label text={label} fontSize={28} align="center" at={[0, height - 70, width, 50]} />
        {lock && (
          <Image
            name={lock}
            skin="ui/tongyong/tu_suo.png"
            at={[(width + size) / 2 - 40, size - 18, 52, 52]}
            visible={false}
          />
        )}
        <Badge name={red} at={[width - 36, -6]} visible={false} />
      </Box>
    );
  };

/**
 * Spread into all four activity views so that they swap in place. Its width of 692 is the one that
 * entry divides, so the two have to change together. The const assertion keeps the position a
 * tuple of four numbers instead of a plain number array.
 */
const panel = { at: [14, 726, 692, 320] } as const;

/** A department: how far it has come, who works there, and what it does. */
export default (
  <Screen
    money={<MoneyBar at={[16, 12]} />}
    title={<Image name="image_title" skin="ui/bumen/bt_lys.png" width={320} height={70} />}
    background=""
  >
    <Background name="image_place" sample={{ skin: 'ui/tongyong/bg_warm.jpg' }} />
    <Body>
      <Box at={[14, 186, 692, 256]}>
        <Image skin={card} at={[0, 0, 692, 256]} />
        <Image skin="ui/tongyong/glow.png" at={[8, 24, 200, 200]} />
        <Image name="image_icon" skin="ui/bumen/tu_lyp.png" at={[33, 49, 150, 150]} />
        <Label name="txt_name" look="heading" fontSize={36} at={[212, 20, 130, 54]} sample="录音室" />
        <Label look="price" text="LV" at={[352, 22, 40, 50]} />
        <Label name="txt_lv" look="price" fontSize={36} at={[394, 20, 80, 54]} sample="10" />
        <ArtistStars name="view_stars" scale={1.2} at={[210, 84]} />
        <Label name="txt_ability" at={[212, 138, 320, 46]} sample="部门能力：1400" />
        <Label text="部门收益:" at={[212, 188, 120, 46]} />
        <Label name="txt_benefit" look="good" at={[336, 188, 200, 46]} sample="8400/时" />
        <Button name="btn_tip" skin="help" at={[596, 22]} />
        <Button name="btn_info" label="详 情" skin="small_blue" at={[536, 166]} />
        <Badge name="image_red_info" at={[646, 158]} visible={false} />
      </Box>
      <Box at={[14, 456, 692, 256]}>
        <Image skin={card} at={[0, 0, 692, 256]} />
        <Label look="soft" text="部门员工" at={[28, 10, 200, 44]} />
        {[0, 1, 2, 3].map(job)}
      </Box>
      <View name="view_luzhi" {...panel}>
        {[
          {
            name: 'box_luzhi',
            picture: 'studio-microphone',
            label: '录制',
            red: 'img_red',
            inner: 'btn_faxing',
          },
          { name: 'box_gq', picture: 'musical-score', label: '创作', red: 'img_red1', lock: 'img_lock_gq' },
          { name: 'box_hc', picture: 'control-knobs', label: '合成', red: 'img_red2', lock: 'img_lock_hc' },
          { name: 'box_gb', picture: 'headphone', label: '改编', red: 'img_red3', lock: 'img_lock_gb' },
        ].map(entry(4))}
        <Box name="box_disk" at={[0, 236, 692, 60]}>
          <Counter icon="ui/icon/item_4.png" label="txt_disk" colored at={[0, 4]} sample="2/3" />
          <Box name="box_disk_time" at={[214, 4, 300, 52]}>
            <Label name="txt_disk_time" look="white" at={[0, 4, 300, 44]} sample="00:08:32" />
          </Box>
        </Box>
      </View>
      <View name="view_gongguan" {...panel} visible={false}>
        {[
          { name: 'btn_faxing', picture: 'luggage', label: '艺人动态', red: 'img_red1' },
          { name: 'btn_group', picture: 'busts-in-silhouette', label: '后援会', red: 'img_red0' },
        ].map(entry(2))}
      </View>
      <View name="view_faxing" {...panel} visible={false}>
        {[
          { name: 'btn_faxing', picture: 'optical-disk', label: '发行', red: 'img_red' },
          {
            name: 'box_hwfx',
            picture: 'globe-showing-asia-australia',
            label: '海外发行',
            red: 'img_red1',
            lock: 'img_lock',
          },
        ].map(entry(2))}
      </View>
      <View name="view_sw" {...panel} visible={false}>
        {[
          { name: 'btn_faxing', picture: 'handshake', label: '代言', red: 'img_red0' },
          {
            name: 'btn_auction',
            picture: 'classical-building',
            label: '竞拍',
            red: 'image_red1',
            lock: 'img_lock',
          },
        ].map(entry(2))}
      </View>
    </Body>
    <Box name="box_bottom" at={[0, 1080, 720, 170]}>
      <Image skin={card} at={[14, 0, 692, 150]} />
      <Button name="btn_build" label="扩 建" skin="secondary" at={[38, 36]} />
      <Badge name="image_red_build" at={[234, 26]} visible={false} />
      <Box name="box_cost" at={[268, 46, 196, 52]}>
        <Counter icon="ui/icon/item_19.png" label="txt_cost" colored at={[0, 0]} sample="8.6万" />
      </Box>
      <Button name="btn_lvup" label="升 级" at={[466, 36]} />
      <Badge name="image_red_lv" at={[662, 26]} />
    </Box>
    <Box name="box_tip" at={[104, 204, 496, 84]} visible={false}>
      <Label
        night={[0, 0, 496, 84]}
        name="txt_tip"
        fontSize={24}
        align="center"
        wordWrap
        at={[16, 0, 464, 84]}
        sample="部门能力越高，发行唱片获得的钞票越多"
      />
    </Box>
  </Screen>
);
