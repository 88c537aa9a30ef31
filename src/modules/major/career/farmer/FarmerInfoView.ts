import { BagGrid, RoleView, showRedDot } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { Image, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Career } from '@/model/meta/career/Career';
import { CareerInfo } from '@/model/meta/career/CareerInfo';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { CareerInfoView } from '../CareerInfoView';
import { FARMER, STORE } from './farmer';

/** Of the field's picture: the yard ends here, and the farmer stands a little above. */
const YARD_FOOT = 660;
const FARMER_AT = { x: 286, y: 590 };

/** The farmer in his yard, what he has grown so far, and his store. */
export class FarmerInfoView extends CareerInfoView {
  protected readonly words = { life: '耕種生涯', store: '我的農倉', trade: '出售' };
  private readonly scene = new Sprite();
  private readonly grid = new BagGrid({ emptyText: '農倉還是空的' });

  constructor() {
    super(FARMER);
  }

  override createChildren(): void {
    super.createChildren();
    const figure = new RoleView();
    const role = GameData.profile.getRoleData();
    role.dir = 4;
    figure.showName = false;
    figure.setData(role, true);
    figure.pos(FARMER_AT.x, FARMER_AT.y);
    figure.scale(1.3);
    this.headBox.addChild(this.scene).addChildren(new Image(AssetsUtil.getUIBgUrl('farm_bg.jpg')), figure);
    this.storeBox.addChild(this.grid);
    GameData.itemData.getItemPack(STORE).onUpdate(this, this.drawStore);
    this.drawStore(true);
    GameData.careerData.farmerInfo.onFlagChange(this, this.drawSaleDot);
    this.drawSaleDot();
  }

  override layout(): void {
    super.layout();
    this.scene.y = this.headBox.height - YARD_FOOT;
  }

  protected titleOf({ level }: Career): string {
    const { title = 1 } = GameConfig.getFarmerLevelTemplate(level || 1) ?? {};
    return AssetsUtil.getFarmerUrl(`farmer_title_${title}.png`);
  }

  /** The next plot, or what plots can become. */
  protected nextBonus({ level: own }: Career): string {
    const plot = GameConfig.getSheetList('farmLand', 'id').find(({ level }) => level > own);
    const soil = GameConfig.getSheetList('farmLandUpgrade', 'level').find(({ unlockLevel }) => unlockLevel > own);
    const text = '升至<#g>{0}級<#n>可獲得效果：{1}';
    if (soil && (!plot || soil.unlockLevel < plot.level)) {
      const { name = '' } = GameConfig.getFarmLandLevelTemplate(soil.level) ?? {};
      return GameResource.fill(text, soil.unlockLevel, `土地可升至${name}`);
    }
    return plot ? GameResource.fill(text, plot.level, `可開墾${plot.id}號土地`) : '';
  }

  /** What his better plots yield beyond the plain ones. */
  protected bonuses(): string[] {
    const { farmLandList } = GameData.careerData.farmerInfo;
    return GameConfig.getSheetList('farmLandLevel', 'level').flatMap(({ name, rate, level }) => {
      const count = farmLandList.filter((land) => land.getLevelTemplate()?.level === level).length;
      if (!count || rate <= 1) return [];
      return GameResource.fill('{0}{1}塊：產量<#o>+{2}%<#n>', name, count, Math.round((rate - 1) * 100));
    });
  }

  protected deeds(): string[] {
    const { plantCountInfo, plantReapInfo, plantActived, farmLandList } = GameData.careerData.farmerInfo;
    const most = (counts: Record<number, number>) => Object.entries(counts).sort(([, a], [, b]) => b - a)[0];
    const nameOf = (entry?: [string, number]) => (entry && GameConfig.getPlantTemplate(+entry[0])?.name) || '無';
    const counts = Object.values(plantCountInfo);
    const best = most(plantReapInfo);
    const lines: [text: string, ...values: (string | number)[]][] = [
      ['累計收穫：<#g>{0}斤<#n>', counts.reduce((sum, count) => sum + count, 0)],
      ['種過作物：<#g>{0}種<#n>', counts.filter(Boolean).length],
      ['啟動圖鑑：<#g>{0}種<#n>', plantActived.length],
      ['開墾土地：<#g>{0}塊<#n>', farmLandList.filter((land) => !land.isLocked()).length],
      ['最好的收成：<#g>{0}{1}<#n>', nameOf(best), best ? `（${best[1]}斤）` : ''],
      ['最常種植：<#g>{0}<#n>', nameOf(most(plantCountInfo))],
    ];
    return lines.map(([text, ...values]) => GameResource.fill(text, ...values));
  }

  private drawStore(anew = false): void {
    const store = GameData.itemData.getItemPack(STORE);
    this.grid.setData(store.getItemList(), anew === true);
  }

  private drawSaleDot(): void {
    showRedDot(this.saleBtn, GameData.careerData.farmerInfo.hasFlag(CareerInfo.FLAG_FULL));
  }
}
