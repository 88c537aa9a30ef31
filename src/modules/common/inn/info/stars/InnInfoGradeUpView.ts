import { type AttrLine, AttrRows, CostRow, StarView, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { InnFeature } from '@/conf/inn/InnConstants';
import type { Box, Rect, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { mainAttrName, totalOf } from './gradeLines';
import type layout from './InnInfoGradeUpView.layout';

const GUIDE_RISE = 12806;

export interface InnInfoGradeUpView extends Named<typeof layout> {}

/** The inn as it is and with one more star. */
export class InnInfoGradeUpView extends AbstractPopup implements GuideClient {
  private readonly rows = new AttrRows({ width: 600, lineHeight: 42 });
  private readonly attributes = new AttrRows({ width: 600, columns: 2 });
  private readonly costs = new CostRow({ width: 600 });
  private readonly stars = [new StarView(), new StarView()];

  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.rowsBox.addChild(this.rows);
    this.attrBox.addChild(this.attributes);
    this.costBox.addChild(this.costs);
    this.leftContent.addChild(this.stars[0]);
    this.rightContent.addChild(this.stars[1]);
    GameData.innData.inn.onUpdate(this, this.draw);
    GameData.featureData.getFeature(InnFeature.STARS).onUpdate(this, this.draw);
    this.draw();
  }

  getGuideList(): number[] {
    return [GUIDE_RISE];
  }

  getGuideTarget(): Sprite | null {
    const isDue = GameData.featureData.getFeature(InnFeature.STARS).displayTipNum > 0;
    return this.visible && isDue ? this.upGradeBtn : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }

  private draw(): void {
    const { inn } = GameData.innData;
    const { grade, gradeStep } = inn;
    const [now, next] = [GameConfig.getInnGradeTemplate(grade), inn.getNextGradeTemplate()];
    if (!next) return;
    this.leftHouse.skin = AssetsUtil.getInnUpgradeUrl(grade);
    this.rightHouse.skin = AssetsUtil.getInnUpgradeUrl(grade + 1);
    this.leftLabel.text = inn.getGradeName();
    this.rightLabel.text = next.name;
    [this.leftContent, this.rightContent].forEach((box: Box, i) => {
      const view = this.stars[i];
      view.centerX = 0;
      if (view.star !== grade + 1 + i) Object.assign(view, { star: grade + 1 + i }).show();
      box.width = 0;
    });
    this.rows.setData(bonusRows(totalOf(now), totalOf(next)));
    const [before, after] = [inn.getWuWeiSumAdvance(grade, gradeStep), inn.getWuWeiSumAdvance(grade + 1, 0)];
    this.attributes.setData(
      Object.keys(after).map((key) => ({ name: mainAttrName(key), value: `+${before[key]}`, next: `+${after[key]}` })),
    );
    writeIn(this.noteBox, '(升星後將會重置當日招財免費次數)', { size: 20, color: onPaper.good, align: 'center' });
    this.costs.setData(inn.getGradeStarConsumeList());
    showRedDot(this.upGradeBtn, GameData.featureData.getFeature(InnFeature.STARS).displayTipNum > 0);
  }
}

type Totals = ReturnType<typeof totalOf>;

function bonusRows(now: Totals, next: Totals): AttrLine[] {
  const line = (name: string, write: (of: Totals) => string) => ({ name, value: write(now), next: write(next) });
  return [
    line('銅錢獲取提升', ({ eatMoneyExtra }) => `${eatMoneyExtra}%`),
    line('評價值獲取提升', ({ eatExpExtra }) => `${eatExpExtra}%`),
    line('單次招財產出增加', ({ currency }) => GameResource.getLongNumber(currency)),
    line('吆喝次數恢復間隔縮短', ({ yaoheCdReduce }) => `${yaoheCdReduce}%`),
  ];
}
