/*
 * Stacks one row per post, 136 apart, above a single button that confirms the choice; four rows
 * end at 544, just above the button at 556.
 */
import { Box, Button, Popup, View } from '../kit';

/**
 * Only index 1 is marked, which shows both looks of a row.
 */
const samples = [
  '会长：管理商会的一切事务',
  '副会长：审批申请、升级建筑、移除成员',
  '精英：审批入会申请',
  '成员',
].map((label_desc, i) => ({
  label_desc,
  image_post: `ui/jituan/jt_zw_${i + 1}.png`,
  image_select: { visible: i === 1 },
}));

/** Appoints a member. */
export default (
  <Popup title="职位任命" width={660}>
    <Box height={650}>
      {samples.map((sample, i) => (
        <View name={`view_post${i + 1}`} view="component.JiTuanT_ZWRMUI" at={[0, 136 * i]} sample={sample} />
      ))}
      <Button name="btn_sure" label="任命" at={[186, 556]} />
    </Box>
  </Popup>
);
