/*
 * Builds the message table by running through the talks, posts and gifts once, when the module
 * loads. Their texts go through `say`, which appends a row to the shared `lines` array and returns
 * its number, and `goOn` links rows by pushing such numbers into the `next` of earlier ones. A
 * number is the row's place counted from 1, so rows may only be appended, never moved or removed.
 * The table is made at the very end, after the last call of `say`, and the numbers of the gift
 * lines are exported for the table of friendship steps.
 */
import { numbered, table } from '../table';

/** What stands in `msg_type`: a line of a talk, the note with a gift, or a word to everybody below a post. */
const Kind = { CHAT: 1, GIFT: 2, COMMENT: 3 } as const;
/**
 * Values for `type`, which is a different scale from `Kind`: the first line of a post has type 3
 * here but msg_type 1. The 0 that `say` fills in marks a line that begins no thread.
 */
const TALK = 2;
const POST = 3;

interface Line {
  msg_type: number;
  /** The player (0), or an artist (2) with his number; without it the one whose thread it is. */
  chat: number[];
  chat_npc: string;
  content: string;
  /** What can follow: one line, or several that the player chooses among. */
  next: number[];
  /** What others say to a post. */
  reply: number[];
  /**
   * Just the name of the picture, such as photo_moon; folder and ending stand in the pattern given
   * to the table below. Empty for a line without a picture.
   */
  photo: string;
  /** Seconds until the line comes. */
  time: number;
  /**
   * The step of friendship, from 1 on, in a line that comes with a gift, and 0 in the others. The
   * friendship table takes one gift line for each of its eight steps, so there must be as many
   * gifts as steps.
   */
  lv_reward: number;
  /** For the first line of a thread: what it begins, whose it is, and the friendship that it takes. */
  type: number;
  /**
   * The artist whose thread begins here. It is 0 in a post of the player's own, and also in lines
   * that begin nothing, so it has to be read together with `type`.
   */
  touch: number;
  /**
   * Set for talks alone: 0 for one that is open from the start, 120 for the later ones. Posts
   * leave it at 0.
   */
  parameter: number;
}

const lines: Line[] = [];

/** Returns the number of the line. */
function say(content: string, chat: number[], rest: Partial<Line> = {}): number {
  // Each call makes fresh `next` and `reply` arrays, because `goOn` pushes into them in place and
  // a shared one would link unrelated lines. An artist's line waits longer the longer it is: 24
  // characters give 2 + 2 = 4 seconds, fewer than 12 give 2. The player's own lines come at once.
  // `rest` is spread last so that it can replace any of these values.
  lines.push({
    msg_type: Kind.CHAT,
    chat,
    chat_npc: '',
    content,
    next: [],
    reply: [],
    photo: '',
    time: chat[0] ? 2 + Math.floor(content.length / 12) : 0,
    lv_reward: 0,
    type: 0,
    touch: 0,
    parameter: 0,
    ...rest,
  });
  return lines.length;
}

/** Answers of the player, each with what the artist says to that. */
type Choice = readonly (readonly [answer: string, reaction: string])[];
/**
 * A plain string is a line of the artist. A choice needs at least one pair: an empty one would
 * leave no open end, and the lines after it would be linked from nowhere.
 */
type Step = string | Choice;

/** Adds lines after the given ones. */
function goOn(from: readonly number[], steps: readonly Step[]): void {
  // The open ends of the thread, to which the next step is attached: one number after a plain
  // line, several after a choice.
  let last = from;
  const follow = (next: readonly number[]) => {
    for (const id of last) lines[id - 1].next.push(...next);
    last = next;
  };
  for (const step of steps) {
    if (typeof step === 'string') {
      follow([say(step, [2])]);
      continue;
    }
    follow(step.map(([answer]) => say(answer, [0])));
    // While the map runs, `last` still holds the answers that `follow` has just put there, in the
    // same order as the pairs, so `last[i]` is the answer to this reaction. Only when it is done
    // do the reactions become the open ends.
    last = step.map(([, reaction], i) => {
      const id = say(reaction, [2]);
      lines[last[i] - 1].next.push(id);
      return id;
    });
  }
}

