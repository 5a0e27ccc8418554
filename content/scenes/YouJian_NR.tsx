/*
 * Lays out one opened mail, with its subject, text, date, attachments and a delete button placed
 * at fixed heights in a box of 572 by 640. Making one part taller means moving those below it by
 * hand.
 */
import { Box, Button, Image, ItemCell, Label, Popup, RichText, View } from '../kit';

/**
 * Places count from 0 and stand 88 apart, 80 for the tile and 8 between; a seventh would start at
 * 528, outside the 519 wide row. The number also names the tile's view, which tells apart the
 * equally named parts inside.
 */
const attachments = [0, 1, 2, 3, 4, 5];

/** One thing that came with the mail, stamped once the player has it. */
const Attachment = ({ place }: { place: number }) => (
  <View name={`view_${place}`} at={[88 * place, 0, 80, 80]}>
    <ItemCell name="view_item" size={80} at={[0, 0]} />
    <Image name="image_shade" skin="ui/tongyong/veil.png" at={[0, 0, 80, 80]} alpha={0.45} visible={false} />
    <Image name="image_got" skin="ui/tongyong/tu_gou.png" at={[12, 12, 56, 56]} visible={false} />
  </View>
);

export default (
  <Popup title="邮 件" width={640} close="backdrop">
    <Box width={572} height={640}>
      <Label
        name="lb_zhuti"
        look="heading"
        fontSize={34}
        align="center"
        at={[0, 0, 572, 52]}
        sample="海外发行排行奖励"
      />
      <Image skin="ui/tongyong/inset.png" at={[0, 62, 572, 300]} />
      <RichText
        name="lb_neirong"
        fontSize={28}
        leading={8}
        wordWrap
        valign="top"
        at={[26, 82, 520, 260]}
        sample="恭喜您在本周的海外销量排行中获得第1名！奖励已经随信附上。"
      />
      <Label
        name="lb_time"
        look="soft"
        fontSize={26}
        align="right"
        at={[26, 377, 520, 40]}
        sample="2026年12月31日"
      />
      <Box name="img_jl" at={[0, 424, 572, 110]}>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 572, 110]} />
        <Box name="box_reward" width={519} height={80} centerX={0} y={14}>
          {attachments.map((place) => (
            <Attachment place={place} />
          ))}
        </Box>
      </Box>
      <Button name="btn_delete" label="删除" at={[176, 548]} />
    </Box>
  </Popup>
);
