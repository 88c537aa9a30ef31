import { CdContext, CdView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type layout from './DragonPreView.layout';

const ATTEMPTS = 2111;

export interface DragonPreView extends Named<typeof layout> {}

/** The preliminaries: the player's tier, how far the next one is, and the way to his next opponent. */
export class DragonPreView extends AbstractFullPopup {
  /** The score of which the player knows. A fight changes the own one before it has ended. */
  lastScore = 0;
  private readonly cdView = new CdView();

  override createChildren(): void {
    super.createChildren();
    const cd = GameData.profile.getCd(ATTEMPTS);
    const look = { fontColor: onDark.text, cdFontColor: onDark.number };
    this.cdView.setContext(new CdContext({ cd, desc: '挑戰次數：', ...look }));
    this.cdBg.addChild(this.cdView);
    follow(this, GameData.dragonData, this.draw);
    this.refresh();
  }

  /** The player has heard of his score. */
  refresh(): void {
    this.lastScore = GameData.dragonData.myInfo.score;
    this.draw();
  }

  private draw(): void {
    const { dragonData } = GameData;
    const { score, rank } = dragonData.myInfo;
    const tier = dragonData.getPreScoreTemplate(score);
    const next = GameConfig.getDragonPreAwardTemplate(tier.id + 1);
    this.tierImg.skin = `ui/dragon/tier_${tier.id}.png`;
    this.tierLabel.text = tier.name;
    const place = rank > 0 ? GameResource.getResource('第{0}名', rank) : '未上榜';
    const text = GameResource.getResource('積分：<#o>{0}<#n>　{1}', score, place);
    writeIn(this.scoreBox, text, { size: 24, align: 'right', on: 'dark' });
    this.scoreBar.label = next ? `${score}/${next.scoreFloor}` : '最高段位';
    this.scoreBar.value = next ? (score - tier.scoreFloor) / (next.scoreFloor - tier.scoreFloor) : 1;
  }
}
