import { Body, Box, Button, CloseButton, Image, ItemCell, Label, Page, Ribbon } from '../kit';
import { QuickChallenge } from '../kit/park';

/** A quiz show: which song is playing? */
export default (
  <Page background="ui/quweidati/bg_tv.jpg">
    <Body>
      <Box name="box_record" width={470} height={380} x={125} bottom={640}>
        <Image skin="ui/quweidati/tu_changji.png" at={[0, 0, 470, 380]} />
        <Image skin="ui/icon/wp_red-question-mark.png" at={[184, 144, 92, 92]} />
        <Image skin="ui/quweidati/tu_chang.png" at={[80, 40, 300, 300]} />
        <Image skin="ui/quweidati/tu_ba.png" at={[375, 16, 70, 250]} />
      </Box>
      <Box name="box_desc" width={640} height={110} x={40} bottom={506}>
        <Label
          night={[0, 0, 640, 110]}
          fontSize={28}
          align="center"
          wordWrap
          text={'听音乐，猜歌名！答得越快，分数越高。\n连续击败所有对手，赢取全部奖励！'}
          at={[16, 8, 608, 94]}
        />
      </Box>
      <Box name="box_award" width={620} height={160} x={50} bottom={334}>
        <Image skin="ui/tongyong/card.png" at={[0, 0, 620, 160]} />
        <Label look="heading" fontSize={28} text="可能获得" align="center" at={[20, 6, 580, 42]} />
        <Box name="box_reward" at={[38, 54, 544, 92]}>
          {[0, 1, 2, 3, 4].map((i) => (
            <ItemCell name={`grid${i}`} size={92} at={[113 * i, 0]} />
          ))}
        </Box>
      </Box>
      <Box name="box_start" width={340} height={142} x={190} bottom={172}>
        <Button name="btn_Start" label="开始竞猜" at={[10, 0, 320, 100]} labelSize={38} />
        <Label name="label_times" look="white" align="center" at={[10, 100, 320, 40]} sample="剩余次数：3" />
      </Box>
      <QuickChallenge bottom={84} />
    </Body>
    <Box name="box_top" at={[0, 0, 720, 176]} mouseThrough>
      <Button name="image_doubt" skin="help" at={[14, 44]} />
      <Ribbon title="猜歌达人" at={[170, 42]} width={380} />
      <CloseButton name="btn_back" at={[632, 44]} />
    </Box>
  </Page>
);
