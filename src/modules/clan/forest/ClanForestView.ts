import { AwardStrip, ConsumeView, showRedDot, TooltipProxy } from '@/component';
import type { Named } from '@/component/layout';
import { ClanForestScoreTemplate } from '@/conf/clan/ClanForestScoreTemplate';
import type { ClanForestTemplate } from '@/conf/clan/clan';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { TextUtil } from '@/media/TextUtil';
import type { ClanForest } from '@/model/meta/clan/ClanForest';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import { drawGuard } from '../drawGuard';
import { ownClan } from '../members';
import { DROPS } from './ClanForestBattleView';
import { ClanForestItemView } from './ClanForestItemView';
import type layout from './ClanForestView.layout';
import { forestName } from './forestName';

const AWARD = 88;

export interface ClanForestView extends Named<typeof layout> {}

/** The forests that the clan can open, and the way into the one that is. */
export class ClanForestView extends AbstractFullPopup {
  forestSelect: ClanForestTemplate;
  private readonly awards = new AwardStrip(AWARD, 'center');
  private readonly price = new ConsumeView(TextUtil.colorBrightMap);

  constructor(private readonly forest: ClanForest) {
    super();
    this.forestSelect = forest.getTemplate() ?? hardest();
  }

  override createChildren(): void {
    super.createChildren();
    const { forestList } = this;
    this.awardBox.addChild(this.awards).width = this.awardBox.width;
    this.costBox.addChild(this.price).centerX = 0;
    const names = DROPS.map((id) => GameConfig.getItemTemplate(id)?.name).join('、');
    new TooltipProxy(this.dropBtn, GameResource.fill('挑戰秘境妖獸可得：<br><#g>{0}<#n>', names));
    forestList.itemRender = ClanForestItemView;
    forestList.renderHandler = (cell: ClanForestItemView) => {
      cell.selected = cell.dataSource === this.forestSelect;
    };
    forestList.mouseHandler = ({ type }: { type: string }, index: number) => {
      if (type === 'click') this.select(forestList.getItem(index));
    };
    forestList.array = GameConfig.getSheetList('clanForest', 'id');
    forestList.scrollTo(forestList.array.indexOf(this.forestSelect));
    follow(this, this.forest, this.draw);
    GameData.featureData.getFeature(FeatureId.CLAN_FOREST).onUpdate(this, this.draw);
    // The player's own position may have changed.
    ownClan().on('CLAN_MEMBER_LIST_UPDATE', this, this.draw);
    this.draw();
  }

  private select(template: ClanForestTemplate): void {
    this.forestSelect = template;
    for (const cell of this.forestList.cells as ClanForestItemView[]) {
      cell.selected = cell.dataSource === template;
    }
    this.draw();
  }

  draw(): void {
    const { forest, forestSelect, goBtn, openBtn } = this;
    const { freeNum } = ownClan();
    const { guard, id, openCommon } = forestSelect;
    const kind = GameConfig.getClanGuardTemplate(guard)!;
    const isOpen = forest.isOpen();
    this.nameLabel.text = forestName(id);
    drawGuard(this.roleView, kind, kind.initStar);
    this.stateLabel.text = isOpen
      ? GameResource.fill('{0}{1}', forestName(forest.templateId), forest.forestStatus === 1 ? '已結束' : '開啟中')
      : GameResource.fill('擊敗首領，可捕獲{0}', kind.name);
    this.awards.setAwards(awardsOf(id));
    this.price.visible = !isOpen && freeNum <= 0;
    this.price.setData(openCommon && [openCommon]);
    goBtn.visible = isOpen;
    openBtn.visible = !isOpen;
    openBtn.disabled = !GameData.clanData.isOfficer;
    openBtn.label = freeNum > 0 ? '免費開啟' : '開啟';
    showRedDot(goBtn, GameData.featureData.getFeature(FeatureId.CLAN_FOREST).displayTipNum > 0);
    showRedDot(openBtn, freeNum > 0 && GameData.clanData.isOfficer);
  }
}

/** The last one that the clan is far enough for. */
function hardest(): ClanForestTemplate {
  const forests = GameConfig.getSheetList('clanForest', 'id');
  return forests.findLast(({ clanLevel }) => clanLevel <= ownClan().level) ?? forests[0];
}

/** What its boxes hold, each thing once. */
function awardsOf(forestId: number): AwardItem[] {
  const all = ClanForestScoreTemplate.getTemplateListByForest(forestId).flatMap(({ awardItems }) => awardItems);
  return [...new Map(all.map((award) => [award.id, award])).values()];
}
