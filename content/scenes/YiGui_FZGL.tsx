import { Box, Button, Image, Label, Popup, RichText, TutorSkill } from '../kit';

/** What the whole wardrobe of an artist adds. */
export default (
  <Popup title="造 型 总 览" close="none">
    <Box height={560}>
      <Box name="box_acts" at={[0, -160, 552, 610]}>
        <Box name="box_act_0" at={[0, 160, 552, 150]}>
          <Image skin="ui/tongyong/card.png" at={[0, 0, 552, 146]} />
          <TutorSkill name="image_skill" size={92} at={[16, 24]} />
          <Label name="txt_skill_name" fontSize={28} at={[124, 12, 190, 44]} sample="星光共鸣" />
          <Label
            name="txt_skill_active"
            look="good"
            fontSize={24}
            align="right"
            at={[310, 12, 226, 44]}
            sample="获得星光礼服后解锁"
          />
          <RichText
            name="txt_skill_desc"
            look="soft"
            at={[124, 58, 412, 76]}
            sample="效果：演唱专属唱片时，全属性加成+8%"
          />
        </Box>
        <Box name="box_act_1" at={[0, 320, 552, 290]}>
          {[0, 1, 2, 3].map((i) => (
            <Box at={[0, 70 * i, 552, 62]}>
              <Image skin="ui/tongyong/inset.png" at={[0, 0, 552, 62]} />
              <Image name={`image_attr_${i}`} skin={`ui/tongyong/item_${i + 1}.png`} at={[16, 9, 44, 44]} />
              <Label name={`txt_attr_name_${i}`} at={[74, 10, 140, 42]} sample="声线" />
              <Label
                name={`txt_attr_${i}`}
                look="price"
                align="right"
                at={[220, 10, 314, 42]}
                sample="+100 + 5%"
              />
            </Box>
          ))}
        </Box>
      </Box>
      <Button name="btn_sure" label="确 定" at={[166, 466]} />
    </Box>
  </Popup>
);
