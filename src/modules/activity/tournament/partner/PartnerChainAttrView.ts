import { attrText, ListCell, WarriorView, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { EquipChainTemplate } from '@/conf/gear/gear';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { Sprite, View } from '@/engine';
import type { ApexWarrior } from '@/model/meta/tournament/ApexWarrior';
import type layout from './PartnerChainAttrView.layout';

const [WIDTH, HEIGHT] = [600, 92];

interface ChainLevel {
  chain: EquipChainTemplate;
  isReached: boolean;
}

/** A level of the equipment as a whole, with what it adds. */
class ChainLevelItem extends ListCell<ChainLevel> {
  private readonly boxes = [
    [24, 10, 150, 36],
    [24, 48, 150, 32],
    [186, 10, 396, 72],
  ].map(([x, y, width, height]) => this.addChild(new Sprite()).pos(x, y).size(width, height));

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
  }

  protected draw({ chain, isReached }: ChainLevel): void {
    const [nameBox, stateBox, gainBox] = this.boxes;
    this.graphics.clear();
    TextureUtil.drawSkin(this.graphics, isReached ? 'rowOwn' : 'row', 0, 0, WIDTH, HEIGHT);
    writeIn(nameBox, `啟靈${chain.level}級`, { font: 'title', size: 26 });
    const state = isReached ? '<#g>已啟動<#n>' : `全身${ColorTemplate.getName(chain.color)}品`;
    writeIn(stateBox, state, { size: 20, color: onPaper.soft });
    writeIn(gainBox, attrText(chain, isReached ? onPaper.good : onPaper.soft), { size: 22 });
  }
}

export interface PartnerChainAttrView extends Named<typeof layout> {}

/** All levels that the equipment can reach. */
export class PartnerChainAttrView extends View {
  constructor(private readonly partner: ApexWarrior) {
    super();
    this.createView('PartnerChainAttrView');
    this.levelList.itemRender = ChainLevelItem;
    this.headBox.addChild(new WarriorView(104, 96, false)).dataSource = partner;
  }

  draw(): void {
    const reached = this.partner.gear.getEquipChainLevel();
    const level = GameConfig.getEquipChainTemplate(reached)?.level ?? 0;
    writeIn(this.levelBox, `啟靈${level}級`, { font: 'title', size: 30, align: 'center', on: 'picture' });
    this.levelList.array = GameConfig.getSheetList('equipChain', 'id').map((chain) => ({
      chain,
      isReached: chain.id <= reached,
    }));
  }
}
