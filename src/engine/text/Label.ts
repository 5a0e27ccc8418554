import { TextNode } from './TextNode';
import type { Run } from './writing/breakLines';

/** A text in one style. */
export class Label extends TextNode {
  private content = '';
  private following = '';

  constructor(text = '') {
    super();
    this.text = text;
  }

  get text(): string {
    return this.content;
  }
  set text(value: string | number) {
    this.write(`${value ?? ''}`);
  }

  /** Shows a text and leaves room for what will follow it, so that no letter moves when that comes. */
  write(text: string, following = ''): void {
    if (text === this.content && following === this.following) return;
    this.content = text;
    this.following = following;
    this.textChanged();
  }

  override get dataSource(): any {
    return this.content;
  }
  override set dataSource(value: string | number) {
    this.text = value;
  }

  protected get runs(): readonly Run[] {
    const { content, following, textStyle: style } = this;
    const seen = content ? [{ text: content, style }] : [];
    if (!following) return seen;
    const unseen = { ...style, color: 'transparent', strokeColor: 'transparent' };
    return [...seen, { text: following, style: unseen }];
  }
}
