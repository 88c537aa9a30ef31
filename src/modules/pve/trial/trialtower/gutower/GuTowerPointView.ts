import type { Named } from '@/component/layout';
import type { GuTowerPointTemplate } from '@/conf/trial/trial';
import { Dispatcher, drawPicture, View } from '@/engine';
import type { GuTower } from '@/model/meta/trial/GuTower';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { GameResource } from '@/utils/GameResource';
import { PointWarriorData } from '../PointWarriorData';
import { TowerPointWarriorView } from '../TowerPointWarriorView';
import type layout from './GuTowerPointView.layout';

const GROUND_Y = 272;
/** The keeper stands in the middle, his men behind him. */
const PLACES = [360, 268, 452, 214];
const [LEADER_SCALE, MEN_SCALE] = [1, 0.74];
const STAR = { size: 34, gap: 6 };
const STARS = 3;

export interface GuTowerPointView extends Named<typeof layout> {}

/** A point of the gu tower and its keeper. A tap raises "E_POINT" with its template. */
export class GuTowerPointView extends View {
  template!: GuTowerPointTemplate;
  private readonly guards: TowerPointWarriorView[] = [];

  constructor(private readonly tower: GuTower) {
    super();
    this.createView('GuTowerPointView');
    for (const part of [this, this.attackBtn]) {
      part.on('click', this, () => Dispatcher.dispatch(this, 'E_POINT', this.template));
    }
  }

  setData(template: GuTowerPointTemplate): void {
    this.template = template;
    this.numLabel.text = GameResource.getResource('第{0}關', template.num);
    const warriors = template.getPvePointTemplate()?.warriors.slice(0, PLACES.length) ?? [];
    for (const i of [...warriors.keys()].reverse()) {
      const scale = i ? MEN_SCALE : LEADER_SCALE;
      const guard = this.guardView.addChild(new TowerPointWarriorView()).scale(scale);
      guard.pos(PLACES[i] - (guard.width / 2) * scale, GROUND_Y - (guard.height - 40) * scale);
      this.guards[i] = guard;
    }
    this.draw();
  }

  draw(): void {
    const { template, tower, guards, ledgeImg, guardView, starView, attackBtn } = this;
    const isOpen = tower.isPointOpen(template.id);
    const stars = tower.getPointStar(template.id);
    const { floor } = tower.getTemplate();
    ledgeImg.skin = AssetsUtil.getUIBgUrl(`gu_ledge_${floor}_${isOpen ? 'lit' : 'dark'}.png`);
    const ids = template.getPvePointTemplate()?.warriors ?? [];
    for (const [i, guard] of guards.entries()) guard.dataSource = new PointWarriorData(ids[i], isOpen);
    guardView.gray = !isOpen;
    attackBtn.visible = isOpen && stars < STARS;
    const { graphics } = starView;
    graphics.clear();
    for (let i = 0; i < STARS; i++) {
      const x = (i - STARS / 2) * (STAR.size + STAR.gap);
      const url = i < stars ? 'ui/custom/star_38.png' : 'ui/custom/star_gray_38.png';
      drawPicture(graphics, url, x, -STAR.size / 2, STAR.size, STAR.size);
    }
  }
}
