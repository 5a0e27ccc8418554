import { follow } from '../../game/follow';
import { TemplateStore } from '../../game/tables';
import { ownsSong } from '../recording/ownSongs';

/** The music box of a company grows with the stars of its songs. */
follow((player) => {
  const { data, music } = player;
  const songs = TemplateStore.data.tb_changpian.filter(({ id }) => ownsSong(player, id));
  const stars = songs.reduce((sum, { id }) => sum + music.GetMusicStar(id - 1), 0);
  if (stars === data.GetMusicTotal() && data.GetMusicBoxLevelId() > 0) return;
  const reached = TemplateStore.data.tb_yyh_lv.filter(({ progress_2 }) => progress_2 <= stars).length;
  data.SetMusicTotal(stars);
  data.SetMusicBoxLevelId(Math.max(reached, 1));
});
