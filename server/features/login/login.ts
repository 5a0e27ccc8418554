import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { findSession, GROWN_COMPANIES, type Session } from '../../adapter/sessions';
import { now } from '../../game/clock';
import type { Line } from '../../game/Line';
import { on, onLine } from '../../game/on';
import { SharedObjects } from '../../game/SharedObjects';
import { world } from '../../game/world';

const LONGEST_NAME = 30;
/** Signs that have a meaning in the texts in which names are sent, and those that nobody sees. */
const UNFIT = /[<>&,_|%\p{C}]/gu;
/** Of a picture's address: others are told of it in texts that have an end. */
const LONGEST_ADDRESS = 300;

onLine('get_session', (line, { sessionkey, sign }) => {
  const session = findSession(sessionkey, sign);
  if (!session) {
    tell(line, OprateCode.OPRATE_LOGIN_SIGN_ERR);
    line.close();
    return;
  }
  line.session = session;
  // A grown company is there before its first player.
  const player =
    world.find(session) ??
    (session.sid === GROWN_COMPANIES ? world.found(session, nameOf(session)) : undefined);
  if (player?.line) tell(line, OprateCode.OPRATE_LOGIN_NOTICE_OTHER_LOGIN2);
  else tell(line, OprateCode.OPRATE_LOGIN_SUCCESS, player ? '1' : '0');
});

/** A company is played over one line: another one is told so, and ends. */
function endOther(line: Line): void {
  const other = line.session && world.find(line.session)?.line;
  if (!other || other === line) return;
  other.send('operation_failed', OprateCode.OPRATE_CLOSE, OprateCode.OPRATE_CLOSE_OTHER_ONLINE, '');
  other.close();
}

// The player takes the company over from another device, or leaves it. Either way his client opens a new line.
onLine('forced_into', (line) => {
  endOther(line);
  line.close();
});

onLine('create_char', (line, { name, head, rahmen, sex }) => {
  const { session } = line;
  if (!session) return;
  const known = world.find(session);
  if (known) {
    // Founded on another device while he thought about the name.
    if (known.line !== line) enter(line);
  } else if (!name.trim() || name.length > LONGEST_NAME || name !== name.replace(UNFIT, '')) {
    tell(line, OprateCode.OPRATE_LOGIN_NAME_FUCK_PINGBI);
  } else if (world.hasName(session.sid, name)) tell(line, OprateCode.OPRATE_LOGIN_NAME_EXIST);
  else {
    const { data } = world.found(session, name);
    data.SetHead(head.slice(0, LONGEST_ADDRESS));
    data.SetRahmen(rahmen.slice(0, LONGEST_ADDRESS));
    data.SetSex(sex);
    enter(line);
  }
});

onLine('login', enter);

// Nothing is to be said to these: changes come by themselves.
on('get_binlog_data', () => {});
on('ping_pong', () => {});

function enter(line: Line): void {
  const player = line.session && world.find(line.session);
  if (!player) return;
  // Another device may have come in since this one has shown its key.
  endOther(line);
  // What follows from the time that has passed. Nobody need be told of it: it is part of the whole.
  player.data.SetOnLineTime(now());
  // The company has its income up to when it was left.
  player.data.SetOffLineTime(player.memory.paid ?? 0);
  player.update();
  line.player = player;
  player.line = line;
  const guild = player.guild ? [player.guild.objects] : [];
  const { objects: chat } = world.chats.get(player.sid)!;
  line.sendPacket(SharedObjects.whole(world.objects, chat, player.objects, ...guild));
}

/** A grown company is called as its account, as far as a company may be. */
function nameOf({ sid, account }: Session): string {
  const [name] = account.replace(UNFIT, '').match(/^.{1,15}/su) ?? ['公司'];
  let free = name;
  for (let i = 2; world.hasName(sid, free); i++) free = `${name}${i}`;
  return free;
}

function tell(line: Line, reason: number, data = ''): void {
  line.send('operation_failed', OprateCode.OPRATE_LOGIN, reason, data);
}
