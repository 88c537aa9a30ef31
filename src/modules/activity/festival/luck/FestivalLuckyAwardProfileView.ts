import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import type { FestivalLuckyAward } from '@/model/meta/festival/FestivalLuckyAward';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './FestivalLuckyAwardProfileView.layout';

const COLUMN = 300;
const LINE = 33;

export interface FestivalLuckyAwardProfileView extends Named<typeof layout> {}

/** Who has reached a tier, page by page. */
export class FestivalLuckyAwardProfileView extends AbstractPopup {
  constructor(readonly tier: FestivalLuckyAward) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.draw();
  }

  draw(): void {
    const { name, total, currPage, pages, profileMap } = this.tier;
    const { graphics } = this.nameSp;
    writeIn(this.headBox, GameResource.getResource('以下玩家獲得{0}：<#o>（共{1}人）<#n>', name, total), { size: 24 });
    graphics.clear();
    for (const [i, winner] of (profileMap[currPage] ?? []).entries()) {
      graphics.fillText(winner, (i % 2) * COLUMN, Math.floor(i / 2) * LINE, {
        font: 'body',
        size: 22,
        color: onPaper.text,
      });
    }
    this.frontBtn.visible = currPage > 1;
    this.nextBtn.visible = currPage < pages;
    this.pageLabel.text = `${Math.min(currPage, pages)}/${pages}`;
  }
}
