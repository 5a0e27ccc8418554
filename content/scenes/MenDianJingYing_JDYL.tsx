/*
 * Puts two panes into the same area below a pair of tabs: a scrolling panel for sales, and a map
 * with a rate, a progress bar and a legend. The map pane starts hidden. Its provinces are grouped
 * by region, and every region becomes a full-size layer over the others, of which region 1 is
 * visible at first. Within a layer the pictures and the markers both come from the same province
 * data, through placeOf and regionFrame, so the two have to agree on how the country is scaled.
 */
import { Body, Box, Button, Image, Label, Panel, ProgressBar, Screen, Tabs, View } from '../kit';
import { MAP, type Province, placeOf, provinces, regionFrame } from '../pictures/country';

const [LABEL, HEIGHT] = [190, 46];

/** Names the province below its sight. */
const Marker = ({ province }: { province: Province }) => {
  // x and y are the frame's origin on the country's own scale, while left and top are where that
  // origin lands inside the map box.
  const { x, y, scale, left, top } = regionFrame(province.region);
  // The origin has to come off before scaling and the offset go on after it. With x 100, scale 2
  // and left 10, a middle at 150 lands at 10 + 50 * 2 = 110.
  const [px, py] = [left + (province.middle[0] - x) * scale, top + (province.middle[1] - y) * scale];
  // Keeps the marker 4 clear of both sides of the map. A point at 50 would put the left edge at
  // -45, so it becomes 4. The whole view shifts, so dot, line and plates stay in line with each
  // other.
  const side = Math.min(Math.max(px - LABEL / 2, 4), MAP.width - LABEL - 4);
  return (
    <View name={`view_${province.id}`} at={[Math.round(side), Math.round(py + 8), LABEL, 120]}>
      <Image name="image_line" skin="ui/mendianjingying/tu_xian1.png" at={[LABEL / 2 - 6, 14, 12, 30]} />
      <Image name="image_dot" skin="ui/mendianjingying/tu_dian1.png" at={[LABEL / 2 - 17, 0, 34, 34]} />
      <Box name="box_other" at={[20, 36, LABEL - 40, HEIGHT]}>
        <Label
          night={[0, 0, LABEL - 40, HEIGHT]}
          name="txt_name1"
          align="center"
          at={[8, 0, LABEL - 56, HEIGHT - 2]}
          sample="江苏"
        />
      </Box>
      <Box name="box_cur" at={[0, 36, LABEL, 80]} visible={false}>
        <Image skin="ui/tongyong/card.png" at={[0, 0, LABEL, 80]} />
        <Label name="txt_name" look="heading" fontSize={28} align="center" at={[6, 2, LABEL - 12, 38]} />
        <Label name="txt_pro" look="price" fontSize={24} align="center" at={[6, 36, LABEL - 12, 36]} />
      </Box>
    </View>
  );
};

/**
 * A Set drops repeats and keeps the order of first appearance, so provinces in regions 1, 1, 2, 1
 * give 1, 2 and one layer each.
 */
const regions = [...new Set(provinces.map(({ region }) => region))];
/** Those that are nearer lie on the edge of those behind them. */
const placed = (region: number) =>
  provinces.filter((one) => one.region === region).sort((a, b) => a.middle[1] - b.middle[1]);

/**
 * Goes through the provinces twice so that all markers come after all pictures; in a single pass a
 * neighbour's picture could cover a name.
 */
const Region = ({ region }: { region: number }) => (
  <Box name={`box_${region}`} at={[0, 0, MAP.width, MAP.height]} visible={region === 1}>
    <Image skin={`ui/mendianjingying_dt/region_${region}.png`} at={[0, 0, MAP.width, MAP.height]} />
    {placed(region).map((province) => {
      // The id names the node and the icon picks the picture file, so the two need not be equal.
      const { x, y, width, height } = placeOf(province);
      return (
        <Image
          name={`map_${province.id}`}
          skin={`ui/mendianjingying_dt/${province.icon}_3.png`}
          at={[x, y, width, height]}
        />
      );
    })}
    {placed(region).map((province) => (
      <Marker province={province} />
    ))}
  </Box>
);

/**
 * The number picks the dot picture and the order runs from left to right, at 40, 250 and 460.
 * Markers start with dot 1, the one explained here as not reached yet, so a change of these
 * pictures has to keep both places in step.
 */
const legend = [
  [3, '已通关'],
  [2, '经营中'],
  [1, '未到达'],
] as const;

/** What every store sells, and how far the company has come in its region. */
export default (
  <Screen
    money={[
      <Tabs name="btn_tab" labels={['销售总览', '地区进度']} at={[16, 82, 420, 74]} />,
      <Label
        name="txt_title"
        look="title"
        fontSize={40}
        align="center"
        at={[440, 82, 180, 70]}
        sample="上海"
      />,
    ]}
    background="ui/mendianjingying/bg_ditu.jpg"
  >
    <Body>
      <Box name="box_sale" x={10} width={700} top={176} bottom={20} height={1084}>
        <Image skin="ui/tongyong/window.png" left={0} right={0} top={0} bottom={0} />
        <Panel name="panel_list" x={20} width={660} top={24} bottom={30} height={1030} />
      </Box>
      <Box name="box_map" at={[10, 176, 700, 1084]} visible={false} sample={{ visible: true }}>
        <Image skin="ui/tongyong/window.png" at={[0, 0, 700, 990]} />
        <Box at={[24, 28, 652, 150]}>
          <Label look="heading" text="地区完成度" at={[12, 0, 230, 64]} />
          <Label
            name="txt_rate"
            look="price"
            fontSize={36}
            align="right"
            at={[430, 0, 140, 64]}
            sample="25%"
          />
          <Button name="btn_tip" skin="help" at={[578, -4]} />
          <ProgressBar name="pro" value={0.25} at={[8, 76, 636, 40]} />
        </Box>
        <Box name="box_area" at={[10, 186, MAP.width, MAP.height]}>
          {regions.map((region) => (
            <Region region={region} />
          ))}
        </Box>
        {legend.map(([look, text], i) => (
          <Box at={[40 + 210 * i, 896, 200, 50]}>
            <Image skin={`ui/mendianjingying/tu_dian${look}.png`} at={[8, 6, 36, 36]} />
            <Label look="soft" text={text} at={[54, 0, 140, 48]} />
          </Box>
        ))}
        <Image
          name="image_new"
          skin="ui/mendianjingying/tu_xinshengfen.png"
          at={[220, 206, 260, 92]}
          middle
          visible={false}
        />
      </Box>
    </Body>
  </Screen>
);
