/*
 * Shows the five prizes of the day as a timeline with the player's own result for each. ask paints
 * the time marks and requests his nominations; onAnswer joins them with the day's prizes and hands
 * one record to each node. A node whose countdown ends calls ask again, so the page keeps itself
 * current while it is open.
 */
import { app } from '../../../../../core/app';
import type { MessageRecord } from '../../../../../net/protocol/codec';
import { Protocol } from '../../../../../net/protocol/Protocol';
import { Sync } from '../../../../../net/Sync';
import { TemplateStore } from '../../../../../templates/TemplateStore';
import { PageBase } from '../../../../../ui/page/PageBase';
import { AssetPath } from '../../../../../ui/registry/AssetPath';
import { secondsAt } from '../../awardDay';
import { type Prize, prizeRecords } from './prizeRecords';
import { SingerProcessNode } from './SingerProcessNode';

const PRIZES = 5;
const [COMING, NEXT, GIVEN] = ['tu_wqhg1_1', 'tu_wqhg1_2', 'tu_wqhg1_3'];
const POP_STEP = 100;
/**
 * Sent in place of an event number to ask for the player's own nominations; onAnswer accepts only
 * answers that carry it.
 */
const OWN = 0;

/** The prizes of the day on their way from the morning to the evening, and how the player has done. */
export class SingerProcessPage extends PageBase {
  override readonly viewName = 'PingJiang_JXLCUI';
  protected override _asset = [`${AssetPath.atlas_ui}pingjiang1.atlas`];
  private nodes: SingerProcessNode[] = [];
  private isShown = false;

  protected override onOpen(): void {
    const { view_info1, view_info2, view_info3, view_info4, view_info5 } = this.view;
    this.nodes = [view_info1, view_info2, view_info3, view_info4, view_info5].map(
      (view) => new SingerProcessNode(view, () => this.ask()),
    );
    // Each node runs a timer loop from its construction on, which has to be stopped along with the
    // page's scope.
    this.scope.add(() => {
      for (const node of this.nodes) node.clear();
    });
    this.scope.receive(Protocol.MSG_PINGJIANG_TIMING, this.onAnswer);
    this.ask();
  }

  private ask(): void {
    const { image_time1, image_time2, image_time3, image_time4, image_time5 } = this.view;
    const given = this.prizes.filter(({ isGiven }) => isGiven).length;
    [image_time1, image_time2, image_time3, image_time4, image_time5].forEach((image, i) => {
      // The number of given prizes serves as a position, which relies on prize times in ascending
      // order. With two given, marks 1 and 2 are GIVEN, mark 3 is NEXT and the last two are
      // COMING; with five given there is no NEXT.
      const name = i < given ? GIVEN : i === given ? NEXT : COMING;
      image.skin = `${AssetPath.ui}pingjiang1/${name}.png`;
    });
    app.network.call_pingjiang_timing(OWN, '');
  }

  /**
   * Worked out anew on each read, so an answer is matched against the time it arrives and not the
   * time of the request.
   */
  private get prizes(): Prize[] {
    const { globalObj } = app.globalMgr;
    const { prize_time = [] } = TemplateStore.getPrize_configTempById(1) ?? {};
    const now = app.now;
    const passed = now - Sync.getDayZeroTime(now);
    return Array.from({ length: PRIZES }, (_, i) => ({
      theme: globalObj.GetPrizeThemeId(i),
      event: globalObj.GetPrizeEventId(i),
      isGiven: passed > secondsAt(prize_time[i]),
    }));
  }

  private onAnswer(_opcode: number, { id, str }: MessageRecord<'pingjiang_timing'>): void {
    if (!str || id !== OWN) return;
    const records = prizeRecords(this.prizes, str, app.player.getGuid());
    records.forEach((record, i) => {
      this.nodes[i].setData(record);
      // The nodes pop up one after another, 100 apart, on the first answer only. Later answers
      // just replace their contents.
      if (!this.isShown) this.nodes[i].show(POP_STEP * i);
    });
    this.isShown = true;
  }
}
