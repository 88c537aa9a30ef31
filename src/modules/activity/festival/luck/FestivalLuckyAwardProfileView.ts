import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import type { FestivalLuckyAward } from '@/model/meta/festival/FestivalLuckyAward';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './FestivalLuckyAwardProfileView.layout';

/** Two names stand in each. */
const LINE = { width: 592, height: 34.5 };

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
    writeIn(this.headBox, GameResource.fill('以下玩家獲得{0}：<#o>（共{1}人）<#n>', name, total), {
      font: 'title',
      size: 26,
      align: 'center',
    });
    graphics.clear();
    for (const [i, winner] of (profileMap[currPage] ?? []).entries()) {
      const y = Math.floor(i / 2) * LINE.height;
      if (i % 4 === 0) TextureUtil.drawSkin(graphics, 'band', 0, y, LINE.width, LINE.height);
      graphics.fillText(winner, (LINE.width * ((i % 2) + 0.5)) / 2, y + LINE.height / 2, {
        font: 'body',
        size: 23,
        color: onPaper.text,
        align: 'center',
        valign: 'middle',
      });
    }
    this.frontBtn.visible = currPage > 1;
    this.nextBtn.visible = currPage < pages;
    this.pageLabel.text = `${Math.min(currPage, pages)}/${pages}`;
  }
}
