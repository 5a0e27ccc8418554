import { JituanChatData } from '../../src/objects/guild/JituanChatData';
import { JituanMainData } from '../../src/objects/guild/JituanMainData';
import type { Player } from './Player';
import { SharedObjects } from './SharedObjects';

/** What features remember of a guild apart from its objects, as far as JSON can tell it. Each adds its own. */
// biome-ignore lint/suspicious/noEmptyInterface: the features fill it
export interface GuildMemory {}

const rules: ((guild: Guild) => void)[] = [];

/** What follows from the rest of a guild and from the time, as the end of an impeachment: asked before it is sent. */
export function followGuild(rule: (guild: Guild) => void): void {
  rules.push(rule);
}

/** A guild of one server. Whatever is written to its objects reaches all of its members who play. */
export class Guild {
  readonly objects = new SharedObjects();
  readonly guid: string;
  readonly data: JituanMainData;
  readonly chat: JituanChatData;
  readonly memory: Partial<GuildMemory> = {};
  /** The companies that somebody plays. The server plays the other members. */
  readonly players = new Set<Player>();

  constructor(
    readonly sid: number,
    readonly id: number,
  ) {
    this.guid = `jituanmain.${id}`;
    this.data = this.objects.add(this.guid, new JituanMainData());
    this.chat = this.objects.add(`jituanchat.${id}`, new JituanChatData());
    this.data.SetCodeId(id);
  }

  /** Makes a company a member. His client learns of the guild before it hears what came of his request. */
  enter(player: Player): void {
    player.guild = this;
    player.data.SetJiTuanGuid(this.guid);
    if (player.line) {
      player.update();
      player.line.sendPacket(SharedObjects.whole(this.objects));
    }
    this.players.add(player);
  }

  leave(player: Player): void {
    this.players.delete(player);
    player.guild = undefined;
    player.data.SetJiTuanGuid('');
    if (!player.line) return;
    player.update();
    player.line.sendPacket(SharedObjects.gone(this.objects));
  }

  update(): void {
    for (const rule of rules) rule(this);
    const changes = this.objects.takeChanges();
    if (changes) for (const { line } of this.players) line?.sendPacket(changes);
  }
}
