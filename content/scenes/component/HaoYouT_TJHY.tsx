import { Box, Button, View } from '../../kit';
import { Person } from '../../kit/social';

/** Somebody who could become a friend, or who wants to. */
export default (
  <View width={660} height={132}>
    <Person nameX={288} />
    <Button name="btn_tj" skin="small" label="添加" labelSize={32} x={498} y={28} width={146} height={76} />
    <Box name="box_sq" at={[446, 0, 214, 130]} visible={false}>
      <Button name="btn_jj" skin="small_blue" label="拒绝" at={[0, 28, 98, 76]} />
      <Button name="btn_tg" skin="small_green" label="同意" at={[104, 28, 98, 76]} />
    </Box>
  </View>
);
