/*
 * Stacks two choosers of the same build over a row of costs, with one button that serves both. The
 * cost icons run backwards against their index: img_cost0 gets item_2.png and img_cost1 gets
 * item_1.png, so the number in a node's name is not the number of its item.
 */
import { Box, Button, Image, Label, Popup, Row, View } from '../kit';

/**
 * Here picture is the name of a node, while photo is the path of the image it shows. That node is
 * the one child whose name differs between the two plans; btn_left, label_desc and the rest occur
 * twice and have to be looked up through view_ys or view_cg. The selection frame reaches 3 beyond
 * the card on each side.
 */
const Plan = ({ name, picture, title, photo }: Record<'name' | 'picture' | 'title' | 'photo', string>) => (
  <View name={name} width={620} height={330}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 330]} />
    <Image name="image_select" skin="ui/tongyong/wpk_3_xz.png" at={[-3, -3, 626, 336]} visible={false} />
    <Label name="label_title" look="heading" align="center" at={[0, 12, 620, 48]} sample={title} />
    <Button name="btn_left" skin="prev" at={[14, 140]} />
    <Button name="btn_right" skin="next" at={[532, 140]} />
    <Image name="image_quality" skin="ui/tongyong/pzk_yr4.png" at={[106, 76, 220, 190]} />
    <Image name={picture} skin={photo} at={[116, 86, 200, 170]} />
    <Label name="label_name" fontSize={28} at={[342, 84, 180, 46]} sample="电台专访" />
    <Label name="label_plan" look="soft" align="center" at={[106, 272, 220, 40]} sample="方案2/3" />
    <Label
      name="label_desc"
      look="good"
      fontSize={24}
      wordWrap
      valign="top"
      at={[342, 136, 180, 130]}
      sample="预售销量+25%"
    />
  </View>
);

/** Presale and house are chosen at once. */
export default (
  <Popup title="快 速 录 制" width={690}>
    <Plan name="view_ys" picture="image_ys" title="预售方案" photo="ui/luzhi_cpys/tu_mt2.jpg" />
    <Plan name="view_cg" picture="image_cg" title="演出场馆" photo="ui/yinyuejie/tu_jz2.png" />
    <Box name="box_ewxh" height={60}>
      <Label look="soft" text="额外消耗" at={[0, 4, 120, 52]} />
      <Box name="box_cost" at={[130, 0, 420, 60]}>
        {[0, 1].map((i) => (
          <Box name={`box_cost${i}`} at={[210 * i, 0, 200, 60]}>
            <Image skin="ui/tongyong/night.png" at={[14, 8, 180, 44]} />
            <Image name={`img_cost${i}`} skin={`ui/icon/item_${2 - i}.png`} at={[0, 4, 52, 52]} />
            <Label name={`lab_cost${i}`} look="white" align="center" at={[56, 8, 130, 44]} sample="600" />
          </Box>
        ))}
      </Box>
    </Box>
    <Row justify="center">
      <Button name="btn_lz" label="开始录制" width={260} />
    </Row>
  </Popup>
);
