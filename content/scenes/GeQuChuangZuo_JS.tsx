/*
 * Holds two results in the same place: box_robResult for a single robbery and box_list for
 * several, so one has to be hidden while the other shows. Within the first, box_win and box_fail
 * overlap from y 256 to 300 and take turns as well, with box_fail hidden at the start. The labels
 * label_none and label_nothing lie across the item cells and the list, so they are for the case
 * where those are empty.
 */
import { ArtistStars, Box, Button, CloseArea, CloseHint, Image, ItemCell, Label, List, Page } from '../kit';

/**
 * The button ignores the mouse, which leaves the surrounding box, img_0 or img_1, as the node to
 * listen on. The index also picks the look, pink for 0, and the name of the red mark. The icon
 * sticks out 16 to the left, so the second way, at x 350, begins at 334, still clear of the first
 * button's end at 300.
 */
const Way = ({ i, label, picture, x }: { i: number; label: string; picture: string; x: number }) => (
  <Box name={`img_${i}`} at={[x, 50, 210, 84]}>
    <Button
      label={label}
      skin={i === 0 ? 'pink' : 'secondary'}
      width={210}
      mouseEnabled={false}
      at={[0, 0]}
    />
    <Image skin={`ui/icon/wp_${picture}.png`} at={[-16, -12, 64, 64]} />
    <Image name={`img_red_${i}`} skin="ui/tongyong/tishi_5.png" at={[180, -6]} visible={false} />
  </Box>
);

/** How a robbery has ended, or what several have brought. */
export default (
  <Page>
    <CloseArea />
    <Image name="image_light" skin="ui/tongyong/rays.png" at={[60, 230, 600, 600]} />
    <Box name="box_robResult" at={[40, 420, 640, 440]}>
      <Image name="image_bg" skin="ui/tongyong/window.png" at={[0, 0, 640, 380]} />
      <Box name="box_win" at={[0, 0, 640, 300]}>
        <Image name="image_title" skin="ui/shengji/tu_shengli.png" at={[130, -110, 380, 150]} />
        <ArtistStars name="view_star" at={[235, 40]} />
        <Label text="本次收获" look="heading" align="center" at={[0, 92, 640, 56]} />
        {[0, 1, 2, 3].map((i) => (
          <ItemCell name={`view_item${i}`} size={104} at={[84 + 122 * i, 164]} />
        ))}
        <Label
          name="label_none"
          text="这次没有得到碎片"
          look="soft"
          fontSize={28}
          align="center"
          at={[0, 180, 640, 60]}
          visible={false}
        />
      </Box>
      <Box name="box_fail" at={[0, 256, 640, 150]} visible={false}>
        <Label text="提升能力，再来一次！" look="soft" align="center" at={[0, 0, 640, 44]} />
        <Way i={0} label="艺人培养" picture="microphone" x={90} />
        <Way i={1} label="员工培养" picture="office-worker" x={350} />
      </Box>
    </Box>
    <Box name="box_list" at={[40, 420, 640, 400]} sample={{ visible: false }}>
      <Image skin="ui/tongyong/window.png" at={[0, 0, 640, 380]} />
      <Image name="image_title1" skin="ui/shengji/tu_shengli.png" at={[130, -110, 380, 150]} />
      <Label text="本次收获" look="heading" align="center" at={[0, 52, 640, 56]} />
      <Box name="box_reward" at={[74, 122, 492, 190]}>
        <List name="list" cell="component.T_wpk2UI" columns={5} gap={14} at={[12, 0, 470, 184]} sample={5} />
      </Box>
      <Label
        name="label_nothing"
        text="这次没有得到碎片"
        look="soft"
        fontSize={28}
        align="center"
        at={[0, 170, 640, 60]}
        visible={false}
      />
      <Label name="txt_rank" look="soft" align="center" at={[0, 316, 640, 44]} sample="今日剩余次数：4/5" />
    </Box>
    <CloseHint />
  </Page>
);
