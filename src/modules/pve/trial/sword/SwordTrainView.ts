import { AbstractFullTabPopup } from '@/component';
import type { Named } from '@/component/layout';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { SwordData } from '@/model/meta/trial/SwordData';
import type layout from './SwordTrainView.layout';

export interface SwordTrainView extends Pick<Named<typeof layout>, 'ruleBtn'> {}

/** A tab for each kind of sword training. It opens on one that has attempts left. */
export class SwordTrainView extends AbstractFullTabPopup {
  override readonly ground = {
    1005010701: 'ui/bg/sword_hall_1.jpg',
    1005010702: 'ui/bg/sword_hall_2.jpg',
  };

  get featureId(): number {
    return 10050107;
  }

  override getFeatureList(): Feature[] {
    return GameData.featureData.getFeature(this.featureId).visibleChildren;
  }

  override updateFeatureList(): void {
    const open = this.getFeatureList().filter((feature) => feature.open);
    this.currentFeature ??= open.find(({ id }) => GameData.swordData.getAttempts(SwordData.typeOf(id)) > 0) ?? open[0];
    super.updateFeatureList();
  }
}
