import { Body, Image, List, Screen } from '../kit';

/** The ways to new artists, to what they wear, and to tutors. */
export default (
  <Screen title="星探中心" background="ui/chouka/bg_draw.jpg">
    <Body>
      <List
        name="list"
        cell="component.ChouKaRuKouT_1UI"
        columns={1}
        gap={20}
        at={[20, 200, 680, 960]}
        sample={['yrrk', 'zbrk', 'dsrk'].map((name) => ({ image_bg: `ui/chouka3/tu_${name}.jpg` }))}
      />
      <Image name="image_tip" skin="ui/tongyong/tu_bq1.png" at={[20, 120]} visible={false} />
    </Body>
  </Screen>
);