/** What artists write to the player. Later talks of the same artist wait for his friendship. */
const talks: readonly (readonly [artist: number, friendship: number, first: string, ...rest: Step[]])[] = [
  [
    2,
    0,
    '老板，在吗？',
    '我在便利店写了一段旋律，写在小票背面，想第一个给你听！',
    [
      ['快发来听听！', '嘿嘿，那我唱给你~“欢迎光临……”啊不对，那是自动门的声音。'],
      ['小票还在吗？', '……被客人拿去退货了。等等，我去追！'],
    ],
    '店里的客人说副歌不错，还多买了一根烤肠！',
  ],
  [
    3,
    0,
    '老板。',
    '琴弦断了。',
    [
      ['断了哪一根？', '全部。'],
      ['你没事吧？', '我没事。琴有事。'],
    ],
    '地铁口有人往琴盒里放了一根葱。',
    '晚饭有了。',
  ],
  [
    4,
    0,
    '老板老板老板！（这是一个三连拍）',
    '我把去茶水间的路编成了舞！全长四分二十秒！',
    [
      ['茶水间不是只有十步吗？', '所以中间有一段很长的转圈呀！'],
      ['那草莓牛奶呢？', '转圈的时候洒了……现在地板也是草莓味的~'],
    ],
    '保洁阿姨已经学会前八拍了！',
  ],
  [
    5,
    0,
    '老板！！！！！！',
    '（我已经在小声打字了）',
    '楼下保安说我排练太吵！！',
    [
      ['确实有一点吵。', '什么？？？听不见！！我这边在排练！！！'],
      ['哪个楼下？', '他说他是隔壁区的保安。'],
    ],
    '不过他问我下次几点开始！他要带孩子来！！',
  ],
  [
    6,
    0,
    '老板，见字如晤。',
    '今日将《高山流水》改作电音，琴筝俱震，邻里皆舞。',
    [
      ['古人会怎么想？', '昨夜梦见伯牙，他问我要链接。'],
      ['快发来听听！', '附件过大，发不出去。可否飞鸽？'],
    ],
    '鸽子听完不肯走了，正在点头。',
  ],
  [
    7,
    0,
    '现在是凌晨一点零七分，您正在收听的是——季晴写给老板的私信。',
    [
      ['我要点歌！', '好的，这位老板点了一首《加薪》，送给季晴。'],
      ['快去睡觉。', '感谢听众来信。本台决定……再聊五分钟。'],
    ],
    '接下来是天气预报：明天，晴。和我的名字一样。',
  ],
  [
    8,
    0,
    'yo，老板！',
    '我今天把帽子戴正了，结果没人认出我。',
    [
      ['粉丝也没认出来？', '粉丝拦住我，问我阿布在哪。我给她指了路。'],
      ['那你怎么进的公司？', '保安让我头顶地转了三圈才放行。'],
    ],
    '帽子还是反着戴吧，省脖子。',
  ],
  [
    9,
    0,
    '老板，图书馆里有人给我递了一张纸条。',
    [
      ['是情书吗？', '上面写着：同学，你哼歌跑调了。'],
      ['你回了什么？', '回了第二段副歌。现在我们在合唱。'],
    ],
    '管理员把我们请出来了。他送到门口，还唱了和声。',
  ],
  [
    10,
    0,
    '老板！！我上热搜了！！',
    [
      ['恭喜！今晚请你吃饭！', '我要吃火锅！大份的！应援口号我都想好了：毛肚毛肚，七上八下！'],
      ['因为什么上的？', '词条是“唐果摔下台，应援棒没撒手”……'],
    ],
    '粉丝说这叫专业！下次我争取摔得更整齐！',
  ],
  [
    11,
    0,
    '老板，我已在山中三日。',
    '请问，公司的无线网能传到这里吗？',
    [
      ['你进山做什么？', '寻一种世上最静的声音。找到了，可手机一直响。'],
      ['传不到，快回来。', '那这条消息是怎么发出去的……有道理，我再想三日。'],
    ],
    '方才吹了一曲，来了七只猴子。它们觉得还行。',
  ],
  [
    12,
    0,
    'Boss~我点外卖的时候，不小心转了个音。',
    '骑手小哥多送了我两份饺子！',
    [
      ['别浪费嗓子。', '这叫商业演出，OK？票房是韭菜鸡蛋馅的！'],
      ['下次帮我也点一份。', 'Sure~不过醋要你自己唱。'],
    ],
    '他刚才又来了，说全站点都想听副歌。',
  ],
  [
    13,
    0,
    '老板，公司在河的左边还是右边？',
    [
      ['右边。', '好的！那……哪边是右边？'],
      ['你现在在哪？', '在一家很大的公司里，就是大家都穿着白大褂。'],
    ],
    '没事了，我写了首歌叫《迷路》。这里的护士都会唱了。',
  ],
  [
    14,
    0,
    '咚。',
    '咚咚。',
    '老板，申请采购鼓棒。',
    [
      ['上周不是刚买了二十副？', '对。那是上周。'],
      ['这次要多少？', '先来一棵树吧。'],
    ],
    '谢谢老板！咚咚锵！',
  ],
  [
    15,
    0,
    '老板早安！今天也要闪闪发光哦！',
    '粉丝叫我小太阳，结果刚才有位奶奶，把被子晒在了我旁边。',
    [
      ['晒干了吗？', '干了！特别蓬松！她夸我日照充足！'],
      ['你没有解释吗？', '解释了！她说，太阳都这么谦虚。'],
    ],
    '她约我明天再来，明天晒香肠。',
  ],
  [
    16,
    0,
    '老板你好，今天迟到，不是睡过，是没睡着。',
    [
      ['迟到要扣钱。', '扣钱可以，别扣我词，上次那句，值三个鸡翅。'],
      ['押韵我就原谅你。', '谢谢老板，胸怀像海，明天九点，我九点半来。'],
    ],
    '歌词本太厚，卡在电梯口，全公司的人，正在走楼梯走。',
  ],
  [
    17,
    0,
    '合同看过了。可以。',
    'hhhhhhhhjjjjjjjj8',
    '……是猫。',
    [
      ['三只里的哪一只？', '煤球。它对第三条有意见。'],
      ['我还以为你在笑。', '我不笑。是它踩的。'],
    ],
    '这件事不要告诉别人。附：煤球的照片，共十七张。',
  ],
  [
    18,
    0,
    '老板！我现在左手钢琴，右手吉他，左脚打鼓，右脚贝斯，嘴里还有口琴！',
    '那么问题来了。',
    [
      ['什么问题？', '我是用什么给你发消息的呢？'],
      ['你用鼻子打字？', '……这么快就被猜到了。'],
    ],
    '不说了，鼻子要去弹三角铁了。',
  ],
  [
    19,
    0,
    '老板再见！',
    '老板，真的再见啦！',
    [
      ['等等，你有什么事？', '啊，忘了说！那我从头再来一遍！'],
      ['安可！安可！', '你居然懂我！！那我再来三条！'],
    ],
    '好了，这是最后一条。',
    '（返场）晚安！',
  ],
  [
    20,
    0,
    '老板您好，打扰了，我是新人程曜。',
    [
      ['你昨天刚拿了第九座奖杯。', '谢谢您还记得！请问，奖杯可以放在茶水间吗？家里的鞋柜满了。'],
      ['新人要负责买咖啡。', '已经放在您桌上了。杯子就是奖杯，我洗过的。'],
    ],
    '那我先去排队领工牌了，前辈们再见！',
  ],
  [
    21,
    0,
    '朕到了。',
    '……老板对不起，刚拍完古装戏，还没走出来。',
    [
      ['爱卿平身。', '放肆！……啊，口误，口误！'],
      ['今天录哪首歌？', '传乐师。呃，我是说，麻烦叫一下陈默。'],
    ],
    '陈默说：“喳。”',
  ],
  [
    22,
    0,
    '老板，我卡在墙里了。',
    [
      ['重启试试？', '重启完毕。现在我卡在地板里了。'],
      ['哪一面墙？', '第四面。我看见屏幕外面的你了，头发有点乱哦。'],
    ],
    '没关系，这里混响很好，我顺便把副歌录了。',
  ],
  [
    23,
    0,
    '小老板，你们现在还用磁带吗？',
    [
      ['现在都用手机听歌。', '大哥大也能听歌了？了不起。'],
      ['您这十年去哪了？', '找停车位。'],
    ],
    '车停好了。今晚，开唱。',
  ],
  [
    24,
    0,
    '老板，昨天的体育场，最后走的人是我吗？',
    '电费单寄到我家来了。',
    [
      ['公司报销！', '太好了！那另外六座体育场的，我也一起拿来？'],
      ['你没关灯？', '我以为那些是星星呀。'],
    ],
    '今晚我会记得关的。先许个愿，再关。',
  ],
  [
    2,
    120,
    '老板，店长说我可以升职当店长了！',
    [
      ['那唱歌怎么办？', '我跟他说，我已经有老板了呀~'],
      ['恭喜店长！', '我拒绝啦！不过他把扩音器送给我了，嘿嘿。'],
    ],
    '谢谢你那天走进店里，买了一瓶水，还听完了一整首歌。',
  ],
  [
    3,
    120,
    '老板。',
    '写了首歌，关于公司的。',
    [
      ['歌词是什么？', '没有歌词。大家太吵，写不下。'],
      ['叫什么名字？', '《吵》。'],
    ],
    '……挺好的那种吵。',
  ],
  [
    17,
    120,
    '老板，你喜欢猫吗？',
    [
      ['喜欢！', '嗯。煤球也说你可以。它很少说可以。'],
      ['你不是冰山女王吗？', '冰山也需要有人铲屎。这周六，你来。'],
    ],
    '带罐头。金枪鱼的。',
  ],
];

