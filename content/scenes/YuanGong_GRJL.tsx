import { Box, Button, Counter, Page, Ribbon, Sheet, StaffCard } from '../kit';

/** The papers of somebody who could come. */
export default (
  <Page>
    <Box at={[16, 210, 688, 840]}>
      <Sheet />
      <Ribbon title="个 人 简 历" at={[124, -34, 440, 96]} />
      <StaffCard name="view_jl" at={[34, 84]} big />
      <Box name="box_cost" at={[34, 606, 620, 60]}>
        <Counter
          image="img_type"
          icon="ui/icon/item_1.png"
          label="lab_cost"
          colored
          at={[6, 0]}
          sample="20"
        />
      </Box>
      <Button name="btn_again" label="换一位" skin="secondary" width={196} at={[40, 680]} />
      <Button name="btn_give_up" label="放 弃" skin="pink" width={180} at={[254, 680]} />
      <Button name="btn_sure" label="就是TA" skin="green" width={200} at={[452, 680]} />
    </Box>
  </Page>
);
