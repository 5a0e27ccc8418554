/*
 * Lays out an auction in two parts: box_show, hidden at first, presents a lot at full size, and
 * box_pm holds the sale with its stage and bidders. The hammer is drawn at angle 55, where both
 * stamp and knock begin and end, so neither makes it jump. The blow, the flash and the stamp are
 * drawn with alpha 0 and appear through their tracks; stamp leaves image_stamp at alpha 1, so the
 * mark has to be cleared before another lot. btn_start lies across box_acts and starts hidden, so
 * the two should take turns.
 */
import {
  type Animation,
  Body,
  Box,
  Button,
  Counter,
  Image,
  Label,
  List,
  Page,
  ProgressBar,
  Ribbon,
  View,
} from '../kit';

/**
 * Folder of the room's own artwork: the background, the seats, the hammer and the stamp are all
 * built from it, as in ui/shangwubu_jp/tu_chui.png. The goods come from the separate folder
 * ui/shangwubu_jpwp and are written out in full, so changing this constant does not move them.
 */
const art = 'ui/shangwubu_jp';

/** The hammer falls, and the stamp with it. */
const stamp: Animation = {
  fps: 30,
  length: 30,
  tracks: {
    'image_hammer.angle': {
      0: 55,
      6: [-5, 'sineOut'],
      9: [84, 'cubicIn'],
      13: 70,
      17: 84,
      24: 84,
      30: [55, 'sineInOut'],
    },
    'image_blow.alpha': { 0: 0, 8: 0, 9: 1, 18: 0 },
    'image_blow.scale': { 0: 0.3, 8: 0.3, 14: [1.3, 'cubicOut'] },
    'image_stamp.alpha': { 0: 0, 8: 0, 11: 1 },
    'image_stamp.scale': { 0: 2.6, 8: 2.6, 13: [0.9, 'cubicIn'], 17: 1.06, 20: 1 },
    'box_lot.dy': { 0: 0, 12: 0, 14: 10, 17: -5, 20: 0 },
  },
};

/** The auctioneer knocks for the last time but one. */
const knock: Animation = {
  fps: 30,
  length: 15,
  tracks: {
    'image_hammer.angle': { 0: 55, 4: [30, 'sineOut'], 7: [84, 'cubicIn'], 15: [55, 'sineInOut'] },
    'box_host.dy': { 0: 0, 5: -8, 8: 4, 15: 0 },
    'box_time.scale': { 0: 1, 3: 1.45, 15: [1, 'sineOut'] },
  },
};

/** The price jumps. */
const raise: Animation = {
  fps: 30,
  length: 14,
  tracks: {
    'box_price.scale': { 0: 1, 3: [1.28, 'sineOut'], 14: [1, 'backOut'] },
    'image_flash.alpha': { 0: 0, 2: 0.9, 14: 0 },
  },
};

/**
 * One turn takes 900 frames at 30 a second, which is 30 seconds or 12 degrees a second. 0 and 360
 * degrees give the same picture, so a repeat shows no seam; float keeps the same rule by ending on
 * the 0 it starts from. These two carry auto, while stamp, knock and raise do not and belong to
 * single moments of the sale. float is attached to the views and not to the page, because
 * view_show and view_goods each have an image_goods of their own.
 */
const shine: Animation = {
  fps: 30,
  auto: true,
  tracks: {
    'image_rays.angle': { 0: 0, 900: 360 },
  },
};

/** What is sold floats over its velvet. */
const float: Animation = {
  fps: 30,
  auto: true,
  tracks: { 'image_goods.dy': { 0: 0, 30: [-14, 'sineInOut'], 60: [0, 'sineInOut'] } },
};

/**
 * Example bidders in seat order: head, name, chips and current bid, all as text. An empty bid
 * means that nothing has been offered, and seat hides the bubble for it unless the bidder is out.
 * The third row agrees with the other samples of the room, where the same name leads at 520. seat
 * picks its special looks by index and not by content, so moving a row moves the name and the
 * numbers but leaves the highlight and the out mark where they were.
 */
