/*
 * Fills one list from two questions to the server: whom it recommends, and whom a search finds.
 * Opening the tab asks for recommendations; the search page hands back a text that starts a search
 * instead. Both answers run through `showAnswer`, which lets pass only the kind that `isSearch`
 * currently expects, and end in `showPeople`.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { StringUtil } from '../../../core/text/StringUtil';
import { timer } from '../../../engine';
import type { MessageRecord } from '../../../net/protocol/codec';
import { Protocol } from '../../../net/protocol/Protocol';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { PageId } from '../../../ui/registry/PageId';
import { FriendApplyRow } from './FriendApplyRow';
import { FriendEntry } from './FriendEntry';
import { SocialFindPage } from './SocialFindPage';

const REFRESH = 3000;
/** The time from one row to the next. */
const STEP = 80;

/**
 * Takes an untyped record, so each field gets a fallback: a missing text becomes empty, and a
 * number that cannot be read becomes 0. `index` keeps its -1, since these people hold no place
 * among the friends.
 */
function readPerson(one: Record<string, any>): FriendEntry {
  const person = new FriendEntry();
  person.guid = `${one.guid ?? ''}`;
  person.name = `${one.name ?? ''}`;
  person.head = StringUtil.safeDecode(`${one.head ?? ''}`);
  person.jiequ = Number(one.jiequ) || 0;
  person.sex = Number(one.sex) || 0;
  person.vip = Number(one.vip) || 0;
  person.force = Number(one.force) || 0;
  person.titleID = Number(one.titles) || 0;
  person.isApply = !!one.is_apply;
  person.isFriend = !!one.is_friend;
  return person;
}

/** People whom the server recommends, or whom the player has looked for. */
export class FriendRecommendPanel extends TabPanelBase<'HaoYou_TJHYUI'> {
  /** What the list is to show: a late answer to the other question does not belong there. */
  private isSearch = false;

  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_tj.visible = true;
    view.list_tj.itemRender = FriendApplyRow;
    view.list_tj.array = [];
    view.box_empty.visible = false;
    scope.tap(view.box_find, this.openSearch);
    scope.tap(view.btn_change, this.refresh);
    scope.receive(Protocol.MSG_COMMEND_FRIEND, (_, answer) => this.showAnswer(false, answer));
    scope.receive(Protocol.MSG_FIND_FRIEND, (_, answer) => this.showAnswer(true, answer));
    // A search without a match comes as a result code instead of a list. It empties the list only
    // while a search is on show, so recommendations asked for in the meantime stay.
    scope.result('OPRATE_SOCIAL_CANT_FIND_FRIEND', () => this.isSearch && this.showPeople([]));
    // A tab opened again starts with a working button, even if it was left while the button was
    // still resting.
    this.allowRefresh();
    this.recommend();
  }

  protected override onClose(): void {
    this.view.box_tj.visible = false;
  }

  private recommend(): void {
    // Set before the request goes out, so the answer to an earlier search is dropped from here on.
    this.isSearch = false;
    this.view.label_title.text = '推荐好友';
    this.view.label_find.text = SocialFindPage.DEFAULT_TEXT;
    app.network.call_commend_friend(' ', 0);
  }

  private refresh(): void {
    this.view.btn_change.disabled = true;
    timer.once(REFRESH, this, this.allowRefresh);
    this.recommend();
  }

  private allowRefresh(): void {
    this.view.btn_change.disabled = false;
  }

  private openSearch(): void {
    app.uiRoot.general.open(PageId.SOCIAL_FIND, null, ({ inputStr }) => {
      // The text is empty if the search page was closed without a search, and this tab may have
      // been left before the callback runs.
      if (inputStr && this.isTabOpen) this.search(inputStr);
    });
  }

  private search(text: string): void {
    this.isSearch = true;
    this.view.label_title.text = '查询结果';
    this.view.label_find.text = text;
    app.network.call_find_friend(text);
  }

  private showAnswer(isSearch: boolean, { data }: Pick<MessageRecord<'find_friend'>, 'data'>): void {
    if (data && isSearch === this.isSearch)
      this.showPeople(
        readList(data)
          .filter((one) => one?.guid)
          .map(readPerson),
      );
  }

  private showPeople(people: readonly FriendEntry[]): void {
    const { list_tj, box_empty, label_tips1 } = this.view;
    list_tj.array = people;
    label_tips1.text = '没有找到好友';
    box_empty.visible = people.length === 0;
    this.openEffList(list_tj, 0, STEP);
  }
}
