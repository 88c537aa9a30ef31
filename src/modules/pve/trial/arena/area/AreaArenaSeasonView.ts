import { Rays, StagedResultView } from '@/component';
import type { Named } from '@/component/layout';
import { ArenaRankAwardTemplate } from '@/conf/trial/ArenaRankAwardTemplate';
import { Ease, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { ArenaSeason } from '@/model/meta/tournament/ArenaSeason';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { TierBadge } from '../TierBadge';
import type layout from './AreaArenaSeasonView.layout';

const LADDER = 2;
const LIGHT = 420;
const BADGE_SCALE = 1.25;
const FLASH_MS = 300;
const FLASH_SCALE = 1.6;

export interface AreaArenaSeasonView extends Named<typeof layout> {}

/** How a season among all servers has ended for the player. */
export class AreaArenaSeasonView extends StagedResultView {
  private readonly season = GameData.areaArenaData.arenaSeason ?? new ArenaSeason();
  private readonly tier = ArenaRankAwardTemplate.getTemplateByRank(this.season.rank, LADDER);

  constructor() {
    super('賽季總結');
  }

  override createChildren(): void {
    super.createChildren();
    const { figureImg, lightBox, tierLabel, tier, season } = this;
    const { count, winCount, score } = season;
    const major = GameData.warriorData.getMajorWarrior();
    if (major) figureImg.skin = AssetsUtil.getWinnerBodyUrl(major.getBodyAssets());
    lightBox.addChild(new Rays(LIGHT));
    lightBox.visible = false;
    tierLabel.text = tier?.getLevelName() ?? '';
    this.addBadge();
    this.countLabel.text = String(count);
    this.winLabel.text = `${Math.floor((100 * winCount) / Math.max(1, count))}％`;
    this.scoreLabel.text = String(score);
  }

  protected play(): void {
    const { figureBox, countLine, winLine, scoreLine, seal, nameBg, nameBox } = this;
    this.allowClose({ tap: false })
      .fadeIn(figureBox)
      .slideIn(countLine, winLine, scoreLine)
      .stamp(seal)
      .call(() => this.land())
      .fadeIn(nameBg, nameBox);
  }

  /** The seal flashes once, and light begins to turn behind it. */
  private land(): void {
    this.lightBox.visible = true;
    const flash = this.addBadge();
    flash.alpha = 0.6;
    const scale = BADGE_SCALE * FLASH_SCALE;
    const ms = SpeedUtil.transformTime(FLASH_MS);
    Tween.to(flash, { scaleX: scale, scaleY: scale, alpha: 0 }, ms, Ease.sineOut, () => flash.destroy());
  }

  private addBadge(): TierBadge {
    const badge = this.seal.addChild(new TierBadge());
    badge.scale(BADGE_SCALE).setData(this.tier);
    return badge;
  }
}
