import { app } from '../../../core/app';
import { logd } from '../../../core/log';
import { StringUtil } from '../../../core/text/StringUtil';
import { host, stage, timer } from '../../../engine';
import { PageId } from '../../../ui/registry/PageId';

/** What an order does, and whether the chat closes for it. */
type Order = readonly [start: string, closes: boolean, run: (argument: number) => unknown];

/** The first start that fits decides. */
const orders: readonly Order[] = [
  ['@ui ', true, (page) => app.uiRoot.general.open(page)],
  [
    '@scale ',
    false,
    (scale) => {
      timer.scale = scale > 0 ? scale : 1;
    },
  ],
  ['@ipxjvqq', true, () => app.guideMgr.openSysGm()],
  ['@配置', true, () => app.uiRoot.general.open(PageId.LUZHI_CONFIG)],
  ['@binlog', true, () => app.network.call_get_binlog_data('')],
  ['@参数', false, showDevice],
  ['@show', false, () => app.statistics.show()],
];

/** Carries out what an operator has written, or leaves it to the server. Returns whether the chat closes. */
export function runOrder(text: string): boolean {
  const order = orders.find(([start]) => text.startsWith(start));
  if (!order) {
    app.network.call_gm_command(text);
    logd('gm命令发包', text);
    if (text.startsWith('@自爆')) app.uiRoot.general.closeAll();
    return false;
  }
  const [, closes, run] = order;
  run(Number(text.split(' ')[1]));
  return closes;
}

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
