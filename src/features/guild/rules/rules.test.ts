/*
 * Checks the rules for red packets and for remembered applications at their boundaries, with fixed
 * times in place of a clock.
 */
import { expect, test } from 'vitest';
import { Applications } from './Applications';
import { openPackets } from './packets';

test('a packet is open to members who were there, until it is empty, over or taken', () => {
  const packet = { index: 1, list: [], reward: [1, 2], starTime: 100, endTime: 200, type: 0 };
  const anna = { guid: '7', joined: 50, hasAll: false, now: 150 };
  // Starts from a packet and a member that fit together and changes one side or both, so each
  // closed case below fails for a single reason.
  const isOpen = (change: object, member: object = {}) =>
    openPackets([{ ...packet, ...change } as never], { ...anna, ...member }).length === 1;
  const entry = (guid: string) => ({ guid });
  expect([isOpen({}), isOpen({ type: 1 }, { hasAll: true })]).toEqual([true, true]);
  const closed = [
    isOpen({ index: 0 }),
    isOpen({ list: [entry('1'), entry('2')] }),
    isOpen({ list: [entry('7')] }),
    isOpen({}, { joined: 101 }),
    isOpen({}, { now: 201 }),
    isOpen({}, { hasAll: true }),
  ];
  expect(closed).toEqual(closed.map(() => false));
});

test('an application is forgotten after a pause', () => {
  const applications = new Applications();
  applications.add('a', 100);
  // The pause must be exceeded: 60 after the application it is still known, 61 after it is gone.
  applications.forget(160, 60);
  expect(applications.timeOf('a')).toBe(100);
  applications.forget(161, 60);
  expect(applications.timeOf('a')).toBeUndefined();
});
