import { AttrRows, attrLines, CostRow, showRedDot, writeIn } from '@/component';
import type { Named } from '@/component/layout';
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
import type layout from './CollectionStarUpgradeView.layout';

const CARD_SCALE = 1.2;
const PATH_GUIDE = 1016005;

export interface CollectionStarUpgradeView extends Named<typeof layout> {}

/** An antique as it is and with its next star, and what that takes. */
export class CollectionStarUpgradeView extends AbstractPopup implements GuideClient {
  private readonly card = new CollectionItemView();
  private readonly nextCard = new CollectionItemView(1);
  private readonly rows = new AttrRows({ width: 600 });
  private readonly costs = new CostRow({ width: 600 });
  private readonly openExp: number;

  /** `recruitExp`: what the collection has gained since the player opened the antique. */
  constructor(
    readonly antique: CollectionItem,
    recruitExp = 0,
  ) {
    super(true);
    this.openExp = GameData.collectionLevelData.getCollectionExp() - recruitExp;
  }

  get gained(): number {
    return GameData.collectionLevelData.getCollectionExp() - this.openExp;
  }

  override createChildren(): void {
    super.createChildren();
    const { antique } = this;
    this.cardBox.addChild(this.card).scale(CARD_SCALE).dataSource = antique;
    this.nextBox.addChild(this.nextCard).scale(CARD_SCALE).dataSource = antique;
    this.rowsBox.addChild(this.rows);
    this.costBox.addChild(this.costs);
    antique.onUpdate(this, this.draw);
    antique.onFlagChange(this, this.draw);
    this.draw();
  }

  getGuideList(): number[] {
    return [PATH_GUIDE];
  }

  getGuideTarget(): Sprite | null {
    const { antique, repairBtn } = this;
    return this.visible && !repairBtn.disabled && antique.templateId === guidedAntique() ? repairBtn : null;
  }

  getGuideRect(): null {
    return null;
  }

  private draw(): void {
    const { antique, repairBtn, nextCard } = this;
    const step = antique.getStarStep();
    const name = GameConfig.getItemTemplate(CollectionLevelData.EXPERIENCE)?.name;
    nextCard.visible = !!step;
    this.rows.setData(attrLines(antique.getGains(), step && antique.getGains(antique.star + 1)));
    this.costs.setData(antique.getStarCosts());
    const text = step ? GameResource.fill('修復可得 {0}<#g>+{1}<#n>', name, step.exp) : '<#o>已修復至滿星<#n>';
    writeIn(this.expBox, text, { size: 23, align: 'center' });
    repairBtn.disabled = !step;
    showRedDot(repairBtn, antique.hasFlag(CollectionItem.FLAG_STAR));
  }
}
