/*
 * Lets the player pick a record from a three-column list, under four tabs that each pair two
 * genres, and confirm with one button. The list and the notice for an empty list share the same
 * inset and overlap, and the notice starts hidden.
 */
import { Box, Button, Image, Inset, Label, List, Row, TabButton, View, Window } from '../kit';

/**
 * The index numbers the tab, its tag and the tag's label together, from item0 to item3. Tabs step
 * by 156 and are 148 wide, so the fourth ends at 616; a fifth would start at 624. The tag's offset
 * of 36 centres its 76 width on the tab.
 */
const pairs = ['古风、ACG', '民谣、嘻哈', '摇滚、舞曲', '流行、R&B'];

/** Which record shall come up when songs are written. */
export default (
  <Window title="添 加 唱 片">
    <Box name="box_pairs" height={112}>
      {pairs.map((label, i) => [
        <TabButton name={`item${i}`} label={label} labelSize={24} at={[156 * i, 34, 148, 76]} />,
        <Box name={`box_pj${i}`} at={[156 * i + 36, 0, 76, 36]} mouseThrough>
          <Image skin="ui/tongyong/tag.png" at={[0, 0, 76, 36]} />
          <Label
            name={`label_pj${i}`}
            look="white"
            fontSize={22}
            text="评奖"
            align="center"
            at={[0, 0, 76, 32]}
          />
        </Box>,
      ])}
      <Image name="image_pj" skin="ui/luzhi_jtcp/tu_tj.png" at={[140, 22, 36, 36]} />
    </Box>
    <Row justify="center" gap={14}>
      <Image name="image_tj" skin="ui/luzhi_jtcp/tu_tj.png" width={44} height={44} />
      <Label name="txt_ability" look="price" width={480} sample="曲风艺人能力总值：12.8万" />
    </Row>
    <Inset grow flow="stack">
      <List
        name="list"
        cell="component.LuZhi2T_TJCPUI"
        columns={3}
        gap={12}
        at={[14, 14, 592, 612]}
        sample={9}
      />
      <View name="view_empty" at={[0, 200, 620, 200]} visible={false}>
        <Label name="label_tips1" look="heading" text="暂无唱片" align="center" at={[0, 40, 620, 50]} />
        <Label
          name="label_tips2"
          look="soft"
          text="先去录制更多SR以上的唱片吧"
          align="center"
          at={[0, 94, 620, 44]}
        />
      </View>
    </Inset>
    <Row justify="center">
      <Button name="btn_add" label="添 加" />
    </Row>
  </Window>
);
