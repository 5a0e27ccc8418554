import { TextNode } from './TextNode';
import type { Run } from './writing/breakLines';

/** A text in one style. */
export class Label extends TextNode {
  private content = '';

  constructor(text = '') {
    super();
    this.text = text;
  }

  get text(): string {
    return this.content;
  }
  set text(value: string | number) {
    const text = `${value ?? ''}`;
    if (text === this.content) return;
    this.content = text;
    this.textChanged();
  }

  override get dataSource(): any {
    return this.content;
  }
  override set dataSource(value: string | number) {
    this.text = value;
  }

  protected get runs(): readonly Run[] {
    return this.content ? [{ text: this.content, style: this.textStyle }] : [];
  }
}
