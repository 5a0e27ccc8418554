/*
 * Shows the fixed rules text and holds back the close button for half a second, after which it
 * fades in.
 */
import { tween } from '../../../../engine';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';

const CLOSABLE_AFTER = 500;

const rules = [
  '1、每天0点时系统会为处于相同赛区的玩家匹配对手，参与当天的格莱美比赛，评奖流程动画将在当天晚上12点播放，若玩家不在线则在之后玩家第一次登录时播放；',
  '2、以当天录制的销量前8首歌曲的总销量作为评选标准，前32名玩家可入围格莱美评奖32强淘汰赛，其中有3首歌曲必须为当日限定曲风，可享受销量加成100%，另外5首可以是当日限定曲风，也可以不是；',
  '3、这8首歌曲中销量前5的歌曲作为入围作品按销量从高到低的顺序采用5局3胜制与淘汰赛对手一一比拼销量，获胜的晋级下一轮；',
  '4、最后决出冠亚军和四强、八强、十六强名单并发放相应奖励；',
  '5、每天23:50-24:00期间录制的歌曲不计入比赛数据。',
].join('\n');

/** How the award show goes. */
export class SingerRulePage extends PageBase {
  override readonly viewName = 'PingJiang_GZUI';
  protected override _asset = ['pingjiang2', 'pingjiang_tongyong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );

  protected override onOpen(): void {
    const { lab_rule, btn_close } = this.view;
    lab_rule.text = rules;
    btn_close.visible = false;
    this.scope.play([[CLOSABLE_AFTER, this.showClose]]);
    // The fade may still be running when the scope ends, so it is stopped there.
    this.scope.add(() => tween.clearAll(btn_close));
  }

  private showClose(): void {
    const { btn_close } = this.view;
    btn_close.visible = true;
    // The fade needs a transparent start; from a full alpha the tween to 1 would change nothing.
    btn_close.alpha = 0;
    tween.to(btn_close, { alpha: 1 }, 200);
  }
}
