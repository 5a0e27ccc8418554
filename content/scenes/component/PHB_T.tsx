import { Box, Label, View } from '../../kit';
import { RankRow } from '../../kit/rankings';

/** A place in the ranking of a feature. */
export default (
  <RankRow>
    <Label name="txt_name" fontSize={28} at={[212, 36, 250, 54]} sample="橙子娱乐" />
    <Label name="txt_val" look="price" fontSize={32} align="center" at={[468, 36, 210, 54]} sample="42.6万" />
    <Box name="box_dw" at={[470, 12, 210, 102]} visible={false}>
      <View name="view_dw" view="kit.DivisionUI" at={[0, 6]} />
      <Label name="txt_dw" look="price" fontSize={28} align="center" at={[94, 26, 112, 50]} sample="1280" />
    </Box>
  </RankRow>
);
