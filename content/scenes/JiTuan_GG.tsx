import { Box, Button, Popup, TextArea } from '../kit';

/** The notice of the guild, which its chairman can change here. */
export default (
  <Popup title="商会公告" width={640}>
    <Box height={420}>
      <TextArea
        name="input_notice"
        fontSize={30}
        maxChars={50}
        at={[0, 0, 572, 300]}
        sample="每天记得投资和签到哦，周末一起参加商会战！"
      />
      <Button name="btn_sure" label="确 定" at={[176, 330]} />
    </Box>
  </Popup>
);
