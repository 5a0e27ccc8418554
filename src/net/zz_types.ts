import { type MessageArguments, type MessageRecord, opcodes } from './protocol/codec';
import { OprateCode } from './protocol/OprateCode';
export const a: MessageArguments<'draft_fight'> = [1, 'x', 'y', 'z', '3'];
// @ts-expect-error
export const b: MessageArguments<'draft_fight'> = [1, 'x', 'y', 'z'];
export const c: MessageRecord<'operation_failed'> = { type: 1, reason: 2, data: '' };
// @ts-expect-error
export const d: MessageRecord<'operation_failed'> = { type: 1, reason: 2, dat: '' };
export const e =
  opcodes.SMSG_OPERATION_FAILED + OprateCode.OPRATE_ACHIEVEMENT + OprateCode.OPRATE_WORLD_DRAFT_NOT_TARGET;
// @ts-expect-error
export const f = opcodes.CMSG_OPERATION_FAILED;
// @ts-expect-error
export const g = OprateCode.OPRATE_LOGIN_NOT;
export const h: MessageRecord<'logout'> = {};
export const i: MessageRecord<'ud_object'>['position'] = 2;
/**
 * A message without fields takes an empty argument list.
 */
export const j: MessageArguments<'logout'> = [];
