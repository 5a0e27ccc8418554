import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Image, ViewOf } from '../../../engine';
import { getArtistRateImg } from '../../../ui/display/pictures';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarData } from '../../artists/StarData';

type Place = ViewOf<'TuanTiZhaoShengBanUI'>['view_member0'];

const folder = `${AssetPath.ui}tuantizhaoshengban/`;
const NAME_WIDTH = 8;
/** Stands where nobody is. */
const NOBODY = 'tu_zw';

export const groupPicture = (name: string, type = 'png'): string => `${folder}${name}.${type}`;

/** What a bond adds, given in hundredths of a per cent. */
export const percent = (bond: number): string => `${(bond / 100).toFixed(2)}%`;

/** The light in which an artist comes on stage. */
export function stageLight(place: Place): EffectSprite {
  const effect = place.image_star.addChild(new EffectSprite(EffectTable.EFFECT_SHANGZHEN, true));
  effect.position.set(place.image_star.width / 2, place.image_star.height / 2);
  effect.blendMode = 'add';
  return effect;
}

/** Puts an artist into a place of a group. */
export function showMember(place: Place, star: StarData, ability: string): void {
  const { starTemp, starForce, starAllName, starId } = star;
  place.image_star.skin = app.starMgr.getStarIcon(starId);
  place.image_quality.skin = getArtistRateImg(starTemp?.quality ?? 0);
  place.txt_name.text = TextHelper.getLimitStr(starAllName, NAME_WIDTH);
  place.txt_ability.text = StringUtil.substitute(ability, TextHelper.sampleNum(starForce));
}

/** A head in a row of them, or the sign of an empty place. */
export function showHead(head: { img_head: Image; image_mask: Image }, artist: number | undefined): void {
  head.image_mask.visible = false;
  head.img_head.skin = artist ? app.starMgr.getStarIcon_1(artist) : groupPicture(NOBODY);
}
