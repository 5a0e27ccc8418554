import type { Notice } from '../../app/login/adapter';
import type { Box, Image, Label, RichText } from '../../engine';

interface NoticeView {
  img_new: Image;
  label_Title: Label;
  label_Content: RichText;
  box_c: Box;
}

/** Shows a notice, or none. Its text scrolls as far as it is long. */
export function showNotice(
  { img_new, label_Title, label_Content, box_c }: NoticeView,
  notice?: Notice,
): void {
  img_new.visible = false;
  label_Title.text = notice?.title ?? '';
  label_Content.innerHTML = notice?.detail ?? '';
  box_c.height = label_Content.textHeight;
}
