import {
  Box,
  CloseArea,
  CloseHint,
  Image,
  ItemCell,
  Label,
  Page,
  PolicyBadge,
  ProgressBar,
  Ribbon,
} from '../kit';

/** What a sale has brought, to the player and to his guild. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[-40, 160, 800, 800]} />
    <Box at={[0, 0, 720, 1280]} mouseThrough>
      <Image skin="ui/tongyong/window.png" at={[30, 400, 660, 380]} />
      <Ribbon title="销 售 成 功" y={360} centerX={0} />
      <Label look="soft" text="商会销售目标" at={[70, 462, 240, 42]} />
      <Label
        name="label_sale"
        look="price"
        fontSize={26}
        align="right"
        at={[310, 462, 340, 42]}
        sample="126.8万/300万"
      />
      <ProgressBar name="pro_sale" at={[70, 508, 580, 44]} sample={0.42} />
      <Image name="image_over" skin="ui/renwu/tu_ywc.png" at={[270, 480, 200, 88]} visible={false} />
      <Label look="soft" text="获得奖励" align="center" at={[60, 572, 600, 40]} />
      <Box name="box_reward" at={[89, 622, 600, 110]} mouseThrough>
        {[0, 1, 2, 3, 4].map((i) => (
          <ItemCell name={`view_item${i}`} size={96} at={[112 * i, 0]} />
        ))}
      </Box>
      <PolicyBadge name="view_zc" at={[606, 384]} />
    </Box>
    <CloseHint />
  </Page>
);
