import { Box, Button, List, Popup } from '../kit';
import { Empty } from '../kit/empty';

/** What the guild does together. */
export default (
  <Popup title="商会活动" width={688}>
    <Box height={610}>
      <List
        name="list"
        cell="component.JiTuanHuoDongT_1UI"
        columns={1}
        gap={16}
        at={[-10, 4, 640, 596]}
        sample={2}
      />
      <Empty name="view_empty" title="暂无活动" at={[0, 160, 620, 280]} />
      <Button name="image_tip" skin="help" at={[-20, -96]} />
    </Box>
  </Popup>
);