const people = [
  ['lead_1', '我的公司', '1750', '480'],
  ['npc_4', '程公子', '1420', ''],
  ['npc_9', '金夫人', '2100', '520'],
  ['npc_7', '樱桃总', '1280', ''],
] as const;

/**
 * Builds one bidder's place. The call through map hands over the array's value as i, so the
 * numbers in that array choose the seats. Places 171 wide at a step of 175 start at x 12, 187, 362
 * and 537 and end at 708 of 720; 170 plus 282 fills the 452 of box_bidders exactly. The child
 * names repeat in every seat, so a child has to be looked up through its view_seat. The bubble's
 * anchor is the middle of its lower edge, so scaling makes it grow upwards from the head.
 */
const seat = (i: number) => {
  // i must be 0 to 3: beyond the list there is no row to unpack and this line throws. The start of
  // head selects both folder and file type, so npc_4 becomes ui/q_head/npc_4.jpg and lead_1
  // becomes ui/icon/lead_1.png. A head with another prefix is looked for among the png icons.
  const [head, name, chips, price] = people[i];
  // The last seat shows the look of a bidder who has left: its bubble is visible although the
  // price is empty, with the icon and the number hidden. Traced through the skins, seat 0 gets
  // tu_wjd3_1, seats 1 and 2 get tu_wjd3 and seat 3 gets tu_wjd3_2. Seat 1 has no price and is not
  // out, so its bubble stays hidden, while seat 2 shows 520 and is the one with image_lead lit.
  const isOut = i === 3;
  return (
    <View name={`view_seat${i}`} at={[12 + 175 * i, 170, 171, 282]}>
      <Image name="image_bg" skin={`${art}/tu_wjd${i ? 1 : 2}.png`} at={[0, 90, 171, 190]} />
      <Image name="image_lead" skin={`${art}/tu_wjd4.png`} at={[-14, 76, 199, 216]} visible={i === 2} />
      <Image
        name="image_head"
        skin={head.startsWith('npc') ? `ui/q_head/${head}.jpg` : `ui/icon/${head}.png`}
        at={[33, 102, 105, 105]}
      />
      <Label name="txt_name" look="white" fontSize={24} align="center" at={[8, 206, 155, 32]} sample={name} />
      <Image skin="ui/icon/item_33.png" at={[24, 236, 34, 34]} />
      <Label
        name="txt_chips"
        look="white"
        color="#ffe27a"
        fontSize={24}
        align="center"
        at={[56, 236, 96, 34]}
        sample={chips}
      />
      <Box name="box_bubble" at={[3, 4, 164, 96]} anchorX={0.5} anchorY={1} visible={price !== '' || isOut}>
        <Image
          name="image_bubble"
          skin={`${art}/tu_wjd3${isOut ? '_2' : i ? '' : '_1'}.png`}
          at={[0, 0, 164, 96]}
        />
        <Image name="image_icon" skin="ui/icon/item_33.png" at={[14, 14, 50, 50]} visible={!isOut} />
        <Label
          name="txt_bid"
          fontSize={32}
          bold
          align="center"
          at={[60, 12, 92, 54]}
          visible={!isOut}
          sample={price}
        />
      </Box>
    </View>
  );
};

/** What a bid costs, below its word on the button. */
const bid = (name: string, skin: 'primary' | 'pink', label: string, x: number, cost: string) => (
  <>
    <Button
      name={`btn_${name}`}
      skin={skin}
      label={label}
      labelSize={34}
      labelPadding="0,0,48,0"
      at={[x, 14, 222, 122]}
    />
    <Image name={`image_${name}`} skin="ui/icon/item_33.png" at={[x + 42, 72, 42, 42]} />
    <Label
      name={`txt_${name}`}
      look="white"
      fontSize={28}
      align="center"
      at={[x + 84, 72, 100, 42]}
      sample={cost}
    />
  </>
);

