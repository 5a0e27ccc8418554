import { Box, CloseArea, CloseHint, Image, Label, List, Page, Ribbon, Sheet } from '../kit';
import { Empty } from '../kit/empty';

/** The jobs of a department, and who could do them. */
export default (
  <Page>
    <CloseArea />
    <Box at={[8, 56, 704, 1130]}>
      <Sheet />
      <Ribbon
        title={<Image name="image_title" skin="ui/bumen/bt_lys.png" width={320} height={70} />}
        at={[132, -34, 440, 96]}
      />
    </Box>
    <Label name="label_ability" look="price" align="center" at={[160, 118, 400, 44]} sample="能力：1280" />
    <List
      name="list_job"
      cell="component.YuanGongT_TGBUI"
      columns={4}
      gap={6}
      at={[28, 166, 664, 300]}
      sample={[{ image_select: { visible: true } }, {}, {}, {}]}
    />
    <Image skin="ui/tongyong/inset.png" at={[28, 476, 664, 674]} />
    <List
      name="list_staff"
      cell="component.YuanGongT_TGB1UI"
      columns={1}
      gap={8}
      at={[38, 486, 648, 654]}
      sample={5}
    />
    <Empty own picture="briefcase" at={[80, 680, 560, 260]} />
    <Box name="box_skill_effect" at={[40, 386, 640, 92]} visible={false}>
      <Image skin="ui/yuangong/tu_jndi.png" at={[0, 0, 640, 92]} />
      <Image name="image_skill" skin="ui/yuangong/jn_1.png" at={[24, 10, 68, 68]} />
      <Label
        name="label_skill"
        look="white"
        fontSize={28}
        at={[112, 8, 510, 70]}
        sample="录制唱片时，歌曲评分提升4%"
      />
    </Box>
    <CloseHint />
  </Page>
);
