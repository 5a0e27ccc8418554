import { expect, test, vi } from 'vitest';
import { app } from '../../../core/base/app';
import { AppConfig } from '../../../core/base/platform/AppConfig';
import { stage, timer } from '../../../engine';
import { pass } from '../../../engine/testing/pass';
import { Protocol } from '../../../net/protocol/Protocol';
import { ChatMessage } from '../../../objects/global/ChatMessage';
import { openGame } from '../../../testing/openGame';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';
import { ChatLineView } from './ChatLineView';

const NOW = 1_800_000_000;

/** Lines as the server replicates them: of one channel, a second apart. */
const lines = (count: number, values: Partial<ChatMessage> = {}) =>
  Array.from({ length: count }, (_, i) =>
    new ChatMessage().init({
      guid: '9',
      name: '1_1,Bob',
      type: 2,
      content: `line ${i}`,
      time: NOW + i,
      ...values,
    }),
  );

async function openChat(local: ChatMessage[] = [], { guild = 'jituan.1', tab = 0 } = {}) {
  const game = await openGame(pages);
  vi.spyOn(app.sync, 'serverTimeBys', 'get').mockImplementation(() => NOW + game.seconds);
  game.tell(({ player }) => player.SetJiTuanGuid(guild));
  app.chatMgr.updataChat(local, []);
  const page = await game.open(PageId.CHAT, (opened) => opened.openSelectTab(tab));
  pass(400);
  const { view } = page;
  const shown = () => {
    const views = view.box_panel.children as ChatLineView[];
    return views.map(({ view: { box_self, box_other, box_notice } }) => {
      return [box_self, box_other, box_notice].find(({ visible }) => visible)!.txt_content.innerHTML;
    });
  };
  const say = (...said: ChatMessage[]) => {
    app.chatMgr.updataSigleChat(said);
    pass(32);
  };
  const write = async (text: string) => {
    view.txt_input.text = text;
    await game.tap('btn_send');
  };
  const wait = (seconds: number) => {
    game.seconds += seconds;
    pass(1000);
  };
  return { ...game, page, view, shown, say, write, wait };
}
