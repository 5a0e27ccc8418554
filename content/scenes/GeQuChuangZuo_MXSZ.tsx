/*
 * Lays out the window where a line-up of five artists and four staff is put together, with the
 * totals and a button that fills it underneath. The seat table sets both how many artists there
 * are and where they stand, and the index of a row becomes the suffix of the view's name, so
 * reordering the rows moves view0 to another place. The rows overlap: a back seat ends at 26 + 296
 * = 322 while the front starts at 260, so the front seats come later in the table.
 */
import { Box, Button, HeadAndName, Image, Label, View, Window } from '../kit';

/** Two stand behind, three in front. */
const seats = [
  [120, 26],
  [352, 26],
  [18, 260],
  [236, 260],
  [454, 260],
] as const;

/**
 * The stand is wider than its view and sticks out by 14 px on both sides (-14 to 190 around 176).
 * The avatar box starts hidden, and only its sample shows it, so an empty seat is the default
 * state.
 */
const Artist = ({ i }: { i: number }) => (
  <View name={`view${i}`} at={[seats[i][0], seats[i][1], 176, 296]}>
    <Image skin="ui/luzhi1/tu_mxszd1.png" at={[-14, 50, 204, 230]} />
    <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[50, 130, 76, 76]} sample="" />
    <Box name="image_Avatar" at={[0, 0, 176, 270]} visible={false} sample={{ visible: true }} />
    <Image name="image_Type" skin="ui/tongyong/tu_sf_1.png" at={[8, 8, 48, 48]} visible={false} />
  </View>
);

/**
 * Four of these fit the card with equal margins: the last one starts at 40 + 146 * 3 = 478 and
 * ends at 608, which leaves 40 px of the 648.
 */
const Helper = ({ i }: { i: number }) => (
  <View name={`view_yg${i}`} at={[40 + 146 * i, 54, 130, 130]}>
    <Image skin="ui/tongyong/inset.png" at={[0, 0, 130, 130]} />
    <HeadAndName
      name="view_head"
      size={120}
      at={[5, 5]}
      sample={{ img_head: `ui/icon/yg_${i + 3}.png`, label_name: '' }}
    />
    <Image name="image_add" skin="ui/tongyong/tu_jia1.png" at={[29, 29, 72, 72]} visible={false} />
    <Image name="image_type" skin="ui/icon/ygsx_cy.png" at={[-6, -8, 52, 52]} />
  </View>
);

/** Who robs for the company: five artists, and four of the staff who make them stronger. */
export default (
  <Window title="创 意 阵 容" height={1060} y={-16} close="beside" padding={[74, 20, 40, 20]} gap={10}>
    <Box width={648} height={562}>
      <Image skin="ui/gequchuangzuo/tu_wutai.jpg" at={[0, 0, 648, 562]} />
      {seats.map((_, i) => (
        <Artist i={i} />
      ))}
    </Box>
    <Box width={648} height={216}>
      <Image skin="ui/tongyong/card.png" at={[0, 0, 648, 216]} />
      <Label
        name="txt_yg_desc"
        look="price"
        fontSize={24}
        at={[28, 8, 590, 40]}
        sample="员工加成阵容20%的能力值"
      />
      {[0, 1, 2, 3].map((i) => (
        <Helper i={i} />
      ))}
    </Box>
    <Box width={648} height={150}>
      <Label name="txt_count" look="soft" fontSize={26} at={[16, 4, 200, 42]} sample="人数：5/5" />
      <Label
        name="txt_s_force"
        look="soft"
        fontSize={26}
        at={[16, 50, 380, 42]}
        sample="上阵艺人总能力:98.4万"
      />
      <Label name="txt_force" look="price" fontSize={30} at={[16, 96, 380, 46]} sample="阵容能力:118万" />
      <Button name="btn_one" label="一键上阵" skin="green" width={226} at={[408, 30]} />
    </Box>
  </Window>
);
