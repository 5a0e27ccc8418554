import { expect, test } from 'vitest';
import { post } from '../../game/post';
import { enter } from '../../game/testServer';

test('a mail is read, emptied once and thrown away, never with something in it', async () => {
  const anna = await enter('anna');
  const { data, mails } = anna.company;
  post(anna.company, '礼物', '给你的', [1, 30, 2, 5]);
  const [diamonds, coins] = [data.GetDiamond(), data.GetDollar()];
  const state = () => [mails.GetMailTitle(1), mails.GetMailState(1), data.GetDiamond() - diamonds];
  await anna.ask('del_mail', 1, 0);
  expect(state()).toEqual(['礼物', 0, 0]);
  await anna.ask('read_mail', 1, 0);
  expect(state()).toEqual(['礼物', 1, 0]);
  expect(await anna.ask('get_mail', 1, 0)).toEqual(['OPRATE_MAIL_GET_MAIL_SUCCESS', '']);
  await anna.ask('get_mail', 1, 0);
  await anna.ask('read_mail', 1, 0);
  expect(state()).toEqual(['礼物', 2, 30]);
  expect(data.GetDollar() - coins).toBe(5);
  await anna.ask('del_mail', 1, 0);
  await anna.ask('del_mail', 200, 0);
  expect(state()).toEqual(['', 0, 30]);
});

test('all at once takes what waits, and deletes only what is done with', async () => {
  const berta = await enter('berta');
  const { mails } = berta.company;
  post(berta.company, '新消息', '还没有读', []);
  post(berta.company, '旧消息', '已经读过', []);
  mails.SetMailState(2, 1);
  await berta.ask('del_mail', 0, 1);
  const titles = () => [0, 1, 2].map((place) => mails.GetMailTitle(place));
  expect(titles()).toEqual(['欢迎来到音乐公司', '新消息', '']);
  await berta.ask('get_mail', 0, 1);
  await berta.ask('del_mail', 0, 1);
  expect(titles()).toEqual(['', '新消息', '']);
});
