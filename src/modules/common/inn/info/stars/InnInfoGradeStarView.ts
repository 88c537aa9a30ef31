import { ConsumeView, type NodeTip, NodeTooltip, StarView, showRedDot, TooltipProxy, writeIn } from '@/component';
import { STEPS } from '@/component/growth/NodeTrack';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { InnFeature } from '@/conf/inn/InnConstants';
import { GuideView } from '@/core/ui';
import type { Rect, Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { GradeRecord } from '@/model/service/common/inn/InnGrowthService';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { HEAD } from '../../layoutParts';
import { HouseView } from '../HouseView';
import { bonusLines, mainAttrName, totalOf } from './gradeLines';
import { InnInfoGradeStarItemView } from './InnInfoGradeStarItemView';
import type layout from './InnInfoGradeStarView.layout';

/** What the bars, the paper and the lower stars leave to the house. */
const TAKEN = 860;
const SKY_SHARE = 0.4;
const [GUIDE_STAR, GUIDE_STEP, PATH_STEP] = [12804, 12805, 1006003];
const PATH_TO_STEP = 1006001;

export interface InnInfoGradeStarView extends Named<typeof layout> {}

/** The night sky over the inn, in which each step to its next grade lights a star. */
export class InnInfoGradeStarView extends AbstractFullPopup implements GuideClient {
  readonly starUpItemView = new InnInfoGradeStarItemView();
  /** What shows. It lags behind the inn while new stars are lit. */
  private shown: GradeRecord = { grade: 0, gradeStep: 0 };
  private readonly house = new HouseView();
  private readonly starView = new StarView();
  private readonly consumeView = new ConsumeView(TextUtil.colorBrightMap, onPaper.good, true);
  private advance!: TooltipProxy;

  override createChildren(): void {
    super.createChildren();
    const { inn } = GameData.innData;
    this.houseBox.addChild(this.house);
    this.chartBox.addChild(this.starUpItemView);
    this.starBox.addChild(this.starView);
    Object.assign(this.costBox.addChild(this.consumeView), { centerX: 0, y: 6 });
    this.advance = new TooltipProxy(this.advanceTip, null, NodeTooltip);
    inn.onUpdate(this, this.draw);
    GameData.featureData.getFeature(InnFeature.STARS).onUpdate(this, this.draw);
    this.setData(inn);
  }

  override layout(): void {
    super.layout();
    // The stars share the sky of a tall stage with the house.
    this.chartBox.top = HEAD + (this.height - ClientConfig.designHeightMin) * SKY_SHARE;
    this.house.scale(Math.min(0.9, Math.max(0.5, (this.height - TAKEN) / HouseView.height)));
  }

  setData({ grade, gradeStep }: GradeRecord): void {
    this.shown = { grade, gradeStep };
    this.draw();
  }

  /** Lights the stars one by one until they show the answer. */
  advanceTo({ grade, gradeStep }: GradeRecord, done: () => void): void {
    this.starUpItemView.advanceTo(grade === this.shown.grade ? gradeStep : STEPS + 1, done);
  }

  getGuideList(): number[] {
    return [GUIDE_STAR, GUIDE_STEP, PATH_STEP];
  }

  getGuideTarget(id: number): Sprite | null {
    const { stepUpBtn, starUpBtn } = this;
    if (!this.visible || !GameData.featureData.getFeature(InnFeature.STARS).displayTipNum) return null;
    if (id === PATH_STEP && GuideView.pathGuideTemplateId !== PATH_TO_STEP) return null;
    if (id !== GUIDE_STAR && stepUpBtn.visible) return stepUpBtn;
    return id !== GUIDE_STEP && starUpBtn.visible ? starUpBtn : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }

  private draw(): void {
    const { stepUpBtn, starUpBtn, consumeView, starView, shown } = this;
    const { grade, gradeStep } = shown;
    const { inn } = GameData.innData;
    const [now, next] = [grade, grade + 1].map((one) => GameConfig.getInnGradeTemplate(one));
    const step = GameConfig.getInnStarStepTemplate(grade + 1, gradeStep + 1);
    const isDue = GameData.featureData.getFeature(InnFeature.STARS).displayTipNum > 0;
    this.house.setGrade(grade);
    this.gradeLabel.text = now?.name ?? '客棧';
    this.advanceTip.x = this.gradeLabel.x + this.gradeLabel.width + 14;
    if (starView.star !== grade + 1) Object.assign(starView, { star: grade + 1 }).show();
    this.starUpItemView.setGrade(grade, gradeStep, !next);
    stepUpBtn.visible = !!step;
    starUpBtn.visible = !step && !!next;
    this.maxLabel.visible = !next;
    for (const button of [stepUpBtn, starUpBtn]) showRedDot(button, isDue);
    consumeView.setData(step?.consumes ?? next?.consumes ?? []);
    const gain = step && `下一步：全體夥伴 ${mainAttrName(step.getValueDesc())}<#g>+${step.getValue()}<#n>`;
    writeIn(this.stepBox, gain || (next ? '十步星路已全部點亮，可以升星' : '客棧已是江湖第一'), {
      color: onPaper.soft,
    });
    this.drawCaption(inn.getWuWeiSumAdvance(next ? grade + 1 : grade, next ? 0 : STEPS).wu);
    this.advance.toolTipData = {
      title: '當前客棧星級加成',
      lines: now ? bonusLines(totalOf(now)) : ['暫無加成'],
      activated: !!now,
    } satisfies NodeTip;
  }

  /** Beside the large star. */
  private drawCaption(value: number): void {
    const text = GameResource.fill('客棧加成提升至<br>全體夥伴五維<#82FF30>+{0}<#n>', value);
    writeIn(this.captionBox, text, { on: 'picture', size: 22, align: 'right' });
  }
}
