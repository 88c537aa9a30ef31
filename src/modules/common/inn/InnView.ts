import { FeatureLayoutUtil } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { InnFeature, InnPoint } from '@/conf/inn/InnConstants';
import { Rect, Sprite } from '@/engine';
import type { FeatureData } from '@/model/meta/feature/FeatureData';
import { GameData } from '@/model/meta/GameData';
import type { Inn } from '@/model/meta/inn/Inn';
import { InnData } from '@/model/meta/inn/InnData';
import { NpcType } from '@/model/meta/inn/InnNpc';
import type { GuideClient } from '@/view/GuideClient';
import { InnArrowView, placeArrow } from './InnArrowView';
import { InnFeatureView } from './InnFeatureView';
import { InnLevelView } from './InnLevelView';
import { InnYaoHeEffect } from './InnYaoHeEffect';
import { InnRoomView } from './room/InnRoomView';

/** Under the resource bar. */
const BADGE_TOP = 72;
/** Below the player's head and the badge. The longest names are wider than the buttons. */
const BUTTONS = { x: 12, y: 122 };
/** The arrow keeps clear of the buttons, the prompts, and the chat above the tracker. */
const ARROW_RIM = { top: 350, left: 12, right: 104, bottom: 300 };
/** It points at the middle of a figure, not at its feet. */
const CHEST = 60;

/** From the counter over the first tables to the queue. */
const FIRST_LOOK = { x: 616, y: 790 };

/** Steps of the guides that point at a button here. */
const GUIDE_FURNITURE = 13102;
const GUIDES = [12702, 12802, 12902, 13002, GUIDE_FURNITURE, 13602, 14802];

/** The ways to two other features, which stand in the room. */
export const FEATURE_POINTS: Record<number, number> = {
  [InnPoint.TRAIN]: InnFeature.TRAIN,
  [InnPoint.GU]: InnFeature.GU,
};

/** The inn: its room, and what lies over it. */
export class InnView extends InnRoomView implements GuideClient {
  private readonly overlay = this.addChildAt(new Sprite(), this.getChildIndex(this.featureLayer));
  readonly innFeature = this.overlay.addChild(new InnFeatureView());
  readonly levelSp = this.overlay.addChild(new InnLevelView());
  readonly arrowView = this.overlay.addChild(new InnArrowView());
  private yaoheEffect: InnYaoHeEffect | null = null;
  private featureData: FeatureData | null = null;

  /** Places what lies over the room, and looks at its busiest part. */
  initPanel(): void {
    this.levelSp.y = BADGE_TOP;
    this.innFeature.pos(BUTTONS.x, BUTTONS.y);
    this.arrowView.on('click', this, this.followArrow);
    this.moveToCenter(FIRST_LOOK.x, FIRST_LOOK.y);
  }

  setInn(inn: Inn | null): void {
    this.levelSp.setInn(inn);
  }

  setFeatureData(featureData: FeatureData): void {
    this.featureData = featureData;
    featureData.on('FEATURE_UPDATE', this, this.onFeatureUpdate);
    for (const id of Object.values(FEATURE_POINTS)) featureData.getFeature(id).onUpdate(this, this.checkFeaturePoints);
    this.layout();
  }

  override layout(): void {
    super.layout();
    if (this.featureData) this.innFeature.setFeatureData(this.featureData);
    this.levelSp.drawLevel();
    this.checkFeaturePoints();
    this.checkLayout();
  }

  /** Shows the parts that no open screen hides. */
  checkLayout(): void {
    const { surfaceFlag, navigatorFlag } = GameData.uiStatus;
    // Who talks has the room to himself, as the scene.
    this.overlay.visible = surfaceFlag.visible && navigatorFlag.visible;
  }

  override updateFrame(): void {
    super.updateFrame();
    if (!this.pause) this.checkArrow();
  }

  showYaoHeEffect(addedMs: number): void {
    this.yaoheEffect ??= this.featureLayer.addChild(new InnYaoHeEffect());
    this.yaoheEffect.play(addedMs);
  }

  getGuideList(): number[] {
    return GUIDES;
  }

  getGuideTarget(guideId: number): Sprite | null {
    // Without a piece to buy the way would never end.
    if (guideId === GUIDE_FURNITURE && !GameData.innData.hasFlag(InnData.FLAG_CAN_UNLOCK)) return null;
    return this.getFeatureGuide(GameConfig.getGuideTemplate(guideId)?.feature ?? 0);
  }

  getGuideRect(): Rect | null {
    return null;
  }

  getFeatureGuide(featureId: number): Sprite | null {
    if (featureId === InnFeature.YAOHE) return this.innFeature.yaoheView;
    const button = this.innFeature.featureMap[featureId] ?? FeatureLayoutUtil.featureMap[featureId];
    // While the inn opens, something may still lie over it.
    return button?.feature.open && button.feature.display ? button : null;
  }

  private onFeatureUpdate(): void {
    this.callLater(this, this.layout);
  }

  private checkFeaturePoints(): void {
    for (const [point, id] of Object.entries(FEATURE_POINTS)) this.getPoint(Number(point))?.showDot(hasDot(id));
  }

  /** What wants the player most, and what the arrow calls it. */
  private getArrowsPoint(): { text: string; view: Sprite | null } | null {
    const { innData } = GameData;
    if (hasDot(InnFeature.TRAIN)) return { text: '練功房', view: this.getPoint(InnPoint.TRAIN) };
    const merchant = innData.getNpcByType(NpcType.MERCHANT);
    if (merchant?.isAvailable() && innData.innMagicShop?.showFreeItemIsCanBuy()) {
      return { text: merchant.name, view: this.getRoleView(merchant.id) };
    }
    return hasDot(InnFeature.GU) ? { text: '靈蠱', view: this.getPoint(InnPoint.GU) } : null;
  }

  private checkArrow(): void {
    const { text = '', view } = this.getArrowsPoint() ?? {};
    const { top, left, right, bottom } = ARROW_RIM;
    const band = new Rect(left, top, this.width - left - right, this.height - top - bottom);
    const target = view && this.globalToLocal(this.toStage({ x: view.x, y: view.y - CHEST }));
    this.arrowView.point(text, target ? placeArrow(target, this.width, band) : null, band);
  }

  private followArrow(): void {
    const view = this.getArrowsPoint()?.view;
    if (view) this.easeTo(view.x, view.y);
  }
}

const hasDot = (featureId: number) => GameData.featureData.getFeature(featureId).displayTipNum > 0;
