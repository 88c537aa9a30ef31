import { BagGrid, RoleBonesView, showRedDot } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { Image, type Rect, type Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Career } from '@/model/meta/career/Career';
import { CareerInfo } from '@/model/meta/career/CareerInfo';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import type { GuideClient } from '@/view/GuideClient';
import { CareerInfoView, SALE_GUIDE } from '../CareerInfoView';
import { BASKET, FISHER, FISHERMAN } from './fisher';

/** The skill that brings more large fish. */
const LARGE_ONES = 2;
/** In the scene of the fishing screen: where the jetty ends. */
const SCENE_FOOT = 872;

/** The fisher on his jetty, what he has caught so far, and his basket. */
export class FisherInfoView extends CareerInfoView implements GuideClient {
  protected readonly words = { life: '釣魚生涯', store: '我的魚簍', trade: '出售' };
  private readonly grid = new BagGrid({ emptyText: '魚簍還是空的' });

  constructor() {
    super(FISHER);
  }

  override createChildren(): void {
    super.createChildren();
    this.createScene();
    this.storeBox.addChild(this.grid);
    GameData.itemData.getItemPack(BASKET).onUpdate(this, this.drawBasket);
    this.drawBasket(true);
    GameData.careerData.fisherInfo.onFlagChange(this, this.drawSaleDot);
    this.drawSaleDot();
  }

  override layout(): void {
    super.layout();
    for (const part of this.headBox.children) part.y = this.headBox.height - SCENE_FOOT;
  }

  getGuideList(): number[] {
    return [SALE_GUIDE];
  }

  getGuideTarget(): Sprite | null {
    return GameData.itemData.getItemPack(BASKET).itemCount > 0 ? this.saleBtn : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }

  protected titleOf({ level }: Career): string {
    const { title = 1 } = GameConfig.getFisherLevelTemplate(level || 1) ?? {};
    return AssetsUtil.getFisherUrl(`fisher_title_${title}.png`);
  }

  protected nextBonus({ level: own }: Career): string {
    const next = GameConfig.getSheetList('fisherLevel', 'level').find(({ level, skillId }) => level > own && skillId);
    const fish = next && largeFishOf(next.skillId);
    if (!fish) return '';
    return GameResource.fill('升至<#g>{0}級<#n>可獲得效果：{1}大魚機率增加', next.level, fish.name);
  }

  protected bonuses({ level: own }: Career): string[] {
    return GameConfig.getSheetList('fisherLevel', 'level').flatMap(({ level, skillId }) => {
      const fish = level <= own && largeFishOf(skillId);
      if (!fish) return [];
      // A share such as 0.07 has no exact hundredfold.
      const percent = Math.round(fish.rate * 1000) / 10;
      return GameResource.fill('{0}大魚<#o>機率+{1}%<#n>', fish.name, percent);
    });
  }

  protected deeds(): string[] {
    return getFisherCareerInfoList();
  }

  private createScene(): void {
    const scene = this.headBox.addChild(new Image());
    const figure = new RoleBonesView();
    figure.offsetType = 'warriorUpLottery';
    figure.setData(FISHERMAN);
    const picture = (name: string, y: number) => scene.addChild(new Image(AssetsUtil.getUIBgUrl(name))).pos(0, y);
    picture('fish_game_bg.jpg', -150);
    picture('fish_game_jetty.png', 560);
    scene.addChild(figure).pos(332, 738);
  }

  private drawBasket(anew = false): void {
    const basket = GameData.itemData.getItemPack(BASKET);
    this.grid.setData(basket.getItemList(), anew === true);
    this.grid.setCapacity(basket.itemCount, basket.getSizeLimit());
  }

  private drawSaleDot(): void {
    showRedDot(this.saleBtn, GameData.careerData.fisherInfo.hasFlag(CareerInfo.FLAG_FULL));
  }
}

/** The fish of which a skill brings more large ones. */
function largeFishOf(skillId: number): { name: string; rate: number } | null {
  const { type, target = 0, rate = 0 } = GameConfig.getFisherSkillTemplate(skillId) ?? {};
  const fish = type === LARGE_ONES ? GameConfig.getFishTemplate(target) : null;
  return fish && { name: fish.name, rate };
}

/** What the player has done as a fisher. */
function getFisherCareerInfoList(): string[] {
  const { fishCountInfo, fishWeightInfo, fishTypeActived, fishGroundList } = GameData.careerData.fisherInfo;
  const counts = Object.values(fishCountInfo);
  const heaviest = Object.entries(fishWeightInfo).sort(([, a], [, b]) => b - a)[0];
  const most = Object.entries(fishCountInfo).sort(([, a], [, b]) => b - a)[0];
  const nameOf = (entry?: [string, number]) => (entry && GameConfig.getFishTemplate(Number(entry[0]))?.name) || '無';
  return [
    ['累計釣魚：<#g>{0}條<#n>', counts.reduce((sum, count) => sum + count, 0)],
    ['釣到種類：<#g>{0}種<#n>', counts.filter(Boolean).length],
    ['啟動圖鑑：<#g>{0}種<#n>', fishTypeActived.length],
    ['漁場圖鑑：<#g>{0}處<#n>', fishGroundList.filter(({ actived }) => actived).length],
    ['最重的魚：<#g>{0}{1}<#n>', nameOf(heaviest), heaviest ? `（${heaviest[1]}斤）` : ''],
    ['最常釣到：<#g>{0}<#n>', nameOf(most)],
  ].map(([pattern, ...values]) => GameResource.fill(String(pattern), ...values));
}
