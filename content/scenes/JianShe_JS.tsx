import { Box, Button, CloseButton, Image, Label, Page, Ribbon, Sheet } from '../kit';

/** A building is put up. */
export default (
  <Page>
    <Box name="box_build" at={[60, 310, 600, 660]}>
      <Sheet />
      <Ribbon title="建 设" at={[100, -34, 400, 96]} />
      <Image skin="ui/tongyong/inset.png" at={[40, 84, 520, 290]} />
      <Image skin="ui/tongyong/rays.png" at={[160, 89, 280, 280]} alpha={0.5} />
      <Image name="image_build" skin="ui/jianshe/tu_jz3.png" at={[190, 119, 220, 220]} />
      <Label
        name="txt_name"
        look="heading"
        fontSize={36}
        align="center"
        at={[40, 388, 520, 54]}
        sample="市场部"
      />
      <Label
        name="txt_desc"
        look="soft"
        align="center"
        wordWrap
        at={[50, 440, 500, 68]}
        sample="把录好的唱片发行出去，赚取钞票。"
      />
      <Box name="box_limit" at={[40, 508, 520, 36]} visible={false}>
        <Label look="bad" fontSize={24} align="center" text="企业规模不足" at={[0, 0, 520, 36]} />
      </Box>
      <Button name="btn_up" label="建 设" at={[190, 552]} />
      <CloseButton x={544} y={-22} />
    </Box>
  </Page>
);
