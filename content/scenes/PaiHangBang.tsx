/*
 * Combines a row of ranking tabs, the list of places and a fixed strip with the player's own
 * standing. In the strip, box_guild, box_record and box_person overlap on the right; only
 * box_record starts visible, so changing the kind of ranking means swapping which one is shown.
 */
import { Box, Image, Label, List, RecordIcon, Screen } from '../kit';
import { Empty } from '../kit/empty';
import { rankSamples } from '../kit/rankings';

/**
 * Heading, element name and placeholder value for each column. Columns are spaced 134 apart by
 * index, so the values stand under their headings at 0, 134 and 268.
 */
const guildColumns = [
  ['商会名称', 'txt_guild', '星光联盟'],
  ['商会能力', 'txt_guild_force', '能力:128万'],
  ['商会人数', 'txt_guild_members', '25'],
] as const;
/**
 * Made once when the module loads and used as placeholder rows only.
 */
const places = rankSamples(5);

/** How the player himself stands. */
const own = (
  <Box name="box_bottom" at={[0, 1100, 720, 180]}>
    <Label
      night={[14, 0, 692, 160]}
      name="txt_title"
      color="#ffe27a"
      fontSize={26}
      at={[40, 10, 240, 44]}
      sample="唱片销量"
    />
    <Label look="white" text="我的排名" fontSize={26} at={[40, 56, 130, 44]} />
    <Label name="txt_rank" look="white" color="#ffe27a" fontSize={34} at={[170, 54, 160, 48]} sample="12" />
    <Label name="txt_val" look="white" fontSize={28} at={[40, 102, 300, 44]} sample="销量:128.5万" />
    <Box name="box_guild" at={[296, 14, 396, 132]} visible={false}>
      {guildColumns.map(([title, name, sample], i) => (
        <>
          <Label look="white" color="#ffe27a" text={title} at={[134 * i, 18, 130, 40]} />
          <Label name={name} look="white" at={[134 * i, 64, 130, 44]} sample={sample} />
        </>
      ))}
    </Box>
    <Box name="box_record" at={[372, 14, 320, 132]}>
      <RecordIcon name="view_cp" size={110} at={[0, 10]} />
      <Label name="txt_record" look="white" fontSize={26} at={[124, 44, 190, 44]} sample="夏天的风" />
    </Box>
    <Box name="box_person" at={[372, 14, 320, 132]} visible={false}>
      <Image name="image_head" skin="ui/icon/star_15.png" at={[4, 10, 110, 110]} />
      <Label name="txt_person" look="white" fontSize={26} at={[124, 44, 190, 44]} sample="洛依依" />
    </Box>
  </Box>
);

/**
 * The list's `at` and its margins agree at a height of 1280: 344 + 740 = 1084 = 1280 - 196. The
 * lower margin keeps rows clear of the player's strip, which begins at 1100, so both must change
 * together. Nine sample tabs in five columns fill two rows, with the first one selected.
 */
export default (
  <Screen title="排 行 榜" background="ui/tongyong/bg_stage.jpg">
    <Box name="box_body" at={[0, 0, 720, 1280]} mouseThrough>
      <List
        name="list_tab"
        cell="component.PaiHangBangT_1UI"
        columns={5}
        gap={5}
        at={[14, 180, 692, 154]}
        sample={[0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) => ({
          image_tab: `ui/paihangbang/btn_${i}.png`,
          image_sel: { visible: i === 0 },
        }))}
      />
      <List
        name="list"
        cell="component.PaiHangBangT_2UI"
        columns={1}
        gap={10}
        at={[14, 344, 692, 740]}
        top={344}
        bottom={196}
        sample={places}
      />
      <Empty title="还没有人上榜" hint="快来争当第一名" at={[14, 440, 692, 300]} />
    </Box>
    {own}
  </Screen>
);
