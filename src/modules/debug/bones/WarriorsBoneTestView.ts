/*
 * Lets one form of a hero be chosen and works out which screens can show it. A choice runs through
 * onTabSelected, which sets the form and the hero, rebuilds the list, finds the team skill and
 * then switches the buttons. The order counts: findTeamSkill reads warrior, and refresh reads the
 * skill it leaves. The mediator takes the same public fields when a button is tapped.
 */
import { writeIn } from '@/component';
import { dialogText } from '@/component/dialog/dialogText';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { RELATION_POOL } from '@/model/meta/summon/WarriorLottery';
import type { TeamSkill } from '@/model/meta/warrior/TeamSkill';
import type { Warrior } from '@/model/meta/warrior/Warrior';
import { AbstractFullPopup } from '@/view';
import { PointRow } from '../PickRow';
import type layout from './WarriorsBoneTestView.layout';

export interface Missing {
  name: string;
  desc: string;
}

/** Whether he stands before the pool of friendship. */
function isShownByFriends({ templateId }: Warrior): boolean {
  // The hero's initial form decides, not the one chosen in the list.
  const { initForm = 0 } = GameConfig.getWarriorTemplate(templateId) ?? {};
  return GameConfig.getSheetList('warriorLotteryInfo', 'id').some(
    ({ type, showForms }) => type === RELATION_POOL && showForms.includes(initForm),
  );
}

/**
 * Merges with the class below, which gives it the layout's named widgets as typed members.
 */
export interface WarriorsBoneTestView extends Named<typeof layout> {}

/** All forms of heroes, and the screens that show them large. Before the login there are none. */
export class WarriorsBoneTestView extends AbstractFullPopup {
  /**
   * Unset until a form is selected. With no forms it stays so, and createChildren then disables
   * the buttons that depend on it.
   */
  formTemplate!: WarriorFormTemplate;
  warrior!: Warrior;
  /** The team skill that he takes part in, and with which group. */
  skill: TeamSkill | null = null;
  /**
   * The num of the group; 0 when no group has him.
   */
  selectGroup = 0;

  override createChildren(): void {
    super.createChildren();
    this.warriorList.itemRender = PointRow;
    const [first] = this.forms;
    this.waysBox.disabled = this.checkBtn.disabled = !first;
    if (first) this.onTabSelected(first);
  }

  /** Screens that open from here find this form as the hero's own. */
  onTabSelected(form: WarriorFormTemplate): void {
    this.formTemplate = form;
    this.warrior = GameData.warriorData.warriorMap[form.warriorId];
    // The hero is the shared object in GameData, so screens outside this view see the change, and
    // it stays when another hero is chosen.
    this.warrior.formId = form.id;
    // The highlight is a value in each entry, so moving it means building the entries anew.
    this.warriorList.array = this.forms.map((one) => {
      return { label: one.name, isOn: one === form, pick: () => this.onTabSelected(one) };
    });
    writeIn(this.nameBox, `${form.name}　${form.id}`, { on: 'dark', size: 24 });
    this.findTeamSkill();
    this.refresh();
  }

  refreshCheck(missing: readonly Missing[]): void {
    const { checkView } = this;
    // Walks a copy, so that removing children cannot upset the loop.
    for (const old of [...checkView.content.children]) old.destroy();
    const text = checkView.addChild(TextUtil.createHtmlDivElement(20, true, onPaper.text));
    Object.assign(text.style, { width: checkView.width, leading: 4 });
    // No findings join to an empty string, which is falsy, and the all-clear text takes its place.
    const lines = missing.map(({ name, desc }) => `${name}：<#r>${desc}<#n>`).join('<br/>') || '沒有遺漏';
    text.innerHTML = dialogText(lines);
  }

  private get forms(): WarriorFormTemplate[] {
    // The hero map is read only for forms in this list, so nothing touches it before GameData is
    // inited.
    const all = GameData.inited ? GameConfig.getSheetList('warriorForm', 'id') : [];
    return all.filter(({ warriorId }) => GameData.warriorData.warriorMap[warriorId]);
  }

  private findTeamSkill(): void {
    const has = ({ warriorList }: TeamSkill['groupList'][number]) => warriorList.includes(this.warrior.templateId);
    const { skillList } = GameData.teamSkillData;
    this.skill = skillList.find(({ groupList }) => groupList.some(has)) ?? null;
    this.selectGroup = this.skill?.groupList.find(has)?.num ?? 0;
    // When no group names him, a hero for whom isMajor() holds gets the first skill there is, with
    // selectGroup left at 0.
    if (this.warrior.isMajor()) this.skill ??= skillList[0] ?? null;
  }

  private refresh(): void {
    const { warrior, formTemplate } = this;
    const isMajor = warrior.isMajor();
    this.apparelBtn.disabled = this.majorBtn.disabled = !isMajor;
    this.favorBtn.disabled = isMajor || !GameData.favorData.getFavorNpcByWarrior(warrior.templateId);
    this.warriorFormBtn.disabled = warrior.formList.length < 2;
    this.awakenBtn.disabled = !formTemplate.awakenSkills.length;
    // The mediator passes skill on with a non-null assertion, which relies on this button being
    // off while skill is null.
    this.teamSkillInfoBtn.disabled = !this.skill;
    this.relationBtn.disabled = !isShownByFriends(warrior);
  }
}
