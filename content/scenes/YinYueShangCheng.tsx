/*
 * Lays out the music shop as one fixed element tree: a strip of shop buttons that scrolls
 * sideways, the goods below it, and the money bar on top. The strip is built from the shops table,
 * while the goods come in three boxes stacked on the same place, with the first one visible and
 * the other two hidden. Changing the shop therefore means showing one box and hiding the others,
 * as nothing moves.
 */
import {
  Background,
  Box,
  CloseButton,
  Counter,
  Image,
  Label,
  List,
  Page,
  Panel,
  ShopRefresh,
  TabButton,
  Tabs,
} from '../kit';

/** The shops by the names of their buttons. */
const shops: Record<string, string> = {
  shop: '道 具',
  th: '特 惠',
  cloth: '服 装',
  huishou: '合 同',
  qmxx: '选 秀',
  syyc: '商 演',
  yyj: '音乐节',
  xh: '星 光',
  gqcz: '唱 片',
  social: '友 情',
  group: '商 会',
  chouka: '招 募',
};

/**
 * The width of 684 with 18 on the left leaves 18 free on the right of the 720 page. Height varies
 * by shop: 815 ends at 209 + 815 = 1024, just above the refresh row at 1028, while 944 runs on
 * past that row.
 */
const goods = (name: string, cell: string, height: number) => (
  <List name={name} cell={cell} columns={1} gap={20} at={[18, 0, 684, height]} hideScrollBar sample={3} />
);

/**
 * Button centres lie 130 apart, so the twelfth is at 67 + 130 * 11 = 1497 and ends at 1556, inside
 * the 1560 wide box; another shop needs a wider box. The select frame starts centred on the first
 * button, 11 + 112 / 2 = 67.
 */
export default (
  <Page>
    <Background skin="ui/tongyong/bg_shop.jpg" />
    <Image name="img_di" skin="ui/tongyong/glass.png" at={[0, 73, 720, 124]} />
    <Panel name="panel_btn" direction="horizontal" at={[0, 77, 720, 116]}>
      <Box name="box_btn" at={[0, 0, 1560, 116]}>
        {Object.entries(shops).map(([name, label], i) => (
          <TabButton
            name={`btn_${name}`}
            label={label}
            anchorX={0.5}
            x={67 + 130 * i}
            y={20}
            width={118}
            height={76}
          />
        ))}
        <Image name="img_select" skin="ui/tongyong/wpk_3_xz.png" at={[11, 14, 112, 88]} />
      </Box>
    </Panel>
    <Box name="box_tab" at={[0, 209, 720, 945]}>
      <Box name="box_shop" at={[0, 0, 720, 945]}>
        {goods('list_item', 'component.YinYueShangChengT_2UI', 815)}
      </Box>
      <Box name="box_th" at={[0, 0, 720, 945]} visible={false}>
        {goods('list_th', 'component.YinYueShangChengT_THLBUI', 944)}
      </Box>
      <Box name="box_cloth" at={[0, 0, 720, 945]} visible={false}>
        <Tabs name="btn_tab" labels={['经典造型', '限时造型']} at={[160, 0, 400, 66]} />
        <List
          name="list_cloth"
          cell="component.YinYueShangChengT_2UI"
          columns={1}
          gap={10}
          at={[18, 76, 684, 798]}
          hideScrollBar
          sample={3}
        />
        <Box name="box_cloth_time" at={[160, 887, 400, 52]}>
          <Label
            night={[0, 0, 400, 52]}
            name="txt_cloth_time"
            align="center"
            at={[0, 2, 400, 46]}
            sample="5时30分后刷新"
          />
        </Box>
      </Box>
    </Box>
    <ShopRefresh name="image_refresh_btm" at={[18, 1028]} />
    <Box name="box_top" at={[0, 0, 720, 76]} mouseThrough>
      <Counter
        name="box_yyb"
        icon="ui/icon/item_2.png"
        image="img_chouka"
        label="label_yyb"
        add
        at={[16, 12]}
      />
      <Counter name="box_diamond" icon="ui/icon/item_1.png" label="label_diamond" add at={[230, 12]} />
      <CloseButton x={632} y={0} />
    </Box>
  </Page>
);
