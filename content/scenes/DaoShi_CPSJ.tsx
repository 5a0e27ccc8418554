/*
 * Builds two forms of the same window over one another, one for levels and one for stages. Part
 * draws what they share and adds its tail to the names, so the same control is list_sj in one and
 * list_jj in the other. Both parts take up the same area and only sj starts visible, so a change
 * of tab has to hide one and show the other. The children passed to Part hold what differs: level
 * and value labels for sj, two rows of gems for jj.
 */
import { Box, Button, Image, Label, List, ProgressBar, Tabs, View, Window } from '../kit';
import { Collection, collectionSamples, Value } from '../kit/collection';
import { Empty } from '../kit/tutor';

/** The gems of the stages. */
const Stages = ({ name, x }: { name: string; x: number }) => (
  <View name={name} at={[x, 0, 150, 32]}>
    {[0, 1, 2, 3, 4].map((i) => (
      <Image skin="ui/icon/wp_gem-stone.png" gray alpha={0.3} at={[30 * i, 0, 32, 32]} />
    ))}
    {[0, 1, 2, 3, 4].map((i) => (
      <Image name={`image_jj${i}`} skin="ui/icon/wp_gem-stone.png" at={[30 * i, 0, 32, 32]} />
    ))}
  </View>
);

/**
 * Both parts point from old to new with this picture. In sj it is centred at y 122, midway between
 * the level row and the value row, so one arrow serves both. In jj it stands between two Stages,
 * each of which draws five faint gray gems and then five named ones at the same spots: hiding
 * image_jj3 and image_jj4 leaves three bright gems and two gray ones.
 */
const arrow = 'ui/tongyong/tu_you.png';

/** What the two tabs have in common: the collection, and what it can be fed with. */
const Part = ({ tail, children }: { tail: 'sj' | 'jj'; children: any }) => (
  <Box name={`box_${tail}`} at={[34, 158, 620, 890]} visible={tail === 'sj'}>
    <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 262]} />
    <Collection name={`view_cp_${tail}`} size={160} at={[20, 22]} />
    <Label
      name={`txt_name_${tail}`}
      look="heading"
      fontSize={32}
      at={[200, 16, 400, 48]}
      sample="百年小提琴"
    />
    {children}
    <Value tail={`_${tail}`} at={[200, 128]} look="price" width={110} sample="+1250" />
    <ProgressBar name={`pro_${tail}`} tone="green" value={0.4} at={[20, 200, 580, 42]} />
    <Label
      name={`txt_pro_${tail}`}
      look="white"
      fontSize={24}
      align="center"
      at={[20, 199, 580, 42]}
      sample="120/300"
    />
    <Label
      name={`txt_tip_${tail}`}
      look="soft"
      align="center"
      at={[0, 266, 620, 44]}
      sample="请选择作为作为升级材料的藏品"
    />
    <Image skin="ui/tongyong/inset.png" at={[0, 312, 620, 462]} />
    <List
      name={`list_${tail}`}
      cell="component.DaoShiT_DSCPUI"
      columns={5}
      gap={8}
      at={[14, 326, 592, 434]}
      sample={collectionSamples}
    />
    <Empty link name={`view_empty_${tail}`} at={[60, 384]} />
    <Button name={`btn_${tail}_yjxz`} label="一键选择" skin="secondary" middle at={[40, 790, 250, 92]} />
    <Button name={`btn_${tail}_use`} label="确定" middle at={[330, 790, 250, 92]} />
  </Box>
);

/** Feeds a collection with others: for levels, or for stages with copies of itself. */
export default (
  <Window title="藏 品 强 化" padding={0}>
    <Box width={688} height={1072}>
      <Box name="box_tab" at={[134, 76, 420, 72]}>
        <Tabs name="btn_tab" labels={['升级', '升阶']} at={[0, 0, 420, 72]} />
      </Box>
      <Part tail="sj">
        <Label name="txt_lv" look="price" fontSize={28} at={[200, 74, 130, 44]} sample="LV:12" />
        <Image name="image_arrow_sj" skin={arrow} at={[352, 102, 40, 40]} />
        <Label name="txt_newlv" look="good" fontSize={30} at={[416, 72, 150, 48]} sample="LV:15" />
        <Label name="txt_new_sj" look="good" fontSize={30} at={[416, 124, 184, 48]} sample="+1480" />
      </Part>
      <Part tail="jj">
        <Box name="box_now" at={[200, 82, 150, 32]}>
          <Stages name="view_old" x={0} />
        </Box>
        <Box name="box_new" at={[366, 76, 240, 96]}>
          <Image skin={arrow} at={[0, 20, 40, 40]} />
          <Stages name="view_new" x={66} />
          <Image name="image_new_jj" skin="ui/tongyong/item_3.png" at={[66, 50, 40, 40]} />
          <Label name="txt_new_jj" look="good" fontSize={28} at={[112, 48, 126, 44]} sample="+1480" />
        </Box>
      </Part>
    </Box>
  </Window>
);
