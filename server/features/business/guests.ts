/** Who else comes to an auction: name and head. */
export const bidders: readonly (readonly [name: string, head: string])[] = [
  ['苏经理', 'npc_1'],
  ['小薄荷', 'npc_3'],
  ['程公子', 'npc_4'],
  ['蓝调姐', 'npc_6'],
  ['樱桃总', 'npc_7'],
  ['橙子哥', 'npc_8'],
  ['金夫人', 'npc_9'],
  ['丸子妹', 'npc_10'],
];

/** Who invites to it. */
export const hosts = ['远方娱乐', '蓝海传媒', '橙子音乐', '麦田文化', '回声唱片'];
