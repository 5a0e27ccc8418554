/*
 * Lays out a player's record as one fixed card: icon, name, sales and player at the top, then
 * three sections for the album, the tutors and the artists. Each section is a box of its own that
 * starts with a ground and places its parts from its own corner, so it can be moved whole. As laid
 * out, the sections stand 16 apart: the album box ends at 278 + 204 = 482 and the tutors start at
 * 498.
 */
import {
  Album,
  ArtistSlot,
  Box,
  CloseButton,
  Image,
  Label,
  Page,
  RecordIcon,
  Ribbon,
  Sheet,
  VipBadge,
} from '../kit';

/**
 * Ends at y 42, so the rows below must start lower; the tutors begin at 50 and the artists at 56.
 */
const heading = (text: string) => <Label look="soft" text={text} at={[20, 6, 200, 36]} />;
/**
 * The height must repeat that of the section's box, and the call comes first there so that the
 * other parts are drawn over it.
 */
const ground = (height: number) => <Image skin="ui/tongyong/inset.png" at={[0, 0, 552, height]} />;

/** A record of another player. The game puts the parts that there are below each other. */
export default (
  <Page>
    <Box name="box_card" at={[50, 150, 620, 976]}>
      <Sheet name="img_sheet" at={[0, 0, 620, 976]} />
      <Ribbon title="唱 片 档 案" y={-34} centerX={0} />
      <CloseButton x={564} y={-22} />
      <RecordIcon name="view_cp" size={170} at={[34, 84]} />
      <Label name="lab_name" look="heading" at={[226, 84, 300, 48]} sample="夏天的风" />
      <Image name="img_state" skin="ui/tongyong/item_pingduan5.png" at={[484, 88]} />
      <Label name="lab_sale" look="price" at={[226, 138, 360, 42]} sample="最高销量：128.5万" />
      <VipBadge name="view_vip" at={[226, 196]} />
      <Label name="lab_player" at={[332, 194, 254, 44]} sample="橙子娱乐" />
      <Box name="box_album" at={[34, 278, 552, 204]}>
        {ground(204)}
        <Album name="view_album" size={160} at={[22, 26]} />
        <Label name="lab_record" look="soft" fontSize={24} at={[206, 16, 326, 36]} sample="夏天的风" />
        <Label name="lab_album" look="heading" fontSize={28} at={[206, 52, 326, 42]} sample="四季" />
        <Label
          name="lab_introduce"
          look="soft"
          fontSize={24}
          wordWrap
          valign="top"
          at={[206, 98, 326, 92]}
          sample="从春天唱到冬天。"
        />
      </Box>
      <Box name="box_tutor" at={[34, 498, 552, 178]}>
        {ground(178)}
        {heading('录制导师')}
        {[0, 1, 2].map((i) => (
          <Box name={`box_ds${i}`} at={[98 + 128 * i, 50, 110, 110]}>
            <Image skin="ui/tongyong/head.png" at={[0, 0]} />
            <Image name={`img_ds${i}`} skin="ui/icon/daoshi_1.png" at={[9, 8, 92, 92]} />
          </Box>
        ))}
      </Box>
      <Box name="box_star" at={[34, 692, 552, 210]}>
        {ground(210)}
        {heading('录制艺人')}
        {[0, 1, 2, 3, 4].map((i) => (
          <ArtistSlot name={`view_star${i}`} size={96} at={[16 + 106 * i, 56]} />
        ))}
      </Box>
    </Box>
  </Page>
);
