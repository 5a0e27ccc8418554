/*
 * Runs `readNickname` on names it accepts, partly after cleaning or decoding, and on ones it
 * refuses with a given complaint.
 */
import { beforeAll, expect, test } from 'vitest';
import { setApp } from '../../core/app';
import { StarMgr } from '../../features/artists/StarMgr';
import { readNickname } from './nickname';

// The bare prototype is enough for `checkNickName`; no manager is constructed.
beforeAll(() => setApp({ starMgr: StarMgr.prototype } as any));

test.each([
  ['星辰唱片', '星辰唱片'],
  ['a&b ', 'ab'],
  ['%E6%98%9F', '星'],
])('"%s" is the name "%s"', (written, name) => {
  expect(readNickname(written)).toEqual({ name });
});

test.each([
  ['', '请输入正确名称'],
  ['  ', '请输入正确名称'],
  ['请输入名称', '请输入正确名称'],
  ['100%', '文字中含非法字符，请重新输入~'],
  ['a&&b', '名称只能为汉字、字母或数字哦~'],
])('"%s" is no name: %s', (written, complaint) => {
  expect(readNickname(written)).toMatchObject({ complaint });
});
