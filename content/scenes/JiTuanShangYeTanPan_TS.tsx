import { Box, Button, Image, Inset, Label, Popup } from '../kit';

/** The hand is lost: another try has its price. */
export default (
  <Popup title="谈判失败" close="none">
    <Box height={360}>
      <Box name="box_con" at={[0, 0, 552, 250]}>
        <Inset at={[0, 0, 552, 210]}>
          <Image skin="ui/tongyong/card.png" at={[24, 32, 140, 146]} />
          <Image name="image_cost" skin="ui/icon/item_1.png" at={[44, 38, 100, 100]} />
          <Label name="label_num" look="number" align="center" at={[34, 134, 120, 36]} sample="x30" />
          <Label
            valign="top"
            wordWrap
            leading={6}
            text="这一局谈输了……改个运气，就可以接着谈下去！"
            at={[186, 34, 344, 90]}
          />
          <Label look="soft" text="改运花费" at={[186, 132, 110, 44]} />
          <Box at={[296, 132, 130, 44]}>
            <Label
              night={[0, 0, 130, 44]}
              name="label_price"
              align="center"
              at={[10, 0, 110, 42]}
              sample="30"
            />
          </Box>
        </Inset>
      </Box>
      <Label
        name="lab_end"
        fontSize={30}
        align="center"
        wordWrap
        leading={8}
        text="确定要结束谈判，直接领取当前的累计奖励吗？"
        at={[40, 30, 472, 150]}
        visible={false}
      />
      <Button name="btn_close_state" label="放 弃" skin="secondary" at={[30, 246]} />
      <Button name="btn_buy" label="改 运" skin="green" at={[302, 246]} />
      <Button name="btn_return" label="返 回" skin="secondary" at={[30, 246]} visible={false} />
      <Button name="btn_sure" label="确 定" at={[302, 246]} visible={false} />
    </Box>
  </Popup>
);
