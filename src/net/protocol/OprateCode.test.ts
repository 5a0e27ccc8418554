/*
 * Pins the numbers of results, their names and their sentences. Types and reasons are numbered
 * apart, so a name is found only from the pair, and resultText goes through that name to its
 * sentence.
 */
import { expect, test } from 'vitest';
import { OprateCode, OprateCodeCopy, oprateName } from './OprateCode';
import { resultText } from './resultTexts';

test('results keep their numbers: new types come last, and new reasons last in their type', () => {
  expect(Object.keys(OprateCode).length).toBeGreaterThanOrEqual(538);
  expect(OprateCode).toMatchObject({
    OPRATE_LOGIN: 1,
    OPRATE_LOGIN_SUCCESS: 1,
    OPRATE_CLOSE: 2,
    OPRATE_CLOSE_LOCK_INFO: 1,
    OPRATE_STAR_TONGGAO: 15,
    OPRATE_ITEM_MUSIC: 18,
    OPRATE_WORLD_DRAFT: 82,
  });
  expect(OprateCodeCopy).toBe(OprateCode);
});

test('a reason is named by its type', () => {
  expect([oprateName(1, 1), oprateName(2, 1), oprateName(9999, 1), oprateName(1, 9999)]).toEqual([
    'OPRATE_LOGIN_SUCCESS',
    'OPRATE_CLOSE_LOCK_INFO',
    undefined,
    undefined,
  ]);
});

// Data "6" picks a sentence of its own for the gift code, while "9" has none and falls back to the
// general one. A known result without a sentence and an unknown type both give "".
test.each([
  [OprateCode.OPRATE_CD_KEY, OprateCode.OPRATE_CD_KEY_FAIL_KEY_ERROR, '6', '该激活码已被使用过'],
  [OprateCode.OPRATE_CD_KEY, OprateCode.OPRATE_CD_KEY_FAIL_KEY_ERROR, '9', '激活码有误'],
  [OprateCode.OPRATE_GM, OprateCode.OPRATE_GM_HINT, 'ok', '服务端返回：ok'],
  [OprateCode.OPRATE_MOUNT, OprateCode.OPRATE_MOUNT_SUCCESS, '', ''],
  [99, 1, '', ''],
])('text of the result %i, %i with %j', (type, reason, data, text) => {
  expect(resultText({ type, reason, data })).toBe(text);
});
