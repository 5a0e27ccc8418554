import { CloseArea, CloseHint, Digits, Image, Label, Page, Ribbon } from '../kit';

/** All four pieces of an artist have reached the next level of the master. */
export default (
  <Page>
    <CloseArea />
    <Image skin="ui/tongyong/rays.png" at={[30, 360, 660, 660]} alpha={0.7} />
    <Image skin="ui/tongyong/window.png" at={[100, 510, 520, 400]} />
    <Ribbon title="强 化 大 师" width={460} at={[130, 466]} />
    <Image skin="ui/icon/wp_trophy.png" at={[290, 580, 140, 140]} />
    <Label look="heading" fontSize={32} align="center" text="装备强化大师" at={[100, 730, 520, 50]} />
    <Digits name="font_lv" font="big" align="center" value="3" at={[100, 782, 520, 84]} />
    <CloseHint />
  </Page>
);
