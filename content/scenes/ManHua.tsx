import { Background, Button, CloseHint, Image, Page } from '../kit';

/** Up to four panels of a comic. */
export default (
  <Page>
    <Background skin="ui/tongyong/bg_night.jpg" />
    {[0, 1, 2, 3].map((i) => (
      <Image name={`img_${i}`} skin={`ui/manhua/1_${i + 1}.jpg`} at={[37, 40 + 290 * i, 645, 280]} />
    ))}
    <CloseHint text="点击空白处继续" />
    <Button name="btn_click" skin="ui/tongyong/clear.png" at={[0, -160, 720, 1600]} />
  </Page>
);
