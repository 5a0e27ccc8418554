/*
 * Draws one row of a list of records and keeps its remaining time running. Setting dataSource
 * fills the row, stores the end time and counts at once; after that the loop begun in onCreate
 * calls count every second. onCreate has to come first, since the setter uses the cover made
 * there.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { timer } from '../../../../engine';
import { Sync } from '../../../../net/Sync';
import {
  getArtistRateImg,
  getMusicLabelSkin,
  getRecordQualitySkinByType,
} from '../../../../ui/display/pictures';
import { RecordIcon } from '../../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { recordTitle } from '../../recordTitle';
import type { OverseaRecordItem } from './OverseaRecordItem';

const NAME_WIDTH = 16;

interface Pick {
  readonly item: OverseaRecordItem;
  readonly isSelected: boolean;
}

export class RecordPickRow extends ItemViewBase {
  override readonly viewName = 'component.LuZhiT_CPLBUI';
  private cover!: RecordIcon;
  private endTime = 0;

  protected override onCreate(): void {
    this.cover = new RecordIcon(this.view.view_cp);
    this.scope.add(() => this.cover.clear());
    // One loop serves the row for every record it is given, because count reads endTime afresh
    // each time.
    timer.loop(1000, this, this.count);
  }

  override set dataSource({ item, isSelected }: Pick) {
    const { view } = this;
    view.txt_name.innerHTML = recordTitle(item.name, NAME_WIDTH);
    view.txt_sale.text = TextHelper.sampleNum(item.sale);
    view.image_type.skin = getMusicLabelSkin(item.style);
    view.image_quality.skin = getArtistRateImg(item.quality + 1);
    view.image_state.skin = getRecordQualitySkinByType(item.state);
    view.image_select.visible = isSelected;
    this.cover.setData(item.id, item.star, item.isGold);
    this.endTime = item.endTime;
    // Without this call the time of the previous record could stand for up to a second.
    this.count();
  }

  private count(): void {
    // A record past its end stays at 0: an end of 1000 at time 1005 gives 0, not -5.
    const rest = Math.max(0, this.endTime - app.now);
    this.view.label_time.text = `剩余时间：${Sync.getTimeShortStr2(rest)}`;
  }
}
