import { ListCell, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { Dispatcher, stamp } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Career } from '@/model/meta/career/Career';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type layout from './CareerViewItem.layout';

export interface CareerViewItem extends Named<typeof layout> {}

/** The way into a career. A tap raises "E_CLICK" with its id. */
export class CareerViewItem extends ListCell<Career> {
  constructor() {
    super();
    this.createView('CareerViewItem');
    this.on('mousedown', this, () => stamp(this));
    this.on('click', this, () => Dispatcher.dispatch(this, 'E_CLICK', this.dataSource?.templateId));
  }

  protected draw(career: Career): void {
    const { id, name, feature: featureId, desc } = career.getTemplate();
    const feature = GameData.featureData.getFeature(featureId);
    this.photoImg.skin = AssetsUtil.getUIBgUrl(`career_${id}.png`);
    this.nameLabel.text = name;
    this.levelLabel.text = GameUtil.getShowLevel(career.level);
    this.descLabel.text = desc;
    this.lockBox.visible = !feature.open;
    this.lockLabel.text = feature.getLockDesc();
    showRedDot(this.dotBox, feature.displayTipNum > 0, 20, 6);
  }
}
