import { Box, Button, Image, Label, Popup } from '../kit';
import { LineupPlace } from '../kit/lineups';

/** Five artists look for a venue by themselves. */
export default (
  <Popup title="快 速 演 出" width={688} padding={[84, 14, 36, 14]}>
    <Label look="soft" align="center" text="上阵五位艺人，自动前往收益最高的空闲场馆" wordWrap height={44} />
    <Box height={164}>
      <Box name="box_team" scale={0.94} at={[1, 0, 700, 168]} mouseThrough>
        {[0, 1, 2, 3, 4].map((i) => (
          <LineupPlace name="view_star" i={i} x={14} y={0} />
        ))}
      </Box>
    </Box>
    <Box height={60}>
      <Image skin="ui/tongyong/inset.png" at={[160, 0, 340, 60]} />
      <Label
        name="txt_force"
        look="price"
        fontSize={30}
        align="center"
        at={[170, 4, 320, 50]}
        sample="能力:12.8万"
      />
    </Box>
    <Box height={100}>
      <Button name="btn_sure" label="一键上阵" width={260} at={[200, 0]} />
    </Box>
  </Popup>
);
