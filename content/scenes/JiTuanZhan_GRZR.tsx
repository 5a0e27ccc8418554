import { Box, Button, Image, Label, View, Window } from '../kit';
import { GenreTags } from '../kit/guildWars';

/** The three artists whom the player sends into the battle of his guild. */
export default (
  <Window title="个 人 阵 容" height={700}>
    <Box height={576}>
      <Image skin="ui/tongyong/inset.png" at={[0, 0, 620, 76]} />
      <Label text="本期主题曲风" align="right" at={[10, 14, 200, 48]} />
      <GenreTags at={[232, 14]} />
      {[0, 1, 2].map((i) => (
        <View
          name={`view_star${i}`}
          view="component.JiTuanZhanT_GRZRUI"
          scale={0.9}
          at={[10 + 204 * i, 96]}
          sample={{ image_star: `ui/icon/star_${[9, 15, 20][i]}.png`, image_add: { visible: false } }}
        />
      ))}
      <Label look="soft" text="曲风与主题契合的艺人，能力更高" align="center" at={[0, 428, 620, 40]} />
      <Button name="btn_onekey" label="一键上阵" skin="secondary" at={[70, 480]} />
      <Button name="btn_save" label="保 存" at={[330, 480]} />
    </Box>
  </Window>
);
