import { Box, Image, Label, List, Page } from '../kit';

/** The records that were written. */
export default (
  <Page background="ui/luzhi/bg_gold.jpg">
    <Box name="box_result" at={[0, 0, 720, 1280]}>
      <Image skin="ui/luzhi/crowd.png" at={[0, 920, 720, 560]} />
      <Image skin="ui/luzhi_xzcd/tu_jq4_3.png" at={[-100, 200, 920, 760]} />
      <Label look="title" fontSize={60} text="创 作 完 成 ！" align="center" at={[0, 150, 720, 100]} />
      <List
        name="list_show"
        cell="component.LuZhi2T_CPCZCPUI"
        columns={3}
        rows={2}
        spaceX={60}
        spaceY={24}
        at={[66, 300]}
        sample={6}
      />
      <Image name="image_ava" skin="ui/icon/yg_1.png" at={[20, 900, 230, 230]} />
      <Box name="image_desc" at={[246, 930, 450, 140]} middle>
        <Image skin="ui/luzhi/speech.png" at={[0, 0, 450, 140]} />
        <Label
          name="txt_desc"
          fontSize={28}
          wordWrap
          align="center"
          at={[20, 10, 410, 110]}
          sample="天哪，每一首都会火！"
        />
      </Box>
    </Box>
  </Page>
);
