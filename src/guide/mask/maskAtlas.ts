import { AssetPath } from '../../ui/registry/AssetPath';

/** The pictures of the explanations around the mask. */
export const MASK_ATLAS = `${AssetPath.atlas_ui}yindao.atlas`;