/** The auction room: first what there is, then one lot after another under the hammer. */
export default (
  <Page
    background={`${art}/bg_paimai.jpg`}
    animations={{ ani_stamp: stamp, ani_knock: knock, ani_raise: raise, ani_shine: shine }}
  >
    <Image name="image_rays" skin="ui/tongyong/rays.png" at={[30, 130, 660, 660]} alpha={0.38} middle />
    <Box name="box_show" at={[0, 0, 720, 1280]} visible={false} mouseThrough>
      <Ribbon title="本 场 拍 品" at={[150, 110, 420, 96]} />
      <View name="view_show" at={[80, 220, 560, 800]} animations={{ ani_float: float }}>
        <Image skin={`${art}/tu_zt.png`} at={[60, 400, 440, 246]} />
        <Image name="image_goods" skin="ui/shangwubu_jpwp/crown.png" at={[110, 90, 340, 340]} />
        <Label
          night={[0, 620, 560, 150]}
          name="txt_name"
          look="title"
          fontSize={40}
          align="center"
          at={[20, 632, 520, 60]}
          sample="星光皇冠"
        />
        <Label
          name="txt_desc"
          look="white"
          align="center"
          at={[20, 694, 520, 56]}
          sample="戴过它的人，都成了传奇"
        />
      </View>
      <Button name="btn_left" skin="prev" at={[14, 500]} />
      <Button name="btn_right" skin="next" at={[630, 500]} />
    </Box>
    <Body>
      <Box name="box_pm" x={0} width={720} top={0} bottom={0} mouseThrough>
        <Box name="box_stage" x={0} width={720} height={1280} centerY={0} mouseThrough>
          <List
            name="list"
            cell="component.JingPai_JPUI"
            direction="horizontal"
            spaceX={8}
            at={[18, 88, 684, 136]}
            hideScrollBar
            sample={[
              {
                image_goods: 'ui/shangwubu_jpwp/violin.png',
                txt_name: '百年名琴',
                image_stamp: { visible: true },
              },
              {
                image_goods: 'ui/shangwubu_jpwp/crown.png',
                txt_name: '星光皇冠',
                image_select: { visible: true },
              },
              { image_goods: 'ui/shangwubu_jpwp/trophy.png', txt_name: '水晶奖杯' },
              { image_goods: 'ui/shangwubu_jpwp/guitar.png', txt_name: '签名吉他' },
            ]}
          />
          <Box name="box_lot" at={[230, 230, 480, 420]}>
            <Image skin={`${art}/tu_zt.png`} at={[70, 214, 340, 190]} />
            <View name="view_goods" at={[0, 0, 480, 420]} animations={{ ani_float: float }}>
              <Image name="image_goods" skin="ui/shangwubu_jpwp/crown.png" at={[115, 0, 250, 250]} />
              <Label
                night={[0, 300, 480, 106]}
                name="txt_name"
                look="title"
                fontSize={34}
                align="center"
                at={[10, 304, 460, 52]}
                sample="星光皇冠"
              />
              <Label
                name="txt_desc"
                look="white"
                fontSize={24}
                align="center"
                at={[14, 354, 452, 42]}
                sample="戴过它的人，都成了传奇"
              />
            </View>
            <Box name="box_value" at={[330, 30, 150, 92]}>
              <Label
                glass={[0, 0, 150, 92]}
                fontSize={24}
                text="可兑换"
                align="center"
                at={[0, 6, 150, 34]}
              />
              <Image skin="ui/icon/item_2.png" at={[8, 42, 42, 42]} />
              <Label
                name="txt_value"
                look="white"
                color="#ffe27a"
                fontSize={26}
                align="center"
                at={[50, 42, 92, 42]}
                sample="12.0万"
              />
            </Box>
          </Box>
          <Box name="box_host" at={[8, 300, 230, 350]}>
            <Image skin="ui/icon/npc_2.png" at={[-26, 0, 190, 190]} />
            <Image skin={`${art}/tu_jt.png`} at={[0, 160, 220, 190]} />
            <Image skin={`${art}/tu_chuizuo.png`} at={[150, 146, 80, 36]} />
          </Box>
          <Image
            name="image_hammer"
            skin={`${art}/tu_chui.png`}
            at={[84, 356, 96, 96]}
            anchorX={0.5}
            anchorY={1}
            angle={55}
          />
          <Image name="image_blow" skin={`${art}/tu_peng.png`} at={[114, 384, 200, 160]} alpha={0} middle />
          <Box name="box_call" at={[14, 236, 236, 72]}>
            <Image skin="ui/luzhi/speech.png" at={[0, 0, 236, 72]} />
            <Label
              name="txt_call"
              fontSize={26}
              align="center"
              at={[10, 2, 216, 62]}
              sample="520，第一次！"
            />
          </Box>
          <Image
            name="image_stamp"
            skin={`${art}/tu_cj.png`}
            at={[330, 290, 280, 150]}
            angle={-14}
            alpha={0}
            middle
          />
        </Box>
        {/* Who bids sits close to the buttons, however tall the screen. */}
        <Box name="box_bidders" x={0} width={720} height={452} bottom={168} mouseThrough>
          <Box name="box_price" at={[140, 0, 440, 112]} middle>
            <Image skin={`${art}/tu_jg.png`} at={[0, 0, 440, 112]} />
            <Image
              name="image_flash"
              skin="ui/luzhi_czyl/shine.png"
              at={[-30, -50, 500, 212]}
              blendMode="add"
              alpha={0}
            />
            <Label
              name="txt_leader"
              look="white"
              fontSize={24}
              align="center"
              at={[24, 10, 392, 34]}
              sample="金夫人 出价"
            />
            <Image skin="ui/icon/item_33.png" at={[110, 42, 56, 56]} />
            <Label
              name="txt_price"
              look="title"
              color="#ffe27a"
              fontSize={48}
              align="center"
              at={[166, 38, 190, 62]}
              sample="520"
            />
          </Box>
          <ProgressBar name="pro" tone="pink" at={[84, 124, 552, 34]} value={0.4} />
          <Box name="box_time" at={[26, 104, 72, 72]} middle>
            <Image skin={`${art}/tu_zhong.png`} at={[0, 0, 72, 72]} />
            <Label
              name="txt_time"
              look="white"
              fontSize={34}
              bold
              align="center"
              at={[0, 0, 72, 68]}
              sample="6"
            />
          </Box>
          {[0, 1, 2, 3].map(seat)}
        </Box>
      </Box>
    </Body>
    <Box name="box_top" at={[0, 0, 720, 90]} mouseThrough>
      <Counter icon="ui/icon/item_33.png" label="txt_chips" at={[16, 16]} sample="1750" />
      <Counter icon="ui/icon/item_1.png" label="txt_diamond" at={[226, 16]} sample="4.9万" />
      <Button name="btn_rule" skin="help" at={[632, 8]} />
    </Box>
    <Box name="box_bottom" at={[0, 1124, 720, 156]} mouseThrough>
      <Button name="btn_close" skin="back" at={[10, 34]} />
      <Box name="box_acts" at={[92, 0, 628, 150]} mouseThrough>
        <Button name="btn_skip" skin="secondary" label="跳 过" labelSize={32} at={[4, 14, 156, 122]} />
        {bid('bid', 'primary', '加 价', 166, '620')}
        {bid('buy', 'pink', '一口价', 394, '1900')}
      </Box>
      <Button name="btn_start" label="开始竞拍" labelSize={40} at={[200, 18, 320, 112]} visible={false} />
    </Box>
  </Page>
);
