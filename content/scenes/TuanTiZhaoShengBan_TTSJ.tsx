/*
 * Lays out a two-tab window: collected members with a reward bar, and relations with their
 * bonuses. Both pages fill the same rectangle inside box_tab, and box_relation starts hidden. On
 * the member page the bar, chests and captions are all derived from the same three constants, so
 * they move together. The reward previews also start hidden and sit in a layer drawn over the
 * chests and the top of the list; that layer is mouseThrough so that taps can still reach what
 * lies beneath.
 */
import { Box, Image, ItemCell, Label, List, ProgressBar, Tabs, View, Window } from '../kit';

/**
 * Two rocking swings and a small hop fill the first 20 frames, then the chest rests until frame
 * 60, which makes 2 seconds at 30 fps. Each view_award has its own image_icon, so one set of
 * tracks serves all five.
 */
const wobble = {
  fps: 30,
  tracks: {
    'image_icon.angle': { 0: 0, 4: -9, 8: 9, 12: -9, 16: 9, 20: 0, 60: 0 },
    'image_icon.dy': { 0: 0, 10: [-8, 'sineOut'], 20: [0, 'sineIn'], 60: 0 },
  },
} as const;
/** The game places the chests along the bar from here. */
const FIRST = 59;
/**
 * Half of this is added to the bar's left edge, so a chest's middle, not its side, marks its step:
 * the bar starts at 59 + 36 = 95.
 */
const CHEST = 72;
/**
 * The last chest starts at 59 + 484 = 543 and its middle is at 579, exactly where the bar ends.
 * Its right edge, 615, still fits the 620 wide page.
 */
const BAR = 484;
/**
 * Shares of the bar, in rising order. The position in this list also picks names and pictures: 0.2
 * is view_award0 with tu_bx2.png, 1 is view_award4 with tu_bx6.png.
 */
const steps = [0.2, 0.4, 0.6, 0.8, 1];

/**
 * The background grows with the cells, 74 for each, and is 7 narrower for more than two: two cells
 * give 173, three give 240. The third cell then ends at 14 + 148 + 68 = 230, inside the edge.
 */
const Preview = ({ name, cells, at }: { name: string; cells: string[]; at: number }) => {
  const width = 25 + 74 * cells.length - (cells.length > 2 ? 7 : 0);
  return (
    <View name={name} at={[FIRST, 108, width, 96]} anchorX={at} visible={false}>
      <Image name="image_bg" skin="ui/tongyong/night.png" at={[0, 0, width, 96]} />
      {cells.map((cell, i) => (
        <ItemCell name={cell} size={68} at={[14 + 74 * i, 14]} />
      ))}
    </View>
  );
};

/** Who could belong to a group, and who of them knows each other. */
export default (
  <Window title="团 体 图 鉴" height={1066}>
    <Tabs name="btn_tab" labels={['成员档案', '人际关系']} width={420} height={74} self="center" />
    <Box name="box_tab" height={846}>
      <Box name="box_member" at={[0, 0, 620, 846]}>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 190]} />
        <Image name="image_jd_di" skin="ui/tongyong/glow.png" at={[-8, 70, 60, 60]} visible={false} />
        <Label look="soft" align="center" text="已收集" at={[10, 14, 86, 40]} />
        <Label name="label_jd" look="price" fontSize={34} align="center" at={[10, 54, 60, 50]} sample="35" />
        <Label look="price" text="%" at={[68, 56, 30, 48]} />
        <ProgressBar name="progressBar" value={0.35} at={[FIRST + CHEST / 2, 128, BAR, 34]} />
        {steps.map((step, i) => (
          <>
            <View
              name={`view_award${i}`}
              at={[FIRST + BAR * step, 32, CHEST, 92]}
              animations={{ wei: wobble }}
            >
              <Image name="image_icon" skin={`ui/baoxiang/tu_bx${i + 2}.png`} at={[-4, 8, 80, 80]} middle />
            </View>
            <Label
              name={`label_jd_${i}`}
              look="white"
              fontSize={24}
              align="center"
              at={[FIRST + BAR * step, 126, CHEST, 36]}
              sample={`${100 * step}`}
            />
          </>
        ))}
        <Image skin="ui/tongyong/inset.png" at={[0, 202, 620, 644]} />
        <List
          name="list_member"
          cell="component.TuanTiZhaoShengBanT_TTSJUI"
          columns={4}
          gap={4}
          at={[10, 214, 600, 620]}
          sample={12}
        />
        <Box at={[0, 60, 620, 220]} mouseThrough>
          <Preview name="preview0" cells={['view_item0', 'view_item1']} at={0.3} />
          <Preview name="preview1" cells={['view0', 'view1', 'view2']} at={0.7} />
        </Box>
      </Box>
      <Box name="box_relation" at={[0, 0, 620, 846]} visible={false}>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 110]} />
        <Label look="heading" fontSize={28} text="关系加成" at={[24, 0, 130, 106]} />
        {[0, 1].map((i) => (
          <>
            <Image
              name={`image_attr${i}`}
              skin={`ui/tongyong/item_${3 - i}.png`}
              at={[168 + 220 * i, 28, 50, 50]}
            />
            <Label
              name={`label_attr${i}`}
              look="good"
              fontSize={28}
              at={[226 + 220 * i, 28, 156, 50]}
              sample={i ? '创作:160' : '声线:120'}
            />
          </>
        ))}
        <List
          name="list_relation"
          cell="component.TuanTiZhaoShengBanT_TTSJ1UI"
          columns={1}
          gap={10}
          at={[0, 122, 620, 724]}
          sample={4}
        />
      </Box>
    </Box>
  </Window>
);
