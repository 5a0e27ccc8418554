import { AssetPath } from '../../ui/registry/AssetPath';

/** What the stage needs before it can open. */
export const stageFiles = [`${AssetPath.atlas_ui}luzhi2.atlas`, `${AssetPath.atlas_ui}luzhi_tongyong.atlas`];
/** The figure that opens it. */
export const CURTAIN = 'kaichang2';
