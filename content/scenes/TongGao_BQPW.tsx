import { Box, Button, CloseButton, Image, ItemCell, Label, Purchase, Window } from '../kit';

/** The judge of the period: whom he does not want to see, and what he gives. */
export default (
  <Window title="本 期 评 委" height={880} close="none">
    <Box width={620} height={760}>
      <Image skin="ui/tonggao/tu_pw.jpg" at={[0, 0, 620, 300]} />
      <Image skin="ui/tongyong/head.png" at={[24, 30, 240, 240]} />
      <Image name="image_tutor" skin="ui/icon/npc_3.png" at={[36, 42, 216, 216]} />
      <Label look="white" color="#ffe27a" fontSize={30} text="限制出场" at={[290, 34, 300, 46]} />
      <Label
        look="white"
        fontSize={24}
        wordWrap
        text="主属性为以下类型的导师，本期无法上阵"
        at={[290, 82, 300, 70]}
      />
      <Box at={[290, 164, 310, 74]}>
        {[0, 1, 2, 3, 4].map((i) => (
          <Image
            name={`image_limit${i}`}
            skin={`ui/tongyong/item_${i + 1}.png`}
            at={[62 * i, 6, 56, 56]}
            visible={i < 2}
          />
        ))}
      </Box>
      <Label look="heading" fontSize={28} text="评委奖励" align="center" at={[0, 314, 620, 46]} />
      <Image skin="ui/tongyong/inset.png" at={[100, 368, 420, 190]} />
      {['SR', 'SSR', 'SP'].map((rank, i) => (
        <>
          <ItemCell name={`view_reward${i}`} size={100} at={[130 + 130 * i, 386]} />
          <Label look="soft" align="center" text={`${rank}通告`} at={[120 + 130 * i, 496, 120, 44]} />
        </>
      ))}
      <Box name="box_refresh" at={[0, 572, 620, 84]}>
        <Purchase image="image_cost" label="label_cost" sample="20">
          <Button name="btn_refresh" skin="small_blue" label="更换评委" width={190} />
        </Purchase>
      </Box>
      <Button name="btn_sure" label="确 定" width={260} at={[180, 664]} />
      <CloseButton name="btn_close_1" x={598} y={-102} />
    </Box>
  </Window>
);
