import { ConsumeView, Sparkles, showRedDot, turnForever, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { CURRENCIES, PROPS } from '@/conf/goods';
import { type Sprite, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { GuideClient } from '@/view/GuideClient';
import type layout from './ResonateInfoView.layout';
import { ResonateItemView } from './ResonateItemView';
import { writeColumns } from './writeColumns';

const [GUIDE_FORMATION, GUIDE_LEVEL] = [24005, 23005];
const HALO_MS = 60_000;

export interface ResonateInfoView extends Named<typeof layout> {}

/** The level of the resonance among its five balls, what it adds to all heroes, and what the next one costs. */
export class ResonateInfoView extends View implements GuideClient {
  private readonly itemView = new ResonateItemView();
  private readonly consumeView = new ConsumeView(TextUtil.colorBrightMap, '', true);

  override createChildren(): void {
    this.createView('ResonateInfoView');
    const { ballBox, core } = this;
    ballBox.addChildAt(Sparkles.lighten({ width: ballBox.width, height: ballBox.height, number: 24 }), 0);
    ballBox.addChild(this.itemView).pos(core.x, core.y);
    turnForever(core, HALO_MS);
    this.costBox.addChild(this.consumeView).centerX = 0;
    GameData.resonateData.onUpdate(this, this.draw);
    for (const pack of GameData.itemData.getItemPacks([CURRENCIES, PROPS])) pack.onUpdate(this, this.drawTip);
    this.draw();
  }

  draw(): void {
    const { resonateData } = GameData;
    const template = resonateData.getLevelTemplate();
    const costs = resonateData.getUpgradeCosts();
    const hint = template?.getNextUnlockPos() ? '靈氣共鳴可增加<#g>全體夥伴<#n>屬性' : '點擊屬性可進入子陣介面查看詳情';
    this.itemView.setData(resonateData);
    writeIn(this.hintBox, hint, { on: 'dark', align: 'center' });
    writeColumns(this.attrBox, template?.getAllProperties() ?? []);
    this.consumeView.setData(costs);
    this.upgradeBtn.visible = !!costs;
    this.maxLabel.visible = !costs;
    this.drawTip();
  }

  getGuideList(): number[] {
    return [GUIDE_FORMATION, GUIDE_LEVEL];
  }

  getGuideTarget(id: number): Sprite | null {
    if (!this.visible) return null;
    if (id === GUIDE_FORMATION) return this.itemView.getFormationRedBall();
    return GameData.resonateData.canUpgrade() ? this.upgradeBtn : null;
  }

  getGuideRect(): null {
    return null;
  }

  private drawTip(): void {
    showRedDot(this.upgradeBtn, GameData.resonateData.canUpgrade());
  }
}
