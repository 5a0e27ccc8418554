/*
 * Builds the ranking event as a row of tabs above three pages that fill the same area, 288 to
 * 1280. box_rank is shown at first, while box_buy and box_recharge start hidden, so a change of
 * tab means swapping which of the three is visible. The tab samples pick their pictures by number
 * and mark the first one as selected, in step with the page that is open. Both shop lists use the
 * same cell, and their rows start at 64, which in box_buy leaves room for the strip with the
 * remaining time.
 */
import { Body, Box, Button, Image, ItemCell, Label, List, MoneyBar, Screen } from '../kit';
import { rankHeading } from '../kit/rankings';

/**
 * One dark picture is stretched under several strips of text, from 410 by 46 behind the leader's
 * value to 692 by 64 behind the player's own rank.
 */
const night = 'ui/tongyong/night.png';
/**
 * One underlined, clickable label is made for each entry, named txt_path_0 to txt_path_3 by its
 * position here. The labels start 168 apart, so the last runs from 518 to 678 on a card 692 wide;
 * a fifth would fall outside it.
 */
const ways = ['录制唱片', '歌曲创作', '艺人招募', '特惠商店'];

/** The first place, with what it brings. */
const first = (
  <Box at={[14, 0, 692, 330]}>
    <Image skin="ui/tongyong/window.png" at={[0, 0, 692, 330]} />
    <Image skin="ui/tongyong/glow.png" at={[-10, 10, 280, 280]} />
    <Image name="image_ava" skin="ui/icon/lead_1.png" at={[22, 4, 220, 310]} />
    <Image skin="ui/tongyong/tu_top1.png" at={[258, 24, 64, 64]} />
    <Label name="txt_first_name" look="heading" fontSize={36} at={[334, 28, 330, 56]} sample="橙子娱乐" />
    <Box name="box_first_val" at={[258, 96, 410, 46]}>
      <Image skin={night} at={[0, 0, 410, 46]} />
      <Label
        name="txt_first_val"
        {...rankHeading}
        fontSize={28}
        at={[10, 0, 390, 46]}
        sample="总能力:128.6万"
      />
    </Box>
    <Box name="box_item" at={[262, 152, 394, 88]}>
      {[0, 1, 2, 3].map((i) => (
        <ItemCell name={`item_${i}`} size={88} at={[102 * i, 0]} />
      ))}
    </Box>
    <Label
      name="txt_time"
      look="soft"
      fontSize={24}
      wordWrap
      align="center"
      at={[252, 246, 424, 72]}
      sample="活动倒计时:05:30:12 （活动结束后通过邮件发放奖励）"
    />
  </Box>
);

/** What everybody can get, and where the player does better. */
const base = (
  <Box at={[14, 340, 692, 206]}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 692, 206]} />
    <Label look="heading" fontSize={28} text="基础奖励" at={[22, 8, 130, 42]} />
    <Label name="txt_con" look="price" fontSize={26} at={[158, 8, 330, 42]} sample="需企业总能力1万" />
    {[0, 1, 2].map((i) => (
      <ItemCell name={`view_base_item_${i}`} size={76} at={[24 + 90 * i, 54]} />
    ))}
    <Button name="btn_get" label="领 取" skin="green" at={[456, 40, 210, 86]} />
    <Image name="image_got" skin="ui/paihangbang/tu_ylq.png" at={[480, 38]} visible={false} />
    {ways.map((text, i) => (
      <Label
        name={`txt_path_${i}`}
        color="#2f76e0"
        fontSize={26}
        underline
        align="center"
        at={[14 + 168 * i, 134, 160, 72]}
        mouseEnabled
        sample={text}
      />
    ))}
  </Box>
);

/**
 * Stacks the ranking page from top to bottom in the box's own coordinates: first place to 330,
 * base reward to 546, column titles to 600, then the list and the player's own row. The list is
 * tied to both edges and takes up a change of height: 992 - 606 - 79 gives the 307 in its at, so
 * these numbers must change together. The two title boxes share one strip, and box_general_title
 * starts hidden; the strip's picture lies outside both and stays when they are swapped.
 */
const ranking = (
  <Box name="box_rank" at={[0, 288, 720, 992]} top={288} bottom={0} mouseThrough>
    {first}
    {base}
    <Image skin={night} at={[14, 556, 692, 44]} />
    <Box name="box_player_rank_title" at={[14, 556, 692, 44]}>
      <Label name="txt_player_title" {...rankHeading} fontSize={24} at={[100, 0, 300, 44]} sample="总能力" />
    </Box>
    <Box name="box_general_title" at={[14, 556, 692, 44]} visible={false}>
      <Label name="txt_title_type" {...rankHeading} fontSize={24} at={[100, 0, 300, 44]} sample="艺人能力" />
      <Label name="txt_title_num" {...rankHeading} fontSize={24} at={[446, 0, 232, 44]} sample="活动奖励" />
    </Box>
    <List
      name="list_rank"
      cell="activity.activity_c.QuanMinChongBangT_1UI"
      columns={1}
      gap={8}
      at={[14, 606, 692, 307]}
      top={606}
      bottom={79}
      hideScrollBar
      sample={6}
    />
    <Box at={[14, 922, 692, 64]} bottom={6}>
      <Image skin={night} at={[0, 0, 692, 64]} />
      <Label name="txt_my_rank" look="white" fontSize={28} at={[30, 4, 280, 56]} sample="我的排名：12" />
      <Label
        name="txt_my_val"
        {...rankHeading}
        align="right"
        fontSize={28}
        at={[310, 4, 352, 56]}
        sample="企业总能力：42.6万"
      />
    </Box>
  </Box>
);

/** The rankings of a server's first days, and their shop. */
export default (
  <Screen title="冲榜活动" money={<MoneyBar at={[16, 12]} />} background="ui/paihangbang/bg_gala.jpg">
    <Body>
      <List
        name="list_btn"
        cell="component.QuanMinChongBangT_3UI"
        rows={1}
        gap={8}
        at={[14, 184, 692, 96]}
        selectEnable
        sample={[12, 9, 11].map((tab, i) => ({
          img_icon: `ui/paihangbang/btn_${tab}.png`,
          img_sel: { visible: i === 0 },
          img_point: { visible: false },
        }))}
      />
      {ranking}
      <Box name="box_buy" at={[0, 288, 720, 992]} top={288} bottom={0} mouseThrough visible={false}>
        <Image skin={night} at={[14, 0, 692, 52]} />
        <Label
          name="txt_buy_time"
          look="white"
          align="center"
          at={[24, 0, 672, 52]}
          sample="剩余时间：1天5时30分12秒"
        />
        <List
          name="list_gm"
          cell="component.QuanMinChongBangT_ZKSDUI"
          columns={1}
          gap={10}
          at={[14, 64, 692, 916]}
          top={64}
          bottom={12}
          hideScrollBar
          sample={6}
        />
      </Box>
      <Box name="box_recharge" at={[0, 288, 720, 992]} top={288} bottom={0} mouseThrough visible={false}>
        <List
          name="list_cz"
          cell="component.QuanMinChongBangT_ZKSDUI"
          columns={1}
          gap={10}
          at={[14, 64, 692, 916]}
          top={64}
          bottom={12}
          hideScrollBar
        />
      </Box>
    </Body>
  </Screen>
);
