import { ArtistStars, Box, Card, Image, Inset, Label, List, Window } from '../kit';

const ways = [{ txt_name: '名曲挑战', lab_content: '挑战各地名曲获得装备' }, { txt_name: '环球演出' }];

/** Where a piece of equipment comes from, and who can wear it. */
export default (
  <Window title="获 取 途 径" width={660} height={1080}>
    <Card flow="row" align="center" gap={20} padding={[18, 20, 22, 20]}>
      <Box width={120} height={150}>
        <Image name="image_quality" skin="ui/tongyong/pzk_yr2.png" x={0} y={0} width={120} height={120} />
        <Image name="image_equip" skin="ui/icon/zb_1.png" x={12} y={12} width={96} height={96} />
        <ArtistStars name="view_equip_star" scale={0.68} x={2} y={124} />
      </Box>
      <Box width={410} height={176}>
        <Label name="txt_name" look="heading" fontSize={30} x={0} y={0} width={270} height={40} sample="闪耀舞鞋" />
        <Image name="image_cp_attr" skin="ui/tongyong/item_2.png" x={280} y={0} width={40} height={40} />
        <Label name="txt_cp_attr" look="good" x={326} y={0} width={84} height={40} sample="+120" />
        <Label name="txt_desc" look="soft" wordWrap x={0} y={42} width={410} height={60} sample="舞台上最闪亮的一双鞋" />
        <Label name="txt_equip_desc" look="price" fontSize={24} x={0} y={104} width={410} height={34} sample="舞蹈艺人穿戴时额外+10%" />
        <Label name="txt_have" look="soft" x={0} y={140} width={200} height={34} sample="拥有：2" />
        <Label name="txt_need" look="soft" x={205} y={140} width={200} height={34} sample="需要：5" />
      </Box>
    </Card>
    <Box name="box_equip_list" height={176}>
      <Image skin="ui/tongyong/inset.png" x={0} y={0} width={592} height={176} />
      <Label text="可穿戴艺人" x={20} y={8} width={300} height={36} />
      <List name="equip_list" cell="component.T_wpk1UI" direction="horizontal" gap={10} x={16} y={50} width={560} height={116} sample={5} />
      <Label name="label_tip" look="soft" align="center" text="您暂无可穿戴该装备的艺人" x={0} y={70} width={592} height={50} visible={false} />
    </Box>
    <Inset grow>
      <List name="list" cell="component.HQTJ_TUI" columns={1} gap={10} sample={ways} />
    </Inset>
  </Window>
);
