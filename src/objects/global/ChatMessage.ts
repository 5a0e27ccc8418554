/** What one chat line says, who says it and where. */
export class ChatMessage {
  /** Who speaks; "" while there is no line, "system" for the server. */
  guid = '';
  name = '';
  /** One of the `CHAT_TYPE_` codes. */
  type = 0;
  sex = 0;
  /** Markup. */
  content = '';
  time = 0;
  head = '';
  lv = 0;
  viplv = 0;
  /** The channel in which the line is shown. */
  chat_select = 0;
  titleId = 0;
  noticeLv = 0;

  /** Makes it another line. What is not given is empty. */
  init(line: Partial<Omit<ChatMessage, 'init'>> = {}): this {
    return Object.assign(this, EMPTY, line);
  }
}

const EMPTY = new ChatMessage();
