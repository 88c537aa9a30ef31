import { AwardStrip, Rays, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { AwardItem } from '@/conf/item/AwardItem';
import { ArenaRankAwardTemplate } from '@/conf/trial/ArenaRankAwardTemplate';
import { Ease, Tween } from '@/engine';
import type { FightResultAction } from '@/model/meta/fight/FightAction';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup } from '@/view';
import type layout from './ArenaBestRankAwardView.layout';
import { TierBadge } from './TierBadge';

const LADDER = 1;
const CELL = 88;
const RAYS = 210;
const STAMP_MS = 300;

export interface ArenaBestRankAwardView extends Named<typeof layout> {}

/** The player has never stood so high. */
export class ArenaBestRankAwardView extends AbstractPopup {
  override celebrates = true;
  private readonly badge = new TierBadge();

  constructor(readonly resultAction: FightResultAction) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { rank = 0, oldRank = 0, extraAwardList } = this.resultAction;
    const now = GameResource.fill('當前排名：<{0}>{1}<#n>', onDark.good, rank);
    writeIn(this.rankBox, `${now} <#g>▲${oldRank - rank}<#n>`, { on: 'dark', font: 'title', size: 28 });
    writeIn(this.oldRankBox, GameResource.fill('歷史排名：<#o>{0}<#n>', oldRank), { on: 'dark', size: 24 });
    this.badgeBox.addChildren(new Rays(RAYS), this.badge);
    this.badge.setData(ArenaRankAwardTemplate.getTemplateByRank(rank, LADDER));
    const awards = this.awardBox.addChild(new AwardStrip(CELL, 'center'));
    awards.width = this.awardBox.width;
    awards.setAwards(AwardItem.generate(extraAwardList));
    this.okBtn.on('click', this, this.onClose);
  }

  override showHandler(): void {
    super.showHandler();
    Tween.from(this.badge, { scaleX: 1.5, scaleY: 1.5 }, SpeedUtil.transformTime(STAMP_MS), Ease.backOut);
  }
}
