/*
 * Shows a list of records, one row each, either handed over by the caller or searched among the
 * player's best record of each genre. `setData` only stores the wishes, so it has to come before
 * `onOpen`, which picks the source, fills the list and words the hint. A tap on that hint leads to
 * the studio.
 */
import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuidePlace } from '../../../ui/registry/GuidePlace';
import { PageId } from '../../../ui/registry/PageId';
import { type GenreRecord, PveRecordStyleCell } from './PveRecordStyleCell';

/**
 * The order matters: position i belongs to `GetQuFengTop(i)`, while genre numbers count from 1.
 * Genre 3 is therefore `genres[2]`, 嘻哈.
 */
const genres = ['古风', '民谣', '嘻哈', '摇滚', '流行', '舞曲', 'R&B', 'ACG'];

/** The best record of each genre, for somebody who wants one of them. */
export class PveDrscCpxzPage extends PageBase {
  override readonly viewName = 'MenDianJingYing_CPDLUI';
  protected override _asset = [`${AssetPath.atlas_ui}mendianjingying.atlas`];
  private request: [sale: number, state: number, genre: number] = [0, 0, 0];
  private given: readonly GenreRecord[] | null = null;

  /** `genre` 0 stands for all. A list is shown as it is. */
  setData(
    leastSale: number,
    leastState: number,
    genre: number,
    list: readonly GenreRecord[] | null = null,
  ): void {
    // The limits are kept even when a list is given, but then `found` does not run and they filter
    // nothing.
    this.request = [leastSale, leastState, genre];
    this.given = list;
  }

  protected override onOpen(): void {
    const { view, given, scope } = this;
    // An empty list that was given still counts as given, so no search replaces it and the empty
    // box is shown.
    const records = given ?? this.found();
    const [, , genre] = this.request;
    view.list.itemRender = PveRecordStyleCell;
    // Copied, because the given list is read-only and belongs to the caller.
    view.list.array = [...records];
    view.box_empty.visible = records.length === 0;
    view.label_tips1.text = '暂无契合唱片';
    if (given) view.label_chat.text = '暂无契合唱片，前往录制>>';
    else view.label_chat.text = genre ? `前往录制 ${genres[genre - 1]} 类型唱片` : '前往录制吧';
    scope.tap(view.label_chat, this.record);
  }

  /**
   * Each genre yields one record or none. With genre 0 all eight are looked up, with genre 3 only
   * i = 2 passes, so the rows keep the order of `genres`.
   */
  private found(): GenreRecord[] {
    const [sale, state, genre] = this.request;
    const player = app.player;
    return genres.flatMap((_, i) => {
      if (genre && genre !== i + 1) return [];
      const record = readObject(player.GetQuFengTop(i)) as GenreRecord | null;
      return record && record.sale >= sale && record.state >= state ? [record] : [];
    });
  }

  private record(): void {
    const { general } = app.uiRoot;
    app.guideMgr.gotoPage(GuidePlace.STUDIO);
    // These pages are closed by name, since going to the studio is not relied on to close them.
    for (const page of [PageId.PVE_ENTER_MAP, PageId.GROUP_MAIN_PAGE, PageId.GROUP_PVE_MAIN_PAGE])
      general.close(page);
    this.close();
  }
}
