import { ItemTooltip, ItemView, lightPoster, priceText, showRedDot, TooltipProxy, writeIn } from '@/component';
import { writeLink } from '@/component/control/writeLink';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { FlyResView } from '@/component/message/flights';
import { GameConfig } from '@/conf/GameConfig';
import { JADE } from '@/conf/goods';
import { INN_COPPER, INN_EXP } from '@/conf/inn/InnConstants';
import { CounterId } from '@/conf/profile/CounterId';
import { Facade } from '@/core/mvc';
import { type Box, type Button, Ease, type PointerEvt, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { InnDrawService } from '@/model/service/common/inn/InnDrawService';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractPopup } from '@/view';
import type layout from './InnDrawView.layout';

const BAR_MS = 240;
const AWARD = 88;

export interface InnDrawView extends Named<typeof layout> {}

/** The tree in the inn's yard that is shaken for luck: for jade, or for the inn's own copper. */
export class InnDrawView extends AbstractPopup {
  private readonly itemView = new ItemView(AWARD, AWARD - 8);

  override createChildren(): void {
    super.createChildren();
    const { innData, itemData, profile } = GameData;
    this.awardBox.addChild(this.itemView);
    const tell = (id: number, boxes: Box[]) =>
      boxes.map((box) => new TooltipProxy(box, GameConfig.getItemTemplate(id), ItemTooltip));
    tell(INN_COPPER, [this.levelAwardBox, this.gradeAwardBox, this.jadeGainBox, this.copperCostBox]);
    tell(INN_EXP, [this.copperGainBox]);
    tell(JADE, [this.jadeCostBox]);
    lightPoster(this, 300, 190);
    writeLink(this.levelPathBox, '[前往升級]', onPaper.good);
    writeLink(this.gradePathBox, '[前往升星]', onPaper.good);
    for (const id of [CounterId.INN_JADE_DRAWS, CounterId.INN_COPPER_DRAWS])
      profile.getCd(id).onUpdate(this, this.draw);
    innData.inn.onUpdate(this, this.draw);
    for (const id of [JADE, INN_COPPER]) itemData.getDefaultItem(id).onUpdate(this, this.draw);
    DateUtil.onDaily(this, this.onDaily);
    this.bar.value = this.progress;
    this.draw();
  }

  /** A tap beside it that was meant for one more draw doesn't close it while what was won is still in the air. */
  override onPopupClick(e: PointerEvt): void {
    if (!FlyResView.instance) super.onPopupClick(e);
  }

  /** The bar goes on to where this day's draws have come. In a new stage it begins anew. */
  drawBar(): void {
    const { bar, progress } = this;
    if (bar.value > progress) bar.value = 0;
    Tween.to(bar, { value: progress }, SpeedUtil.transformTime(BAR_MS), Ease.linear, () => this.draw());
  }

  /** The share of the present stage that has been drawn; 1 when this day has completed all. */
  private get progress(): number {
    const { innData } = GameData;
    const stage = innData.getDrawStage();
    if (!stage) return 1;
    // A new star gives a free draw back, which counts no longer then.
    return Math.max(0, (innData.getDrawCount() - stage.proCount) / (stage.id - stage.proCount));
  }

  private onDaily(): void {
    this.bar.value = this.progress;
    this.draw();
  }

  private draw(): void {
    const { innData } = GameData;
    const stage = innData.getDrawStage();
    const text = stage
      ? GameResource.fill('今日招財 <#o>{0}/{1}<#n> 次可得獎勵', innData.getDrawCount(), stage.id)
      : '今日的招財獎勵已全部獲得';
    writeIn(this.stageBox, text, { on: 'dark', size: 23 });
    this.itemView.dataSource = stage?.awards[0] ?? null;
    this.drawPaths();
    this.drawSide(CounterId.INN_JADE_DRAWS, this.jadeGainBox, this.jadeCostBox, this.drawBtn);
    this.drawSide(CounterId.INN_COPPER_DRAWS, this.copperGainBox, this.copperCostBox, this.drawMoneyBtn);
  }

  /** How much more the next level and the next star would bring. */
  private drawPaths(): void {
    const { inn } = GameData.innData;
    const [level, star] = [inn.getTemplate(), inn.getNextGradeTemplate()];
    const next = level?.getNextTemplate();
    const write = (box: Box, link: Box, pattern: string, gain: number | null | undefined) => {
      const price = gain && TextUtil.getSmallPriceText(gain, INN_COPPER, onPaper.number);
      box.visible = link.visible = !!gain;
      writeIn(box, price ? GameResource.fill(pattern, price) : '', { size: 23 });
    };
    const ofGrade = inn.getGradeCurrency();
    write(
      this.levelAwardBox,
      this.levelPathBox,
      '客棧升級後每次多得{0}',
      next && next.drawCurrency - level!.drawCurrency,
    );
    write(this.gradeAwardBox, this.gradePathBox, '客棧升星後每次多得{0}', star ? star.currency - ofGrade : 0);
  }

  private drawSide(counter: number, gainBox: Box, costBox: Box, button: Button): void {
    const { inn } = GameData.innData;
    const draws = Facade.getService(InnDrawService);
    const { drawCurrency = 0, drawExp = 0 } = inn.getTemplate() ?? {};
    const free = GameData.profile.getCd(counter).getValue();
    const isJade = counter === CounterId.INN_JADE_DRAWS;
    const gain = isJade ? drawCurrency + inn.getGradeCurrency() : drawExp;
    const price = draws.getDrawPrice(counter);
    const rest = Math.max(0, draws.getDrawsLeft(counter));
    const cost = free > 0 ? `<#g>免費${free}次<#n>` : `${priceText(price)}　剩${rest}次`;
    // Copper pays as quickly as one taps, but not with the second tap of the last free draw.
    button.pays = isJade || free > 0 || 'each';
    const won = TextUtil.getSmallPriceText(gain, isJade ? INN_COPPER : INN_EXP, onPaper.number);
    writeIn(gainBox, won, { size: 27, bold: true, align: 'center' });
    writeIn(costBox, cost, { size: 21, align: 'center' });
    showRedDot(button, free > 0);
  }
}
