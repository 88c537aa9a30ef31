import { ConsumeView, ExpBar, ItemContext, StarView, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import { INN_COPPER, InnFeature, InnIncome } from '@/conf/inn/InnConstants';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { GuideView } from '@/core/ui';
import { middleOf, type Point, type Rect, type Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { Inn } from '@/model/meta/inn/Inn';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { InnInfoItemWithTex } from '../../InnInfoItemWithTex';
import { HouseView } from '../HouseView';
import type layout from './InnInfoShowView.layout';
import { InnInfoShowViewItem } from './InnInfoShowViewItem';

/** What the bars and the paper leave to the house. */
const TAKEN = 800;
const ROW = 146;

const [GUIDE_COLLECT, GUIDE_LEVEL, PATH_LEVEL, PATH_COLLECT] = [13604, 13004, 1003002, 1010002];
const [PATH_TO_LEVEL, PATH_TO_COLLECT] = [1003001, 1010001];

export interface InnInfoShowView extends Named<typeof layout> {}

/** How far the inn has come, and what it has earned. */
export class InnInfoShowView extends AbstractFullPopup implements GuideClient {
  readonly items = [InnIncome.COPPER, InnIncome.JADE].map((kind) => new InnInfoShowViewItem(kind));
  private readonly expBar = new ExpBar({
    need: (level) => (GameConfig.getInnInfoTemplate(level + 1) ? GameConfig.getInnInfoTemplate(level)?.exp : 0),
    width: 640,
    label: '評價值',
    labelWidth: 90,
  });
  private readonly house = new HouseView();
  private readonly starView = new StarView();
  private readonly consumeView = new ConsumeView(TextUtil.colorBrightMap, onPaper.good, true);
  /** The copper held, where no further level names it. */
  private readonly moneyConsume = new InnInfoItemWithTex(
    new ItemContext({ desc: '{0}：{1}', fontSize: 20, height: 70, colorMap: TextUtil.colorBrightMap }),
  );

  override createChildren(): void {
    super.createChildren();
    const { incomeBox, items } = this;
    const { innData, featureData } = GameData;
    this.houseBox.addChild(this.house);
    this.starBox.addChild(this.starView).centerX = 0;
    this.expBox.addChild(this.expBar);
    this.costBox.addChildren(this.consumeView, this.moneyConsume);
    this.moneyConsume.dataSource = ConsumeItem.createBy(INN_COPPER, 1);
    items.forEach((item, i) => {
      incomeBox.addChild(item).y = i * ROW;
    });
    innData.inn.onUpdate(this, this.draw);
    innData.inn.onFlagChange(this, this.draw);
    innData.onUpdate(this, this.draw);
    featureData.getFeature(InnFeature.STARS).onUpdate(this, this.draw);
    this.draw();
  }

  override layout(): void {
    super.layout();
    this.house.scale(Math.min(1, (this.height - TAKEN) / HouseView.height + 0.1));
  }

  /** Coins fly to where they are counted. */
  getFlyEndPosition(): Point {
    return middleOf(this.costBox);
  }

  getGuideList(): number[] {
    return [GUIDE_COLLECT, GUIDE_LEVEL, PATH_LEVEL, PATH_COLLECT];
  }

  getGuideTarget(id: number): Sprite | null {
    const { inn } = GameData.innData;
    const path = GuideView.pathGuideTemplateId;
    const isDue = {
      [GUIDE_COLLECT]: inn.getCurrentMaxCurrency() > 0,
      [PATH_COLLECT]: inn.getCurrentMaxCurrency() > 0 && path === PATH_TO_COLLECT,
      [GUIDE_LEVEL]: inn.hasFlag(Inn.FLAG_CAN_UPGRADE),
      [PATH_LEVEL]: path === PATH_TO_LEVEL,
    }[id];
    if (!this.visible || !isDue) return null;
    return id === GUIDE_COLLECT || id === PATH_COLLECT ? this.items[0].receiveBtn : this.awardBtn;
  }

  getGuideRect(): Rect | null {
    return null;
  }

  private draw(): void {
    const { awardBtn, pathBtn, consumeView, starView } = this;
    const { innData, featureData } = GameData;
    const { inn } = innData;
    const template = inn.getTemplate();
    const isTop = !template?.getNextTemplate();
    this.house.setGrade(inn.grade);
    this.levelLabel.text = `${inn.getGradeName()}　${GameResource.fill('{0}級', inn.level)}`;
    if (starView.star !== inn.getStar()) Object.assign(starView, { star: inn.getStar() }).show();
    this.expBar.show(inn.level, inn.exp);
    consumeView.setData(isTop ? [] : template!.consumes);
    consumeView.y = (this.costBox.height - consumeView.height) / 2;
    this.moneyConsume.visible = isTop;
    awardBtn.visible = !isTop;
    pathBtn.visible = featureData.isFeatureOpen(InnFeature.STARS);
    showRedDot(awardBtn, inn.hasFlag(Inn.FLAG_CAN_UPGRADE));
    showRedDot(pathBtn, featureData.getFeature(InnFeature.STARS).displayTipNum > 0);
    for (const item of this.items) item.draw();
  }
}
