import { app } from '../../../core/app';
import { WishRecord } from './choices';

const WISHES = 12;

/** The records that the player wishes for, and which of them he has made. */
export function readWishes(): WishRecord[] {
  const wishes: WishRecord[] = [];
  for (let i = 0; i < WISHES; i++) {
    const id = app.player.GetRecordWishList(i);
    if (!id) continue;
    const wish = new WishRecord();
    wish.id = id;
    wish.isRecord = app.player.GetRecordWishCount(i) > 0;
    wishes.push(wish);
  }
  return wishes;
}
