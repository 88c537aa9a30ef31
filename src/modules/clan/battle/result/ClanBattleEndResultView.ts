import { Rays, StagedResultView } from '@/component';
import type { Named } from '@/component/layout';
import { ink, onDark, seal } from '@/component/layout/tokens';
import { HBox, type Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ClanBattleLastRecordInfo } from '@/model/meta/clan/ClanBattleLastRecordInfo';
import { GameResource } from '@/utils/GameResource';
import { ClanItemView_88_80 } from '../ClanItemView_88_80';
import { drawStars } from '../drawStars';
import type layout from './ClanBattleEndResultView.layout';

const LIGHT = 420;
const STARS = 3;
const VALUE = { font: 'body', size: 30, bold: true, color: onDark.number, valign: 'middle' } as const;

export interface ClanBattleEndResultView extends Named<typeof layout> {}

/** How a battle has ended for the clan, and what the player had in it. */
export class ClanBattleEndResultView extends StagedResultView {
  private readonly awards = Object.assign(new HBox(), { space: 16, centerX: 0 });

  constructor(private readonly record: ClanBattleLastRecordInfo) {
    super('仙盟戰');
  }

  override createChildren(): void {
    super.createChildren();
    const { record, lightBox, endImg } = this;
    const isDraw = record.myClanStar <= 0 && record.targetClanStar <= 0;
    const hasWon = !isDraw && record.isMyWin();
    lightBox.addChild(new Rays(LIGHT, hasWon ? seal[300] : ink[300]));
    lightBox.visible = false;
    endImg.skin = AssetsUtil.getClanBattleUrl(`end_${isDraw ? 'draw' : hasWon ? 'win' : 'fail'}.png`);
    this.draw();
  }

  /** It shows only once: the phone's back key doesn't take it away. */
  override onEscape(): boolean {
    return true;
  }

  protected play(): void {
    const { resultTitle, otherView, recordImg, rivalImg, selfImg, assistImg, awardTitle, endImg, awardBox } = this;
    this.fadeIn(resultTitle)
      .slideIn(otherView, recordImg, rivalImg, selfImg, assistImg)
      .stamp(endImg)
      .call(() => {
        this.lightBox.visible = true;
      })
      .fadeIn(awardTitle, awardBox)
      .allowClose({ tap: false });
  }

  private draw(): void {
    const { record, otherView } = this;
    const { myClanStar, targetClanStar, selfWinCount, selfAssistCount } = record;
    if (myClanStar === targetClanStar && myClanStar > 0) {
      otherView.text = `${record.isMyWin() ? '我方率先達成' : '對方率先達成'} ★${myClanStar}`;
      otherView.color = record.isMyWin() ? onDark.good : onDark.bad;
    }
    writeStars(this.resultView, myClanStar);
    writeStars(this.rivalView, targetClanStar);
    writeWins(this.selfView, STARS, GameResource.fill('{0}全勝', selfWinCount));
    writeWins(this.assistView, STARS - 1, GameResource.fill('{0}小勝', selfAssistCount));
    const tier = record.getAwardTemplate();
    this.awardBox.addChild(this.awards);
    for (const award of tier ? [...tier.awardExp, ...tier.awardItems] : []) {
      this.awards.addChild(new ClanItemView_88_80()).dataSource = award;
    }
    this.awards.refresh();
  }
}

function writeStars({ graphics }: Sprite, count: number): void {
  drawStars(graphics, 20, 0, 1, 1, 34);
  graphics.fillText(String(count), 50, 0, VALUE);
}

function writeWins({ graphics }: Sprite, lit: number, text: string): void {
  drawStars(graphics, 46, 0, lit, STARS, 24);
  graphics.fillText(text, 110, 0, { ...VALUE, size: 24, color: onDark.text });
}
