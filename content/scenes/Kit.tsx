/*
 * Lays out one tall demo page from top to bottom: buttons and tabs first, then a card with inputs,
 * bars and rich text, then scrolling lists and a panel, and last a mix of slots, digits and
 * ribbons. The tree is a single constant element, built when the module loads, so it holds no
 * state and handles no events. Names are given to a part of the pieces; the small and icon buttons
 * go without. Pieces that need content get it through sample, text, value or labels, and the two
 * lists draw on the same items array, so a change to that array shows in both.
 */
import {
  ArtistLine,
  ArtistSlot,
  Badge,
  Button,
  Card,
  CheckBox,
  Column,
  CompanyBadge,
  Digits,
  Divider,
  HeadAndName,
  Icon,
  Input,
  Inset,
  ItemCell,
  ItemStars,
  Label,
  List,
  MoneyBar,
  Page,
  Panel,
  ProgressBar,
  Radio,
  RadioGroup,
  RecordCard,
  RecordIcon,
  Ribbon,
  RichText,
  Row,
  Slider,
  TabButton,
  Tabs,
  VipBadge,
} from '../kit';

/**
 * Demo cells for the lists, numbered from zero while the picture files count from one, hence the +
 * 1 in both paths. The quality picture repeats after seven entries: i = 6 gives pzk_7 and i = 7
 * starts again at pzk_1. Counts grow by 7 from 3, so the last entry, i = 17, shows 122 and the
 * cells get one, two and three digits to display. Eighteen entries in four columns make five rows,
 * the last with two cells, which is more than one screenful for a list 168 high.
 */
const items = Array.from({ length: 18 }, (_, i) => ({
  img_quality: `ui/tongyong/pzk_${(i % 7) + 1}.png`,
  image_item: `ui/icon/item_${i + 1}.png`,
  label_count: `${i * 7 + 3}`,
}));

/**
 * Shared width for the four buttons in the first row: together they take 4 * 166 = 664, and
 * justify="between" spreads what is left into the gaps. It is spread last in each tag, so it would
 * override a width written before it.
 */
const wide = { width: 166 } as const;

/** Every piece of the kit in each of its states. */
export default (
  <Page background="ui/tongyong/bg_violet.jpg">
    <Column padding={[10, 14, 10, 14]} gap={8} height={1280}>
      <MoneyBar />
      <Row justify="between">
        <Button name="btn_main" label="主 要" {...wide} />
        <Button name="btn_other" label="次 要" skin="secondary" {...wide} />
        <Button name="btn_disabled" label="不可用" disabled {...wide} />
        <Button name="btn_gray" label="灰 色" skin="green" gray {...wide} />
      </Row>
      <Row justify="between">
        <Button label="领 取" skin="small" width={120} />
        <Button label="前 往" skin="small_blue" width={120} />
        <Button label="合 成" skin="small_green" width={120} />
        <Button skin="less" />
        <Button skin="add" />
        <Button skin="max" />
        <Button skin="help" />
      </Row>
      <Row justify="between">
        <Button skin="close" />
        <Button skin="prev" />
        <Button skin="next" />
        <Button skin="back" />
        <Button label="粉 色" skin="pink" width={150} />
        <TabButton label="已选" selected width={110} />
        <TabButton label="未选" width={110} />
      </Row>
      <Tabs name="tab_main" labels={['全部', '新到', '常用', '珍藏']} />
      <Card gap={8} padding={[12, 18, 16, 18]} align="stretch">
        <Row gap={14} justify="between">
          <Input name="input_name" prompt="请输入名字" width={240} />
          <CheckBox name="check_on" label="已选" selected width={112} />
          <CheckBox name="check_off" label="未选" width={112} />
          <Radio name="radio_one" label="单选" selected width={112} />
        </Row>
        <Row gap={14}>
          <ProgressBar name="bar_amber" value={0.7} grow />
          <ProgressBar name="bar_green" value={0.35} tone="green" grow />
          <Slider name="slider" value={0.5} grow />
        </Row>
        <Divider />
        <Row gap={12} justify="between">
          <RichText
            name="rich"
            innerHTML="恭喜<font color='#f07a12'>小糖果</font>获得<font color='#8a4be0'>金唱片</font>！"
            width={400}
            height={40}
          />
          <RadioGroup name="radio_group" labels={['男', '女']} selectedIndex={0} width={200} />
          <Badge />
        </Row>
      </Card>
      <Row gap={10} align="stretch">
        <Inset padding={10}>
          <List name="list_down" cell="component.T_wpk2UI" columns={4} gap={8} height={168} sample={items} />
        </Inset>
        <Column grow gap={8}>
          <List
            name="list_across"
            cell="component.T_wpk2UI"
            direction="horizontal"
            gap={8}
            height={80}
            sample={items}
          />
          <Panel name="panel" direction="vertical" height={90}>
            <Label
              wordWrap
              look="white"
              text="可以滚动的一段长文字：签约艺人、录制唱片、举办演唱会，把公司做大做强，登上金曲榜的榜首！"
              width={300}
            />
          </Panel>
        </Column>
      </Row>
      <Card flow="row" justify="between" align="start" padding={[10, 16, 8, 16]}>
        <ArtistSlot name="slot_artist" sample={{ image_frame: 'ui/tongyong/wpk_1_5.png' }} />
        <RecordIcon name="icon_record" sample={{ img_quality: 'ui/tongyong/pzk_cp3.png' }} />
        <RecordCard name="card_record" sample={{ image_quality: 'ui/luzhi_tongyong/pzk_cp6.png' }} />
        <HeadAndName name="head" />
        <CompanyBadge name="badge" />
      </Card>
      <Row justify="between">
        <ItemStars />
        <Digits value="1234567890" align="center" width={260} height={47} />
        <Digits font="lv" value="28" width={60} height={39} />
        <VipBadge />
      </Row>
      <Row justify="between">
        <Ribbon title="标 题" width={320} />
        <ArtistLine />
        <Icon picture="trophy" size={72} />
        <ItemCell size={64} />
      </Row>
    </Column>
  </Page>
);
