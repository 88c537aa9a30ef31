import type { Named } from '@/component/layout';
import type { GuTowerPointTemplate } from '@/conf/trial/trial';
import { Dispatcher, drawPicture, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { GuTower } from '@/model/meta/trial/GuTower';
import { GameResource } from '@/utils/GameResource';
import { FloorGuards } from '../FloorGuards';
import type layout from './GuTowerPointView.layout';

const GUARD = { x: 360, y: 272 };
const PLACES = [0, -92, 92, -146];
const STAR = { size: 34, gap: 6 };
const STARS = 3;

export interface GuTowerPointView extends Named<typeof layout> {}

/** A point of the gu tower and its keeper. A tap raises "E_POINT" with its template. */
export class GuTowerPointView extends View {
  template!: GuTowerPointTemplate;
  private guards!: FloorGuards;

  constructor(private readonly tower: GuTower) {
    super();
    this.createView('GuTowerPointView');
    this.on('click', this, () => Dispatcher.dispatch(this, 'E_POINT', this.template));
  }

  setData(template: GuTowerPointTemplate): void {
    this.template = template;
    this.numLabel.text = GameResource.fill('第{0}關', template.num);
    this.guards = this.guardView.addChild(new FloorGuards(template.getPvePointTemplate(), PLACES));
    this.guards.pos(GUARD.x, GUARD.y);
    this.draw();
  }

  draw(): void {
    const { template, tower, guards, ledgeImg, starView, attackBtn } = this;
    const isOpen = tower.isPointOpen(template.id);
    const stars = tower.getPointStar(template.id);
    const { floor } = tower.getTemplate();
    ledgeImg.skin = AssetsUtil.getUIBgUrl(`gu_ledge_${floor}_${isOpen ? 'lit' : 'dark'}.png`);
    guards.show(isOpen);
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
