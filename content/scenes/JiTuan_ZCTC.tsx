import { Box, List, Popup } from '../kit';

/** All policies of the guild at one glance. */
export default (
  <Popup title="商会政策" width={680} close="button">
    <Box name="box_root" height={780}>
      <List
        name="list"
        cell="component.JiTuanT_ZCTCUI"
        columns={1}
        gap={8}
        at={[0, 0, 612, 780]}
        sample={['投资补贴', '内部折扣', '出勤奖励', '通告津贴', '红包加码'].map((label_name, i) => ({
          label_name,
          image_icon: `ui/jituan/tu_zc${i + 1}.png`,
          image_state: { visible: i === 0 },
          btn_go: { visible: i === 1 || i === 2 },
          label_state: { visible: i > 2 },
        }))}
      />
    </Box>
  </Popup>
);
