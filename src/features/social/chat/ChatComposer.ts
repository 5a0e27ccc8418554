import { app } from '../../../core/app';
import { decoded } from '../../../core/text/decoded';
import { TextHelper } from '../../../core/text/TextHelper';
import {
  EngineEvent,
  Image,
  type Label,
  type Node,
  type Panel,
  stage,
  type TextInput,
} from '../../../engine';
import type { PointerInput } from '../../../engine/events/PointerInput';
import { TemplateStore } from '../../../templates/TemplateStore';
import { Scope } from '../../../ui/page/Scope';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { ChatMgr } from './ChatMgr';

/** The letters and the faces that a line can hold. */
const [LETTERS, FACES] = [50, 5];
/** The faces in the panel, from the middle of one to the next. */
const [COLUMNS, COLUMN, ROW, FIRST] = [8, 67, 60, 25];

interface ComposerView {
  txt_input: TextInput;
  /** Tells how long the player has to wait, in place of the input. */
  txt_cd: Label;
  btn_send: Node;
  btn_face: Node;
  box_face: Node;
  panel_face: Panel;
}

const countFaces = (text: string): number => text.match(TextHelper.LABEL_BQ)?.length ?? 0;

/** Where the player writes into a chat: a line of text, faces, and a pause after each line. */
export class ChatComposer {
  private readonly scope: Scope<this> = new Scope(this);
  private readonly restY: number;
  /** When the player may speak again, in server seconds. */
  private silentUntil = 0;

  /**
   * Lives as long as the `owner`, a page's scope. `say` gets what the player wants to say; it calls `pauseUntil` when
   * that has gone out. With `recalls` the arrow keys bring back what he said before.
   */
  constructor(
    owner: Pick<Scope<object>, 'add'>,
    private readonly view: ComposerView,
    private readonly say: (text: string) => void,
    private readonly recalls = false,
  ) {
    const { scope } = this;
    const { txt_input, btn_send, btn_face, box_face } = view;
    owner.add(() => scope.end());
    this.restY = box_face.y;
    txt_input.maxChars = LETTERS;
    box_face.visible = false;
    this.addFaces();
    scope.tap(btn_send, this.send);
    scope.tap(btn_face, this.turnFaces);
    scope.listen(txt_input, EngineEvent.ENTER, this.send);
    scope.listen(stage, EngineEvent.MOUSE_DOWN, this.pressed);
    if (recalls) scope.listen(stage, EngineEvent.KEY_DOWN, this.recall);
    // Enter says something here, and opens nothing.
    const { uiRoot } = app;
    const { isPauseKey } = uiRoot;
    uiRoot.isPauseKey = true;
    scope.add(() => {
      uiRoot.isPauseKey = isPauseKey;
    });
    scope.everySecond(this.showPause);
  }

  pauseUntil(time: number): void {
    this.silentUntil = time;
    this.showPause();
  }

  private get pause(): number {
    return Math.trunc(this.silentUntil - app.now);
  }

  private showPause(): void {
    const { txt_input, txt_cd, btn_send, btn_face } = this.view;
    const { pause } = this;
    const isFree = pause <= 0;
    txt_input.visible = txt_input.editable = isFree;
    txt_cd.visible = !isFree;
    txt_cd.text = isFree ? '' : `还剩 ${pause} 秒可发言`;
    for (const button of [btn_send, btn_face]) {
      button.mouseEnabled = isFree;
      button.gray = !isFree;
    }
    if (!isFree) this.empty();
  }

  private empty(): void {
    const { txt_input } = this.view;
    txt_input.text = '';
    txt_input.focus = false;
  }

  private send(): void {
    const { text: written } = this.view.txt_input;
    if (this.pause > 0) return;
    if (countFaces(written) > FACES) {
      app.showTip('表情太多了哦~');
      return;
    }
    const text = written.replace('&', '');
    if (!text.trim()) {
      app.showTip('请输入聊天文字~');
      return;
    }
    const line = decoded(text);
    if (line === undefined) app.showTip('文字中含非法字符，请重新输入~');
    else {
      this.say(line);
      if (this.recalls) app.uiRoot.saveChatSendRecord(line);
    }
    this.empty();
  }

  private recall({ key }: KeyboardEvent): void {
    const { txt_input } = this.view;
    if (txt_input.focus && (key === 'ArrowUp' || key === 'ArrowDown'))
      txt_input.text = app.uiRoot.getChatRecord(key === 'ArrowUp');
  }

  private addFaces(): void {
    for (let i = 0; i < ChatMgr.MAX_BQ_COUNT; i++) {
      const face = this.view.panel_face.addChild(new Image());
      face.skin = `ui/face/face_${i}.png`;
      face.anchorX = face.anchorY = 0.5;
      face.position.set((i % COLUMNS) * COLUMN + FIRST, Math.floor(i / COLUMNS) * ROW + FIRST);
      this.scope.tap(face, this.addFace, [i]);
    }
  }

  private addFace(index: number): void {
    const { txt_input, box_face } = this.view;
    const word = TemplateStore.getExpressionTempById(index + 1)?.word ?? '';
    box_face.visible = false;
    if (countFaces(txt_input.text) >= FACES) app.showTip('表情太多了哦~');
    else if ([...txt_input.text, ...word].length <= LETTERS) txt_input.text += word;
  }

  private turnFaces(): void {
    const { box_face } = this.view;
    box_face.visible = !box_face.visible;
    // The box may still move since the last time.
    box_face.y = this.restY;
    if (box_face.visible) ButtonTween.openBox(box_face);
  }

  private pressed({ target }: PointerInput<Node>): void {
    const { btn_face, box_face } = this.view;
    for (let node: Node | null = target; node; node = node.parent as Node | null)
      if (node === btn_face || node === box_face) return;
    box_face.visible = false;
  }
}
