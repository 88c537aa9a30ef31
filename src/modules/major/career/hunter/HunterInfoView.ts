import { RoleBonesView } from '@/component';
import type { HunterSkillTemplate } from '@/conf/career/career';
import { GameConfig } from '@/conf/GameConfig';
import { Image, List, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Career } from '@/model/meta/career/Career';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { CareerInfoView } from '../CareerInfoView';
import { HunterBowItem } from './HunterBowItem';
import { HUNTER } from './hunter';

/** What a skill adds: how it is announced, and what the sum of it is called. */
const BONUSES: [field: keyof HunterSkillTemplate, text: string, name: string, unit: string][] = [
  ['attAdd', '攻擊力增加<#g>{0}<#n>', '攻擊力', ''],
  ['timeAdd', '狩獵時間增加<#g>{0}秒<#n>', '狩獵時間', '秒'],
  ['coinAdd', '狩獵金幣增加<#g>{0}%<#n>', '狩獵金幣', '%'],
  ['specialRateAdd', '變異獵物出現機率增加<#g>{0}%<#n>', '變異獵物', '%'],
  ['speedAdd', '弓箭射速提升<#g>{0}<#n>', '弓箭射速', ''],
  ['arrowAdd', '箭矢數量提升<#g>{0}支<#n>', '箭矢數量', '支'],
];

const HUNTSMAN = 110119;
/** Of the field's picture: as much lies below the hunter's feet. */
const FIELD_FOOT = 560;
const FIELD_HEIGHT = 1580;
const BOW_ROW = 112;
/** The hunter's height at full size, and how large he gets on a tall stage. He stands knee-deep behind the paper. */
const FIGURE = { height: 700, knees: 70, largest: 0.95 };

/** The hunter at the edge of his wood, what he has hunted so far, and his bows. */
export class HunterInfoView extends CareerInfoView {
  protected readonly words = { life: '狩獵生涯', store: '我的武器', trade: '獵戶' };
  private readonly scene = new Sprite();
  private readonly figure = new RoleBonesView();
  private readonly bowList = new List();

  constructor() {
    super(HUNTER);
  }

  override createChildren(): void {
    super.createChildren();
    const { headBox, storeBox, bowList, figure } = this;
    figure.setData(HUNTSMAN);
    headBox.addChild(this.scene).addChildren(new Image(AssetsUtil.getUIBgUrl('hunt_bg.jpg')), figure);
    figure.pos(470, FIELD_HEIGHT - FIELD_FOOT);
    Object.assign(bowList, { itemRender: HunterBowItem, repeatX: 1, spaceY: 8, vScrollBarSkin: '' });
    bowList.size(storeBox.width, 3 * BOW_ROW);
    storeBox.addChild(bowList);
  }

  override layout(): void {
    super.layout();
    const { height } = this.headBox;
    this.scene.y = height - (FIELD_HEIGHT - FIELD_FOOT) - 130;
    this.figure.scale(Math.min(FIGURE.largest, (height + FIGURE.knees) / FIGURE.height));
  }

  override onUpdate(): void {
    super.onUpdate();
    this.drawBows();
  }

  protected titleOf({ level }: Career): string {
    const { title = 1 } = GameConfig.getHunterLevelTemplate(level || 1) ?? {};
    return AssetsUtil.getHunterUrl(`hunter_title_${title}.png`);
  }

  protected nextBonus({ level: own }: Career): string {
    const next = GameConfig.getSheetList('hunterLevel', 'level').find(({ level, skillId }) => level > own && skillId);
    const skill = next && GameConfig.getHunterSkillTemplate(next.skillId);
    const bonus = skill && BONUSES.find(([field]) => skill[field]);
    if (!bonus) return '';
    const text = GameResource.fill(bonus[1], skill[bonus[0]]);
    return GameResource.fill('升至<#g>{0}級<#n>可獲得效果：{1}', next.level, text);
  }

  protected bonuses({ level }: Career): string[] {
    const skills = GameData.careerData.hunterInfo.getHuntSkillList(level);
    return BONUSES.flatMap(([field, , name, unit]) => {
      const sum = skills.reduce((all, skill) => all + Number(skill[field] || 0), 0);
      return sum ? GameResource.fill('{0}<#o>+{1}<#n>', name, `${sum}${unit}`) : [];
    });
  }

  protected deeds(): string[] {
    const { huntCountInfo, huntAgeInfo, preyTypeActived, activedBows } = GameData.careerData.hunterInfo;
    const most = (counts: Record<number, number>) => Object.entries(counts).sort(([, a], [, b]) => b - a)[0];
    const nameOf = (entry?: [string, number]) => (entry && GameConfig.getPreyTemplate(+entry[0])?.name) || '無';
    const counts = Object.values(huntCountInfo);
    const oldest = most(huntAgeInfo);
    return [
      ['累計狩獵：<#g>{0}隻<#n>', counts.reduce((sum, count) => sum + count, 0)],
      ['獵到種類：<#g>{0}種<#n>', counts.filter(Boolean).length],
      ['啟動圖鑑：<#g>{0}種<#n>', preyTypeActived.length],
      ['啟動弓箭：<#g>{0}把<#n>', activedBows.length],
      ['最老的獵物：<#g>{0}{1}<#n>', nameOf(oldest), oldest ? `（${oldest[1]}年）` : ''],
      ['最常獵到：<#g>{0}<#n>', nameOf(most(huntCountInfo))],
    ].map(([pattern, ...values]) => GameResource.fill(String(pattern), ...values));
  }

  /** Those that can be activated come first, then those that are. */
  private drawBows(): void {
    const { bowList } = GameData.careerData.hunterInfo;
    bowList.sort(
      (a, b) =>
        Number(b.available) - Number(a.available) ||
        Number(b.actived) - Number(a.actived) ||
        a.templateId - b.templateId,
    );
    this.bowList.array = [...bowList];
  }
}
