import { Box, Button, CloseHint, Image, Label, Page, ProgressBar } from '../kit';

const stations = ['32强', '16强', '8强', '半决赛', '决赛', '', ''];
/** The last two, for the places and the reward, share the end of the way. */
const at = (i: number) => 94 + 133 * Math.min(i, 4);

/** The ceremony: the way through the evening, and in the middle what is shown of it. */
export default (
  <Page background="ui/pingjiang/bg_gala.jpg">
    <Box name="box_view" at={[0, 0, 720, 1280]} mouseThrough />
    <Button name="box_nex" skin="ui/tongyong/clear.png" at={[0, -160, 720, 1600]} />
    <Box name="box_top" at={[0, 0, 720, 140]} mouseThrough>
      <Box name="box_bar" at={[0, 0, 720, 140]} mouseEnabled={false}>
        <Image skin="ui/tongyong/glass.png" at={[34, 18, 652, 112]} />
        <ProgressBar name="bar" value={0.5} at={[94, 40, 532, 30]} />
        {stations.slice(0, 5).map((name, i) => (
          <>
            <Image skin="ui/pingjiang/tu_jd1.png" at={[at(i) - 26, 28, 52, 52]} />
            <Label text={name} look="white" fontSize={24} align="center" at={[at(i) - 60, 84, 120, 36]} />
          </>
        ))}
        {stations.map((_, i) => (
          <Image
            name={`img_progress_${i}`}
            skin="ui/pingjiang/tu_jd2.png"
            at={[at(i) - 31, 23, 62, 62]}
            middle
            visible={i < 3}
          />
        ))}
      </Box>
    </Box>
    <Box name="box_bottom" at={[0, 1170, 720, 110]} mouseThrough>
      <CloseHint name="label_next" text="点击继续" y={34} mouseEnabled={false} />
      <Button name="btn_nex" skin="small_blue" label="下一阶段" width={176} at={[530, 16]} />
    </Box>
    <Box name="box_node" at={[0, 0, 720, 1280]} visible={false} />
  </Page>
);
