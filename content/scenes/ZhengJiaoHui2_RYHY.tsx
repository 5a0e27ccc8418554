/*
 * Lays out a ranking of companies by worth: a row of four column headings, the list under it and a
 * footer with the player's own worth, rank and bonus. The list runs from y 254 to 1104, and its
 * bottom distance of 176 gives the same edge on a 1280 high page, so both must change together.
 * The footer begins at 1114 and sits outside the body.
 */
import { Body, Box, Image, Label, List, RichText, Screen } from '../kit';
import { rankHeading, rankSamples } from '../kit/rankings';
import { NoStocks } from '../kit/stocks';

/**
 * Built once when the module loads and handed to the list as its sample, where most other lists
 * here give a plain count.
 */
const places = rankSamples(6);

/** The companies that are worth most. */
export default (
  <Screen title="荣 誉 会 员" background="ui/zhengjiaohui2/bg_tower.jpg">
    <Body>
      <Label night={[14, 186, 692, 56]} {...rankHeading} text="排名" at={[20, 188, 90, 50]} />
      <Label {...rankHeading} text="公司" at={[210, 188, 190, 50]} />
      <Label {...rankHeading} text="市值" at={[408, 188, 150, 50]} />
      <Label {...rankHeading} text="加成" at={[566, 188, 124, 50]} />
      <List
        name="list"
        cell="component.ZhengJiaoHui2T_RYHYUI"
        columns={1}
        gap={10}
        at={[14, 254, 692, 850]}
        top={254}
        bottom={176}
        hideScrollBar
        sample={places}
      />
      <NoStocks title="还没有公司上榜" at={[14, 440, 692, 300]} />
    </Body>
    <Box name="box_bottom" at={[0, 1114, 720, 166]}>
      <Image skin="ui/tongyong/window.png" at={[14, 0, 692, 152]} />
      <Label name="label_value" fontSize={28} at={[44, 20, 330, 54]} sample="企业估值：12.8万" />
      <Label name="label_rank" fontSize={28} align="right" at={[380, 20, 296, 54]} sample="我的排名：12" />
      <RichText
        night={[34, 80, 652, 54]}
        name="label_add"
        align="center"
        at={[50, 82, 620, 50]}
        sample="获得特权：市值提升效果+12%"
      />
    </Box>
  </Screen>
);
