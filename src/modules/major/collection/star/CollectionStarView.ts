import { AttrRows, attrLines, FcView, Stamp, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { FormulaUtil } from '@/conf/FormulaUtil';
import { GameConfig } from '@/conf/GameConfig';
import type { Sprite } from '@/engine';
import { CollectionItem } from '@/model/meta/devil/CollectionItem';
import { CollectionLevelData } from '@/model/meta/devil/CollectionLevelData';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { CollectionItemView } from '../CollectionItemView';
import { guidedAntique } from '../pathGuide';
import type layout from './CollectionStarView.layout';

const CARD_SCALE = 1.3;
const PATH_GUIDE = 1016004;
export const ACTIVE_GUIDE = 16603;

export interface CollectionStarView extends Named<typeof layout> {}

/** One antique: its story, what it adds, and the way to make it whole. */
export class CollectionStarView extends AbstractPopup implements GuideClient {
  private readonly card = new CollectionItemView();
  private readonly fcView = new FcView();
  private readonly rows = new AttrRows({ width: 600 });
  private readonly stamp = new Stamp();

  constructor(readonly antique: CollectionItem) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { antique } = this;
    this.cardBox.addChild(this.card).scale(CARD_SCALE).dataSource = antique;
    this.fcBox.addChild(this.fcView);
    this.rowsBox.addChild(this.rows);
    this.finishView.addChild(this.stamp);
    antique.onUpdate(this, this.draw);
    GameData.collectionData.onUpdate(this, this.draw);
    this.draw();
  }

  getGuideList(): number[] {
    return [PATH_GUIDE, ACTIVE_GUIDE];
  }

  getGuideTarget(id: number): Sprite | null {
    const { antique, repairBtn } = this;
    const isMeant =
      id === PATH_GUIDE ? antique.templateId === guidedAntique() : antique.hasFlag(CollectionItem.FLAG_ACTIVE);
    return this.visible && repairBtn.visible && isMeant ? repairBtn : null;
  }

  getGuideRect(): null {
    return null;
  }

  private draw(): void {
    const { antique, card, repairBtn } = this;
    const { active, flags } = antique;
    const { exp, activeNum, fragment } = antique.getCollectTemplate();
    const step = antique.getStarStep();
    const isFull = active && !step;
    const item = (id: number) => GameConfig.getItemTemplate(id)?.name;
    const gain = active ? step?.exp : exp;
    card.redraw();
    this.titleLabel.text = antique.getTemplate().name;
    this.descLabel.text = GameData.itemData.getDesc(antique.getTemplate());
    this.fcView.setValue(Math.floor(FormulaUtil.evalFc(antique.getGains())));
    this.rows.setData(
      attrLines(active ? antique.getGains() : {}, isFull ? null : antique.getGains(active ? antique.star + 1 : 0)),
    );
    const gains = GameResource.fill(
      `${active ? '修復' : '啟動'}可得 {0}<#g>+{1}<#n>`,
      item(CollectionLevelData.EXPERIENCE),
      gain,
    );
    writeIn(this.expBox, gain ? gains : '館藏圓滿，不再需要修復', { size: 22 });
    const need = active ? (step?.upgradeNum ?? 0) : activeNum;
    const held = GameData.itemData.getItemNum(fragment);
    const color = held >= need ? '#g' : '#r';
    writeIn(this.fragmentBox, `${item(fragment)} <${color}>${held}<#n>${need ? `/${need}` : ''}`, { size: 22 });
    repairBtn.label = active ? '修復' : antique.canActive() ? '啟動' : '獲取碎片';
    repairBtn.visible = !isFull;
    this.showItemBtn.visible = active;
    this.stamp.show(isFull ? '已滿星' : '');
    showRedDot(repairBtn, flags > 0);
  }
}
