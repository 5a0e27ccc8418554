import { ArtistStars, Box, Image, Label, Popup } from '../kit';
import { Privileges } from '../kit/planes';

/** A plane has another star. */
export default (
  <Popup title="升 阶 成 功" width={668} close="beside" fits>
    <Box height={130}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 600, 130]} />
      {[0, 1].map((i) => [
        <ArtistStars name={`view_upgrade_star_${i}`} at={[56 + 316 * i, 24]} />,
        <Label
          name={`txt_upgrade_all_${i}`}
          look={i ? 'good' : 'dark'}
          align="center"
          at={[16 + 316 * i, 70, 250, 44]}
          sample={`全属性：+${i ? 90 : 60}`}
        />,
      ])}
      <Image skin="ui/tongyong/tu_you.png" at={[276, 42, 48, 48]} />
    </Box>
    <Box name="box_pri" height={150}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 600, 150]} />
      <Privileges at={[18, 24]} names="txt_pr_name_" />
    </Box>
  </Popup>
);
