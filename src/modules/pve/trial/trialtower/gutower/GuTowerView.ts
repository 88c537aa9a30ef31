import { FloorChain, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { Dispatcher } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { GuTower } from '@/model/meta/trial/GuTower';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './GuTowerView.layout';

/** As shares of the valley between the bars, from the first floor at its foot. */
const PLACES = [
  { x: 250, share: 0.86 },
  { x: 480, share: 0.58 },
  { x: 236, share: 0.31 },
];
const BARS = { top: 84, bottom: 176 };
const SCALE = { lowest: 1.42, tallest: 1.74 };

export interface GuTowerView extends Named<typeof layout> {}

/** The floors of the gu tower, with the stars that they have brought. A tap raises "GU_TOWER_VIEW_ITEM" with its floor. */
export class GuTowerView extends AbstractFullPopup {
  private readonly chain = new FloorChain(PLACES.map(({ x }) => ({ x, y: 0 })));
  private soulFeature: Feature | null = null;

  override createChildren(): void {
    super.createChildren();
    this.floorBox.addChild(this.chain);
    this.chain.on('E_FLOOR', this, (id: number) => Dispatcher.dispatch(this, 'GU_TOWER_VIEW_ITEM', id));
    const { guTowerData, profile } = GameData;
    for (const tower of guTowerData.guTowerList) tower.onFlagChange(this, this.drawStar);
    profile.getCd(CounterId.GU_TOWER).onUpdate(this, this.drawChallenges);
    this.drawChallenges();
    this.drawStar();
  }

  override layout(): void {
    super.layout();
    const { height } = ClientConfig;
    const room = height - BARS.top - BARS.bottom;
    const share = (height - ClientConfig.designHeightMin) / (1580 - ClientConfig.designHeightMin);
    const places = PLACES.map((place) => ({ x: place.x, y: BARS.top + room * place.share }));
    this.chain.place(places, SCALE.lowest + (SCALE.tallest - SCALE.lowest) * share);
  }

  setSoulFeature(feature: Feature | null): void {
    this.soulFeature = feature;
    follow(this, feature, this.drawSoul);
    this.drawSoul();
  }

  drawStar(): void {
    const { guTowerList } = GameData.guTowerData;
    const current = guTowerList.findLast((tower) => !tower.hasFlag(GuTower.FLAG_LOCKED));
    this.chain.setData(
      guTowerList.map((tower) => {
        const { floor, levelLimit } = tower.getTemplate();
        const isOpen = !tower.hasFlag(GuTower.FLAG_LOCKED);
        const isTooHigh = GameData.profile.level < levelLimit;
        const lock = isTooHigh ? GameResource.fill('<#r>{0}級開啟<#n>', levelLimit) : '通關上一境開啟';
        return {
          key: tower.templateId,
          isOpen,
          isSelected: tower === current,
          picture: `ui/trial/gu_floor_${floor}_${isOpen ? 'on' : 'off'}.png`,
          name: GameResource.fill('第{0}境', floor),
          note: isOpen ? GameResource.fill('★ {0}/{1}', tower.getTotalStar(), tower.mostStars) : lock,
          dot: tower.hasFlag(GuTower.FLAG_DUE),
        };
      }),
    );
  }

  private drawSoul(): void {
    showRedDot(this.guMuSoulBtn, (this.soulFeature?.displayTipNum ?? 0) > 0);
  }

  private drawChallenges(): void {
    const left = GameData.profile.getCd(CounterId.GU_TOWER).getValue();
    this.challengeLabel.text = GameResource.fill('今日挑戰次數：{0}', left);
  }
}