// Only the first line carries type, artist and friendship; the rest of the talk is reached from it
// through `next`.
for (const [artist, friendship, first, ...rest] of talks)
  goOn([say(first, [2], { type: TALK, touch: artist, parameter: friendship })], rest);

interface Post {
  /** 0 for what the player can post himself. */
  artist: number;
  content: string;
  photo?: string;
  /**
   * Their order counts: it sets when each of them appears.
   */
  comments: readonly (readonly [artist: number, content: string])[];
  choice?: Choice;
}

const posts: readonly Post[] = [
  {
    artist: 13,
    content: '导航说：您已到达录音棚。',
    photo: 'photo_cabbage',
    comments: [
      [5, '白菜新鲜吗！！！'],
      [16, '人在菜地，心有旋律。'],
    ],
    choice: [
      ['站着别动，我来接你。', '好的！我在第三棵白菜旁边！'],
      ['录点环境音再回来。', '录好了，有一只鹅唱了和声。'],
    ],
  },
  {
    artist: 17,
    content: '……',
    photo: 'photo_cats',
    comments: [
      [4, '冷月姐，你的手机被偷了吗？？'],
      [19, '猫猫！再来一张！再来三张！'],
    ],
    choice: [
      ['下张专辑的封面就用它们。', '它们要先看合同。'],
      ['好可爱！', '手滑。一小时后删。'],
    ],
  },
  {
    artist: 14,
    content: '今天的练习很克制。',
    photo: 'photo_drums',
    comments: [
      [7, '有听众来信，说他家的吊灯在跳舞。'],
      [6, '善哉，窗纸也在动。'],
    ],
    choice: [
      ['那团火是怎么回事？', '节奏太热。'],
      ['消防队来电话了。', '他们问能不能加入乐队。'],
    ],
  },
  {
    artist: 2,
    content: '练习到凌晨三点，月亮在窗外给我伴唱。',
    photo: 'photo_moon',
    comments: [
      [4, '快去睡觉！！！'],
      [3, '它跑调了。'],
    ],
    choice: [
      ['辛苦了，明天放你半天假。', '那另外半天，我可以来公司玩吗？'],
      ['月亮有签约意向吗？', '它说要先看看我们的天花板！'],
    ],
  },
  {
    artist: 0,
    content: '今天的办公室：咖啡、音乐，和一群不肯下班的人。',
    photo: 'photo_office',
    comments: [
      [5, '老板！！！加班费！！！'],
      [19, '我先走啦！……我又回来了！'],
      [17, '嗯。'],
    ],
  },
  {
    artist: 0,
    content: '有人看见我的筷子吗？',
    comments: [
      [14, '……我可以解释。'],
      [3, '声音不错。'],
    ],
  },
];

