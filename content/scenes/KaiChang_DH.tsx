/*
 * Stacks the scenes of the opening on one page, with later children drawn over earlier ones.
 * img_ma comes last, is visible from the start and takes the mouse, so the comic covers everything
 * until it is removed. Below it, the talk, the description, the answers and the form start hidden
 * and are shown as the story needs them. The box and the arrow of each text have animations of
 * their own, cx1 with jt1 and cx2 with jt2.
 */
import {
  Box,
  Button,
  Column,
  ContinueHint,
  Image,
  Input,
  Inset,
  Label,
  Page,
  Panel,
  RadioGroup,
  Ribbon,
  Row,
  Shade,
  Sheet,
} from '../kit';

/**
 * Builds the track names from the box, so enter('box_talk') moves box_talk.dy and box_talk.alpha.
 * The box rises from 60 below its place within a third of a second. The name is plain text, so the
 * compiler does not notice a misspelled one.
 */
const enter = (box: string) =>
  ({
    fps: 30,
    tracks: { [`${box}.dy`]: { 0: 60, 10: [0, 'backOut'] }, [`${box}.alpha`]: { 0: 0, 6: 1 } },
  }) as const;

/**
 * Dips the arrow by 10 and returns it to 0 in 0.8 seconds, so repeats join smoothly. Each arrow is
 * a child of its text box and also follows that box's entrance.
 */
const nod = (arrow: string) =>
  ({
    fps: 30,
    tracks: { [`${arrow}.dy`]: { 0: 0, 12: [10, 'sineInOut'], 24: [0, 'sineInOut'] } },
  }) as const;

/**
 * The seal is fully opaque at frame 5, before it lands at 7, and then gives a small bounce.
 * image_zhang starts invisible and no track changes that, so it has to be made visible for this to
 * be seen.
 */
const stamp = {
  fps: 30,
  tracks: {
    'image_zhang.scale': { 0: 2.4, 7: [1, 'sineIn'], 10: 1.08, 13: 1 },
    'image_zhang.alpha': { 0: 0, 5: 1 },
  },
} as const;

/**
 * Reaches 160 beyond the 1280 design height at both top and bottom, for taller screens. Children
 * of box_desc count from that raised edge: its window at 1090 appears at 930 and ends at 1160,
 * level with box_talk.
 */
const whole = { at: [0, -160, 720, 1600] } as const;

/** The opening: a comic, the way to the company, a talk, and the form that founds it. */
export default (
  <Page
    background="ui/kaichang/tu_bj.jpg"
    animations={{
      cx1: enter('box_talk'),
      jt1: nod('img_jt1'),
      cx2: enter('box_desc'),
      jt2: nod('img_jt2'),
      zhang: stamp,
    }}
  >
    <Image name="image_two" skin="ui/kaichang/tu_dating.jpg" {...whole} visible={false} />
    <Box name="box_root" at={[0, 0, 720, 1280]}>
      <Box name="box_figure" at={[0, 0, 720, 1280]} />
      <Shade name="image_mask" alpha={0.45} visible={false} />
      <Box name="box_sj" at={[110, 330, 500, 440]} visible={false}>
        <Image skin="ui/kaichang/tu_gongsi.png" at={[0, 0, 500, 440]} />
      </Box>
      <Box name="box_desc" {...whole} mouseEnabled visible={false}>
        <Image skin="ui/tongyong/window.png" at={[40, 1090, 640, 230]} />
        <Label name="lab_typer1" fontSize={28} leading={8} valign="top" wordWrap at={[80, 1126, 560, 160]} />
        <Image name="img_jt2" skin="ui/tongyong/tu_xia.png" at={[616, 1264]} />
      </Box>
      <ContinueHint name="txt_continue" />
      <Panel name="panel_btn" at={[168, 316, 384, 330]} elasticDistance={0} visible={false}>
        {['第一个回答', '第二个回答', '第三个回答'].map((label, i) => (
          <Button
            name={`btn${i}`}
            skin="secondary"
            label={label}
            labelSize={28}
            at={[8, 10 + 106 * i, 368, 88]}
            anchorX={0.5}
          />
        ))}
      </Panel>
      <Box name="box_talk" at={[30, 850, 660, 310]} visible={false}>
        <Image name="img_head" skin="ui/icon/npc_5.png" at={[24, -190, 236, 236]} />
        <Image name="image_talk" skin="ui/tongyong/window.png" at={[0, 40, 660, 270]} mouseEnabled />
        <Label name="lb_name" look="heading" at={[44, 66, 400, 44]} sample="秘书小甜" />
        <Label
          name="lab_typer"
          fontSize={28}
          leading={8}
          valign="top"
          wordWrap
          at={[44, 124, 572, 150]}
          sample="董事长，您可算来了！大家都在等您。"
        />
        <Image name="img_jt1" skin="ui/tongyong/tu_xia.png" at={[594, 250]} />
      </Box>
      <Box name="box_name" at={[50, 270, 620, 720]} middle visible={false}>
        <Sheet />
        <Ribbon title="董事长登记表" at={[98, -34]} />
        <Column at={[40, 96, 540, 590]} gap={22} align="stretch">
          <Row gap={30}>
            <Inset padding={8}>
              <Image name="imgae_head" skin="ui/icon/lead_1.png" width={200} height={200} />
            </Inset>
            <Column gap={18} grow>
              <Label look="heading" text="性别" />
              <RadioGroup name="group" labels={['先生', '女士']} selectedIndex={0} space={10} width={290} />
            </Column>
          </Row>
          <Label look="heading" text="董事长姓名" />
          <Row gap={14}>
            <Input name="txt_name" maxChars={8} grow sample="林星辰" />
            <Button name="btn_random" skin="ui/kaichang/btn_touzi.png" width={76} height={76} />
          </Row>
          <Row gap={12}>
            <Label look="heading" text="注册资金" />
            <Image skin="ui/icon/item_19.png" width={44} height={44} />
            <Label name="txt_num" look="price" width={160} sample="10000" />
          </Row>
          <Row justify="center" margin={[24, 0, 0, 0]}>
            <Button name="btn_sure" label="确 认" width={260} />
          </Row>
        </Column>
        <Image
          name="image_zhang"
          skin="ui/kaichang/tu_zhang.png"
          at={[430, 490, 170, 170]}
          middle
          visible={false}
        />
      </Box>
    </Box>
    <Image name="img_ma" skin="ui/manhua/1.jpg" {...whole} mouseEnabled />
  </Page>
);
