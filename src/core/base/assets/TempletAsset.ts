import { loader } from '../../../engine/load/Loader';
import { RefAsset } from './RefAsset';

/** A skeleton, of which any number of figures can be built. */
export class TempletAsset extends RefAsset {
  static override Get(address: string): TempletAsset {
    const url = loader.format(address);
    return (RefAsset._refMap.get(url) as TempletAsset) ?? RefAsset.start(new TempletAsset(url));
  }
}
