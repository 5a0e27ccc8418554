/*
 * Carries out orders typed into the chat. A text is tried against the common commands and those
 * added here; if none fits, it goes to the server as it stands. The result tells ChatPage whether
 * to close itself.
 */
import { app } from '../../../core/app';
import { logd } from '../../../core/log';
import { StringUtil } from '../../../core/text/StringUtil';
import { host, stage } from '../../../engine';
import { PageId } from '../../../ui/registry/PageId';
import { type Command, commonCommands, runFirst } from '../../../ui/root/console/operatorCommands';

const commands: readonly Command[] = [
  ...commonCommands,
  ['@ipxjvqq', () => app.guideMgr.openSysGm()],
  ['@配置', () => app.uiRoot.general.open(PageId.LUZHI_CONFIG)],
  ['@参数', showDevice],
];
/** The chat closes for them. */
const closing = ['@ui ', '@ipxjvqq', '@配置', '@binlog'];

/** Runs what an operator has written, or leaves it to the server. Returns whether the chat closes. */
export function runChatCommand(text: string): boolean {
  const prefix = runFirst(commands, text);
  if (prefix) return closing.includes(prefix);
  app.network.call_gm_command(text);
  logd('gm命令发包', text);
  // The order has already been sent when the pages close.
  if (text.startsWith('@自爆')) app.uiRoot.general.closeAll();
  return false;
}

/**
 * The order of the facts must match the numbers in the text: {1} is the pixel ratio, {2} the width
 * of the stage.
 */
function showDevice(): void {
  const { pixelRatio, width, height } = host;
  const facts = [
    host.android ? '是' : '否',
    pixelRatio,
    stage.width,
    stage.height,
    devicePixelRatio,
    screen.width,
    screen.height,
    width,
    height,
  ];
  const text =
    '安卓系统：{0}\n比例：{1}\n长：{2}\n宽：{3}\nwindow比例：{4}\nwindow长：{5}\nwindow宽：{6}\nbrowser长：{7}\nbrowser宽：{8}';
  app.uiRoot.alert(StringUtil.substitute(text, ...facts));
}
