/*
 * Checks the classes that fieldClass generates in three ways: field positions against literal slot
 * numbers, named getters against values written to raw slots, and setters against their own
 * getters. A last test covers the types and overriding. Each test makes its own objects, so their
 * order does not matter.
 */
import { expect, test } from 'vitest';
import { CangpinData } from '../company/CangpinData';
import { MountData } from '../company/MountData';
import { PlaneData } from '../company/PlaneData';
import { StaffData } from '../company/StaffData';
import { StarRosterData } from '../company/StarRosterData';
import { StoreData } from '../company/StoreData';
import { GlobalWorldMsgData } from '../global/GlobalWorldMsgData';
import { JituanMainData } from '../guild/JituanMainData';
import { ActivityData } from '../player/ActivityData';
import { ItemData } from '../player/ItemData';
import { MailData } from '../player/MailData';
import { PlayerData } from '../player/PlayerData';
import { SocialData } from '../player/SocialData';

// A field's slot is the sum of the sizes before it, so a wrong length or a missing field further
// up shows in the last one. For CANGPIN, 1 + 11 slots of fields and three record slots put
// INT_CANGPIN_EXP at 15.
test('the last field of each table lies where the server has it', () => {
  const slots = [
    [PlayerData.PLAYERDATA_INT_PLAYER_UINT180, 2421],
    [PlayerData.PLAYERDATA_STR_WORLD_DRAFT_TEAM_INFO, 395],
    [ActivityData.ACTIVITY_INT_ACT_MOUNT_LIMIT_LIBAO_TIME, 325],
    [SocialData.SOCIAL_INT_APPLY_TITLES, 875],
    [GlobalWorldMsgData.GLOBALWORLDMSG_INT_GONG_GAO_CHAT_NOTICE_LV, 433],
    [StarRosterData.STAR_INT_STAR_ZHU_SHOU_LV, 45],
    [StoreData.STORE_INT_STORE_MUSIC_LV, 69],
    [StaffData.STAFF_INT_STAFF_BYTE2, 26],
    [MountData.MOUNT_INT_MOUNT_FORCE, 134],
    [PlaneData.PLANE_STR_PLANE_ITEMS, 100],
    [CangpinData.CANGPIN_INT_CANGPIN_EXP, 15],
    [JituanMainData.JITUANMAIN_INT_BYTE4, 259],
    [JituanMainData.JITUANMAIN_STR_MEMBER_TREE, 160],
  ];
  for (const [slot, expected] of slots) expect(slot).toBe(expected);
});

// Values go in by raw slot and come out by name, so a misplaced field cannot be hidden by a setter
// that is wrong in the same way.
test('accessors find element, part, flag and record', () => {
  const player = new PlayerData();
  // Two halves share the slot: index 2 reads the low one, 3, and index 3 the high one, 7.
  player.SetUInt32(117 + 1, 0x00070003);
  player.SetByte(147 + 1, 1, 9);
  // Byte 0 is 1 and byte 1 is 7, which GetVip and GetPlayerByte0(1) both read.
  player.SetUInt32(28, 0x0701);
  player.SetBit(101, 69, true);
  player.SetDouble(1641, 2.5);
  expect([player.GetbuildLv(2), player.GetbuildLv(3), player.GetbuildJobStaff(5)]).toEqual([3, 7, 9]);
  expect([player.GetSex(), player.GetVip(), player.GetPlayerByte0(1)]).toEqual([1, 7, 7]);
  expect(player.GetPlayerBit(PlayerData.BIT_IS_FIRST_MARK_HOLD_MUSIC)).toBe(true);
  expect(player.GetBuildBenefit(3)).toBe(2.5);

  const guild = new JituanMainData();
  // Member 49 is far from record 0 on purpose: a record size wrong by one slot would miss by 49.
  guild.SetUInt32(2696, 12);
  guild.SetStr(1627, 'playerdata.5');
  guild.SetBit(50, 8, true);
  // The value 2 sets bit 1 alone, so the first flag stays false and the second is true.
  guild.SetUInt32(252, 2);
  expect([guild.GetMemberGuFen(49), guild.GetMemberGuid(49), guild.GetPolicyFlag(40)]).toEqual([
    12,
    'playerdata.5',
    true,
  ]);
  expect([guild.IsMemberOnLine(0), guild.IsMemberFightAward(0)]).toEqual([false, true]);

  const items = new ItemData();
  items.SetUInt32(4001, 3);
  expect(items.GetItemCount(ItemData.MAX_BAG_SIZE_1)).toBe(3);
  const mails = new MailData();
  mails.SetUInt32(495, 1);
  expect(mails.GetMailState(99)).toBe(MailData.MAIL_STATE_OPEN);
  const friends = new SocialData();
  friends.SetDouble(823, 8);
  // Flag 98 is 3 * 32 + 2, hence bit 2 three slots into its field.
  friends.SetBit(153, 2, true);
  expect([friends.GetApplyForce(19), friends.GetFriendBit(98)]).toEqual([8, true]);
  const planes = new PlaneData();
  // Plane 1 begins at 100 + 20 = 120. As an i16 the low half 0xffff reads as -1, where a u16 would
  // give 65535.
  planes.SetUInt32(120, 0xffff);
  expect(planes.GetPlaneId(1)).toBe(-1);
});

test('what a getter reads, its setter has written', () => {
  const stars = new StarRosterData();
  stars.SetStarSkillLv(2, 3, 9);
  stars.SetStarBit0(2, 1, true);
  stars.SetStarFriendly(2, -5);
  // 0.5 survives the 32-bit float exactly; 0.1 would come back slightly changed.
  stars.SetStarAttr(2, 9, 0.5);
  expect([stars.GetStarSkillLv(2, 3), stars.IsTouring(2), stars.GetStarFriendly(2)]).toEqual([9, true, -5]);
  // The zeros show that neither the neighbouring index nor the record before was touched.
  expect([stars.GetStarAttr(2, 9), stars.GetStarSkillLv(2, 2), stars.GetStarFriendly(1)]).toEqual([
    0.5, 0, 0,
  ]);
});

// The expected errors count only in a type check, as vitest strips types without checking them.
// Those lines still run.
test('the compiler knows every name, index and value', () => {
  class Owner extends PlayerData {
    override GetRahmen(): string {
      return `frames/${super.GetRahmen()}`;
    }
  }
  // The override reaches the generated getter through super because accessors sit on the
  // prototype; the stored text stays 'gold'.
  const owner = new Owner();
  owner.SetRahmen('gold');
  expect(owner.GetRahmen()).toBe('frames/gold');
  // @ts-expect-error: a name is a text
  owner.SetName(1);
  // @ts-expect-error: a building has an index
  owner.GetbuildLv();
  // @ts-expect-error: flags of a record have no setter of their own
  expect(new StarRosterData().SetIsTouring).toBeUndefined();
  // @ts-expect-error: there is no such field
  expect(Owner.PLAYERDATA_INT_NOTHING).toBeUndefined();
});
