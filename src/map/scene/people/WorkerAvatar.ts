import { Image } from '../../../engine';
import { AvatarAction } from '../../units/AvatarAction';
import { ActionTalk } from '../../units/actions/ActionTalk';
import { Unit } from '../../units/Unit';
import type { Worker } from '../../units/Worker';
import { WorkerStatus, WorkStatus } from '../../units/workerStates';
import { AssetFrameAnimation } from '../frames/AssetFrameAnimation';
import type { SceneLayers } from '../SceneLayers';
import { TalkingAvatar } from './TalkingAvatar';

const WORKER_SCALE = 0.95;

/** How the work goes, as a sign and as the pace of the movements. */
const moods = {
  [WorkStatus.NONE]: { title: 0, slowness: 1 },
  [WorkStatus.FIRE]: { title: Unit.TITLE_FIRE, slowness: 0.2 },
  [WorkStatus.LAZY]: { title: Unit.TITLE_LAZY, slowness: 1.5 },
};

/** One of the staff, with what he makes at his work, his mood and his reward. */
export class WorkerAvatar extends TalkingAvatar<Worker> {
  protected override readonly talkLines = [
    '你好,老板?',
    '有什么事情吗,老板?',
    '别闹了,老板!',
    '对,你说的没错!',
    'Yes,Sir!',
  ];
  private readonly work = new AssetFrameAnimation();
  private readonly workPicture: Image;
  private workName = '';
  private eventID = 0;
  private isReacting = false;

  constructor(worker: Worker, layers: SceneLayers) {
    super(worker, layers, 'worker', `scene/avatar/worker/${worker.asset}`, WORKER_SCALE);
    this.work.loop = true;
    this.workPicture = layers.work.addChild(new Image());
    this.workPicture.scale.set(this.size);
  }

  override update(elapsed: number): void {
    const { eventID, speakRemainTime, workStatus } = this.unit;
    if (eventID !== this.eventID) {
      this.eventID = eventID;
      if (eventID) this.awardInfo();
      else this.clearAwardInfo();
    }
    if (!eventID) {
      if (speakRemainTime > 0 && !this.speakString) this.randomTalk();
      const { title, slowness } = moods[workStatus];
      this.titleState = title;
      this.frames.animationSpeed = slowness;
      this.work.animationSpeed = slowness;
    }
    super.update(elapsed);
    this.drawWork(elapsed);
  }

  /**
   * Who is tapped while he strolls about jumps and says something. Until he is done he takes no notice; nor does anybody
   * with a job, unless a reward waits with him: the tap is one on his office.
   */
  override onMouseUp(x: number, y: number): boolean {
    const { unit } = this;
    const isFree = unit.status === WorkerStatus.STROLL;
    if (this.isReacting || !(isFree || unit.eventID) || !super.onMouseUp(x, y)) return false;
    if (!isFree) return true;
    this.isReacting = true;
    unit.jump();
    const talk = new ActionTalk(unit);
    talk.onFinalize = () => {
      this.isReacting = false;
    };
    unit.pushAction(talk);
    return true;
  }

  override clear(): void {
    this.work.clear();
    this.workPicture.destroy();
    super.clear();
  }

  protected override onSkin(action: number, toward: number): void {
    const name = workOf(action, toward);
    if (name === this.workName) return;
    this.workName = name;
    if (!name) {
      this.work.clear();
      return;
    }
    const folder = `scene/effect/${this.unit.asset}${name}`;
    this.work.load(`${folder}/1000{0}.png`, [`custom_atlas/${folder}.atlas`]);
    this.work.play();
  }

  private drawWork(elapsed: number): void {
    const { work, workPicture, node } = this;
    work.update(elapsed);
    const { texture } = work;
    const isSeen = !!texture && node.visible;
    if (workPicture.visible !== isSeen) workPicture.visible = isSeen;
    if (!isSeen || texture === workPicture.texture) return;
    workPicture.texture = texture;
    workPicture.pivot.set(texture.width / 2, texture.height);
    workPicture.position.copyFrom(node.position);
  }
}

/** What is seen over the head of somebody at work. */
function workOf(action: number, toward: number): string {
  if (action === AvatarAction.WORKING) return toward < 2 ? 'Work1' : '';
  if (action === AvatarAction.WORKING2) return 'LuYin';
  return action === AvatarAction.WORKING4 ? 'XieGe' : '';
}
