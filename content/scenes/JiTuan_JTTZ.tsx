import { Body, Button, Counter, Image, Label, List, MoneyBar, Screen } from '../kit';

/** Members invest in their guild. */
export default (
  <Screen title="商会投资" background="ui/jituan/bg_guild.jpg" money={<MoneyBar at={[16, 8]} />}>
    <Body>
      <Image skin="ui/tongyong/window.png" at={[14, 184, 692, 250]} />
      <Image name="image_logo" skin="ui/groupIcon/jt_logo1.png" at={[34, 204, 124, 124]} />
      <Label name="label_name" look="heading" at={[174, 200, 290, 50]} sample="星河商会" />
      <Image skin="ui/icon/item_71.png" at={[172, 256, 48, 48]} />
      <Label look="soft" text="商会资金" at={[228, 258, 104, 44]} />
      <Label name="label_fund" look="price" at={[336, 258, 130, 44]} sample="6万" />
      <Image skin="ui/icon/item_10.png" at={[172, 310, 48, 48]} />
      <Label look="soft" text="个人贡献" at={[228, 312, 104, 44]} />
      <Label name="label_gx" look="price" at={[336, 312, 130, 44]} sample="8000" />
      <Counter name="box_item" icon="ui/icon/wp_bank.png" label="label_item" add at={[488, 212]} sample="1" />
      <Button name="btn_tip" skin="help" at={[608, 284]} />
      <Label
        night={[40, 372, 640, 44]}
        name="label_count"
        fontSize={26}
        align="center"
        at={[40, 372, 640, 42]}
        sample="今日剩余次数:5/5次"
      />
      <List
        name="list"
        cell="component.JiTuanT_JTTZUI"
        columns={1}
        gap={12}
        at={[20, 448, 680, 812]}
        top={448}
        bottom={20}
        sample={[1, 2, 3].map((i) => ({
          image_tz: `ui/jituan/tu_tz${i}.png`,
          image_tz1: `ui/jituan/tu_tz${i}_1.png`,
          image_tz2: `ui/jituan/tu_tz${i}_2.png`,
        }))}
      />
    </Body>
  </Screen>
);
