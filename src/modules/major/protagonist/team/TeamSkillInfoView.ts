import { fillParent, GestureSlidView, showRedDot, writeIn } from '@/component';
import { preload } from '@/component/growth/ShowcaseFigure';
import type { Named } from '@/component/layout';
import { PROPS } from '@/conf/goods';
import type { Rect, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { follow } from '@/model/meta/Updater';
import type { TeamSkill } from '@/model/meta/warrior/TeamSkill';
import type { TeamSkillContext } from '@/model/meta/warrior/TeamSkillContext';
import { GameResource } from '@/utils/GameResource';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { MajorSkillTypeItemView, writeDesc } from '../skillParts';
import { getLimitConditionList, type TeamSkillCondition } from './conditions';
import { TeamSkillConditionView } from './TeamSkillConditionView';
import { type ShownGroup, TeamSkillGroupView } from './TeamSkillGroupView';
import type layout from './TeamSkillInfoView.layout';
import { TeamSkillStage } from './TeamSkillStage';
import { isDue } from './TeamSkillView';

const GROUPS_SEEN = 7;

/** The steps that unlock a skill with its first group: choose that group, then press the button. */
const GUIDES: Record<number, [choose: number, unlock: number] | undefined> = {
  100001: [16304, 16305],
  100002: [12104, 12105],
};

export interface TeamSkillInfoView extends Named<typeof layout> {}

/** One team skill at a time: who strikes it, what it does, and what its next level asks of the chosen group. */
export class TeamSkillInfoView extends AbstractFullPopup implements GuideClient {
  skill: TeamSkill;
  /** The number of the chosen group. */
  selectGroup = 1;
  conditionData: TeamSkillCondition[] = [];

  private readonly skillList = GameData.teamSkillData.skillList;
  private readonly icon = new MajorSkillTypeItemView(106);
  private readonly slider = new GestureSlidView();
  private readonly tweenPanel = new TeamSkillStage((skill) => this.showSkill(skill));

  constructor(private readonly context: TeamSkillContext) {
    super();
    this.skill = context.teamSkill;
  }

  override createChildren(): void {
    super.createChildren();
    const { slider } = this;
    this.iconBg.addChild(this.icon);
    fillParent(this.stageBox.addChild(slider));
    this.teamList.itemRender = TeamSkillGroupView;
    this.conditionList.itemRender = TeamSkillConditionView;
    this.leftBtn.on('click', this, () => slider.step(-1));
    this.rightBtn.on('click', this, () => slider.step(1));
    this.leftBtn.visible = this.rightBtn.visible = this.skillList.length > 1;
    GameData.itemData.getItemPack(PROPS).onUpdate(this, this.draw);
    this.setData(this.context.teamSkill, this.context.selectGroup);
  }

  override layout(): void {
    super.layout();
    const { tweenPanel } = this;
    const room = this.height - this.stageBox.bottom;
    tweenPanel.size(this.width, room);
    tweenPanel.arrange();
  }

  setData(skill: TeamSkill, selectGroup = 0): void {
    this.slider.setData(this.skillList, this.tweenPanel, this.skillList.indexOf(skill), true);
    if (selectGroup > 0) this.onSelectGroup(selectGroup);
  }

  onSelectGroup(num: number): void {
    if (this.skill.groupList[num - 1]) this.selectGroup = num;
    this.draw();
  }

  getGuideList(): number[] {
    return [16305, 12105, 16304, 12104];
  }

  getGuideTarget(id: number): Sprite | null {
    const [choose, unlock] = GUIDES[this.skill.skillId] ?? [];
    if (!this.visible || !isDue(this.skill)) return null;
    if (this.selectGroup === 1) return id === unlock ? this.upgradeBtn : null;
    return id === choose ? this.teamList.getCell(0) : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }

  /** Begins with the first group that is fit for the skill as it is. */
  private showSkill(skill: TeamSkill): void {
    const fit = skill.groupList.find(({ warriorList }) => skill.isEnough(warriorList, skill.getTeamSkillTemplate()));
    this.skill = skill;
    this.selectGroup = fit?.num ?? 1;
    this.bgImg.skin = AssetsUtil.getTeamSkillBgUrl(skill.skillId);
    this.descPanel.scrollTo(0, 0);
    follow(this, skill, this.draw);
    this.draw();
    this.teamList.scrollTo(Math.max(0, this.selectGroup - GROUPS_SEEN));
    this.preLoadBody();
  }

  private preLoadBody(): void {
    for (const direction of [-1, 1]) {
      const neighbour = this.skillList[this.slider.neighbour(direction)];
      if (!neighbour) continue;
      AssetsUtil.preLoad(AssetsUtil.getTeamSkillBgUrl(neighbour.skillId));
      for (const id of neighbour.groupList.flatMap(({ warriorList }) => warriorList)) {
        preload({ assets: GameData.warriorData.getWarrior(id)!.getInitFormTemplate().actualAssets });
      }
    }
  }

  private draw(): void {
    const { skill, upgradeBtn } = this;
    const template = skill.getTemplate();
    const level = Math.max(1, skill.level);
    const hasNext = !!skill.getNextLevelTemplate();
    this.icon.dataSource = skill;
    this.usedImg.visible = skill.isUse();
    this.nameLabel.text = `${template.name} ${GameUtil.getShowLevel(level)}`;
    const release = '<#c>釋放條件：<#n>{0}氣，主角及組合中任意夥伴存活';
    writeIn(this.releaseTxt, GameResource.fill(release, template.moraleCost));
    writeDesc(this.descTxt, template.getDesc(level));
    upgradeBtn.visible = this.nextLevelBtn.visible = this.expLabel.visible = hasNext;
    upgradeBtn.label = skill.isLearn() ? '升級' : '啟動';
    this.topLabel.visible = !hasNext;
    this.conditionLabel.text = skill.isLearn() ? '升級條件' : '解鎖條件';
    this.drawGroup();
  }

  private drawGroup(): void {
    const { skill, teamList } = this;
    const { groupList } = skill;
    const group = groupList[this.selectGroup - 1];
    this.tweenPanel.show(skill, group.warriorList);
    teamList.visible = groupList.length > 1;
    teamList.array = groupList.map((one): ShownGroup => ({ ...one, isSelect: one === group }));
    this.conditionList.array = this.conditionData = getLimitConditionList(skill, group);
    showRedDot(
      this.upgradeBtn,
      this.conditionData.every(({ isEnough }) => isEnough),
    );
  }
}