for (const { artist, content, photo = '', comments, choice } of posts) {
  // A post is an ordinary line that begins a thread. For an artist's post the sender is [2]
  // without a number, as `touch` already tells whose it is.
  const id = say(content, artist ? [2] : [0], { type: POST, touch: artist, photo });
  // Below his own post the artists talk to the player.
  const msg_type = artist ? Kind.COMMENT : Kind.CHAT;
  // Comments hang on `reply`, not on `next`, so they are no part of the talk that may follow.
  // Their time replaces the one reckoned from the length: they come at 4, 9 and 14 seconds, and so
  // keep their order whatever they say.
  lines[id - 1].reply = comments.map(([who, words], i) =>
    say(words, [2, who], { msg_type, time: 4 + 5 * i }),
  );
  // The answers follow the post itself, not its comments. The thread ends with the reaction, whose
  // `next` stays empty.
  if (choice) goOn([id], [choice]);
}

/** With these words an artist gives the player something, at each step of their friendship. */
const gifts = [
  '老板，整理房间时翻出了这个，送你！别问为什么在床底下。',
  '今天演出特别顺利，奖金分你一半！另一半已经吃掉了。',
  '粉丝寄来好多礼物，这份一定要给你。我只拆了一点点。',
  '认识你这么久，一直想说声谢谢。说完了，请收下！',
  '我跟妈妈提起你，她非要我带上这个。',
  '这是我的幸运物，现在它归你管。别弄丢，我会想它的。',
  '如果哪天我忘了为什么唱歌，就把这个拿给我看。',
  '最好的舞台、最好的歌，还有最好的朋友。都在这里了。',
];

/** The numbers of these lines, by the step. */
export const giftLines = gifts.map((words, i) => say(words, [2], { msg_type: Kind.GIFT, lv_reward: i + 1 }));

export const tb_message = table(numbered(lines), {
  next: 'tb_message',
  reply: 'tb_message',
  photo: 'ui/haoyou_pyq/{0}.png',
});
