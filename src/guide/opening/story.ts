import { AssetPath } from '../../ui/registry/AssetPath';

/** A line of the talk, with the answers that the player can choose from; each leads on the same way. */
export interface TalkStep {
  speaker: string;
  text: string;
  portrait?: string;
  answers?: readonly [string, string, string];
}

export const COMIC_FRAMES = 7;

/** On the way to the company. The second step is a picture without words. */
export const arrival: readonly string[] = [
  '今天的风，好像带着旋律。\n爷爷留下的音乐公司，就在前面了。\n从今天起，我就是董事长……\n我，真的可以吗？',
  '',
];

const reporter = `${AssetPath.icon}npc_2.png`;
const secretary = `${AssetPath.icon}npc_5.png`;

export const talk: readonly TalkStep[] = [
  { speaker: '旁白', text: '刚到公司门口，一大群记者就围了上来，闪光灯亮成一片。' },
  {
    speaker: '记者',
    text: '您就是新任董事长吧？请问接手公司之前，您是做什么的呢？',
    portrait: reporter,
    answers: ['我是一名歌手', '我刚刚大学毕业', '我开过一家唱片店'],
  },
  {
    speaker: '记者',
    text: '听说公司已经很久没有发过唱片了，接手这样的公司，您是什么心情？',
    portrait: reporter,
    answers: ['信心满满！', '有一点点紧张', '音乐不会骗人'],
  },
  { speaker: '旁白', text: '就在这时，一位扎着马尾的女孩挤进人群，拉起你就往里走。' },
  {
    speaker: '秘书小甜',
    text: '董事长，您可算来了！我是您的秘书小甜，以后公司的大事小事都可以问我哦~',
    portrait: secretary,
  },
  { speaker: '秘书小甜', text: '请先填好这张登记表，我们的音乐公司就正式开张啦！', portrait: secretary },
];
