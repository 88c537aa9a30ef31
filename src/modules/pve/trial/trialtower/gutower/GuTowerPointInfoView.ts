import type { GuTowerPointTemplate } from '@/conf/trial/trial';
import { GameData } from '@/model/meta/GameData';
import { PointInfoView } from '../PointInfoView';
import { GuTowerPointInfoViewItem } from './GuTowerPointInfoViewItem';

/** A point of the gu tower. */
export class GuTowerPointInfoView extends PointInfoView {
  constructor(readonly template: GuTowerPointTemplate) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.recordList.itemRender = GuTowerPointInfoViewItem;
  }

  protected draw(): void {
    const { template } = this;
    const tower = GameData.guTowerData.guTowerMap[template.floor];
    this.ground = `tower_guard_${tower?.getTemplate().floor ?? 0}.png`;
    this.drawPoint(template.num, template.getKeywordStr(), template.awards, template.getPvePointTemplate());
    this.setAttackable(!!tower?.isPointOpen(template.id), false);
  }
}
