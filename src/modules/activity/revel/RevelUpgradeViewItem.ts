import { dressButton, RecordCell } from '@/component';
import { drawFeatureIcon } from '@/component/feature/drawFeature';
import type { Named } from '@/component/layout';
import type { RevelUpgradeTemplate } from '@/conf/activity/RevelUpgradeTemplate';
import { GameConfig } from '@/conf/GameConfig';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type layout from './RevelUpgradeViewItem.layout';

interface Way {
  name: string;
  desc: string;
  /** Where it leads. */
  feature: Feature | null;
}

export function featureOf({ pathType }: RevelUpgradeTemplate): Feature | null {
  const id = GameConfig.getQuestsPathTemplate(pathType)?.feature ?? 0;
  return GameConfig.getFeatureTemplate(id) ? GameData.featureData.getFeature(id) : null;
}

export interface RevelUpgradeViewItem extends Named<typeof layout> {}

/** One way to rise. A closed one can be tapped, too, and then says what opens it. */
export class RevelUpgradeViewItem extends RecordCell<RevelUpgradeTemplate, Way, 'go'> {
  protected override readonly events = { go: 'E_REVEL_PATH' };

  constructor() {
    super();
    this.createView('RevelUpgradeViewItem');
    this.on('click', this, () => this.raise('go'));
  }

  protected describe(way: RevelUpgradeTemplate): Way {
    return { name: way.name, desc: way.desc, feature: featureOf(way) };
  }

  protected draw({ name, desc, feature }: Way): void {
    const { nameLabel, descLabel, button, iconView } = this;
    const isOpen = feature?.open ?? true;
    nameLabel.text = name;
    descLabel.text = desc;
    iconView.graphics.clear();
    if (feature) drawFeatureIcon(iconView, feature, 0, 0, 72);
    dressButton(button, { label: isOpen ? '前往' : feature!.getLockDesc(), kind: isOpen ? 'primary' : 'secondary' });
  }
}
