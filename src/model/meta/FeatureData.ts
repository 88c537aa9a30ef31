import { Feature } from './Feature';
import { Updater } from './Updater';

/** The tree of features. Event: "FEATURE_UPDATE". */
export class FeatureData extends Updater {
  featureDic: Record<number, Feature> = {};
  selectedNavigate = 0;

  /** The same object for ever, also before the player's data has arrived. */
  getFeature(id: number): Feature {
    return (this.featureDic[id] ??= new Feature(id));
  }

  isFeatureOpen(id: number): boolean {
    return this.featureDic[id]?.open ?? false;
  }

  setSelectedNavigate(id: number): void {
    this.selectedNavigate = id;
    this.update();
  }
}
