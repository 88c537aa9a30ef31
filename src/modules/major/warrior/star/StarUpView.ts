import {
  AwakenSkillCell,
  CostRow,
  describeWarrior,
  type ShowcaseData,
  SkillStrip,
  showRedDot,
  TooltipProxy,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { STAGE_NAMES } from '@/conf/warrior/WarriorAwakenStageTemplate';
import { GuideView } from '@/core/ui';
import { type Button, drawPicture, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { WarriorClone } from '@/model/meta/warrior/WarriorClone';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { GameResource } from '@/utils/GameResource';
import type { GuideClient } from '@/view/GuideClient';
import { isOnPath } from '../lessons';
import { WarriorBaseView } from '../WarriorBaseView';
import { AwakenItemView } from './AwakenItemView';

import { RADIUS } from './NodeRing';
import { StarUpItemView } from './StarUpItemView';
import type layout from './StarUpView.layout';
import { HEAVEN_STAGE, sealUrl } from './stages';

export const STAR_GUIDE = 11505;
export const STAR_PATH = 1013001;
const STAR_PATH_END = 1013005;

const SEAL = 96;
/** The ring keeps clear of the banner at its side and of the tabs above it. */
const RING = { scale: 0.86, top: 44 };
/** At this scale the hero and his weapon have room within it. */
const WITHIN_RING = 0.78;
const SKILL_ROOM = 318;
const END_WIDTH = { alone: 636, beside: 420 };
const ROUND_DOT = [68, 12] as const;
const SHEN_TIP = '初始神提升至4點，開場即可釋放絕技<br>神：擊命中後獲得神，4神可釋放絕技';

/** What a form can do next: by which button, for what, and from where to where. */
interface Step {
  button: Button | null;
  costs?: readonly ConsumeItem[];
  rise?: [from: string, to: string];
  /** Stands in place of the costs. */
  text?: string;
}

export interface StarUpView extends Named<typeof layout> {}

/** A hero's stars, and from the day that he begins it his awakening. */
export class StarUpView extends WarriorBaseView implements GuideClient {
  readonly starUpItemView = new StarUpItemView();
  readonly awakenItemView = new AwakenItemView();
  /** The hero as he was. While it is there the page stands still, but for the show that is played on it. */
  copyWarrior: Warrior | null = null;
  private readonly skills = new SkillStrip(636);
  private readonly awakenSkills = new Sprite();
  private readonly costs = new CostRow({ width: 224, size: 80 });

  constructor(warrior: Warrior) {
    super(warrior, 'StarUpView');
  }

  get step(): Step {
    const form = this.warrior.getForm();
    return form.startAwaken ? this.awakenStep(form) : this.starStep(form);
  }

  /** The ring lies around the hero's disc. */
  layout(): void {
    const { x, y } = this.showcase.discBox;
    this.awakenItemView.scale(RING.scale).pos(x, Math.max(y, RADIUS * RING.scale + RING.top));
  }

  /** Keeps the page as it is, and the hero in his place, until `release`. */
  hold(): void {
    this.copyWarrior = new WarriorClone(this.warrior);
    // A skill that comes with the step would show before its time.
    if (this.awakenSkills.visible) this.drawAwakenSkills(this.copyWarrior.getForm());
    this.showcase.slider.mouseEnabled = false;
  }

  release(): void {
    this.copyWarrior = null;
    this.showcase.slider.mouseEnabled = true;
    this.draw();
    this.onUpdate();
  }

  getGuideList(): number[] {
    return [STAR_GUIDE, STAR_PATH_END];
  }

  getGuideTarget(id: number): Sprite | null {
    const suits = id === STAR_GUIDE ? this.warrior.hasFlag(Warrior.FLAG_STAR_UPGRADE) : isOnPath(STAR_PATH);
    return (this.visible && suits && [this.upgradeBtn, this.activateBtn].find(({ visible }) => visible)) || null;
  }

  getGuideRect(): null {
    return null;
  }

  protected override describe(warrior: Warrior): ShowcaseData {
    const largest = warrior.getForm().startAwaken ? WITHIN_RING : undefined;
    return { ...describeWarrior(warrior), largest };
  }

  protected createParts(): void {
    this.startView.addChild(this.starUpItemView);
    this.bg.addChildAt(this.awakenItemView, 0);
    this.skillBox.addChildren(this.skills, this.awakenSkills);
    this.costBox.addChild(this.costs);
    new TooltipProxy(this.shenBtn, SHEN_TIP);
    this.showcase.on('resize', this, () => this.callLater(this, this.layout));
    GameData.featureData.getFeature(FeatureId.WARRIOR_GAS).onUpdate(this, this.onUpdate);
  }

  protected override setWarriorData(warrior: Warrior): void {
    if (warrior !== this.warrior) this.skills.fadeIn();
    this.copyWarrior = null;
    super.setWarriorData(warrior);
    GuideView.check();
  }

  protected override onUpdate(): void {
    if (!this.copyWarrior) super.onUpdate();
  }

  protected draw(): void {
    if (this.copyWarrior) return;
    const { warrior, gasBtn } = this;
    const { featureData } = GameData;
    const form = warrior.getForm();
    const { startAwaken } = form;
    this.startView.visible = this.skills.visible = !startAwaken;
    this.awakenView.visible = this.awakenItemView.visible = this.awakenSkills.visible = startAwaken;
    this.resetBtn.visible = form.awakenStage + form.awakenLevel > 0;
    gasBtn.visible = form.awakenStage >= HEAVEN_STAGE && featureData.isFeatureOpen(FeatureId.WARRIOR_GAS);
    showRedDot(gasBtn, warrior.hasFlag(Warrior.FLAG_WARRIOR_GAS), ...ROUND_DOT);
    if (startAwaken) this.drawAwaken(form);
    else {
      this.starUpItemView.setForm(form);
      this.skills.setData(form.getAllSkillList());
    }
    this.drawStep(this.step);
    const tab = featureData.getFeature(FeatureId.WARRIOR_STAR);
    if (tab.stage === Number(startAwaken)) return;
    tab.stage = Number(startAwaken);
    tab.update();
  }

  private starStep(form: WarriorFormState): Step {
    const node = form.starStepAttributeList[form.starStep];
    const next = form.getNextTemplate();
    const rise: Step['rise'] = next ? [`${form.star}星`, `${next.star}星`] : undefined;
    if (node) return { button: this.activateBtn, costs: node.getStarStepConsumeItemList(), rise };
    if (next) return { button: this.upgradeBtn, costs: next.consumeList, rise };
    return form.isCanAwaken()
      ? { button: this.toAwaken, text: '星位已滿，可以覺醒' }
      : { button: null, text: '已滿星' };
  }

  private awakenStep(form: WarriorFormState): Step {
    const stage = form.getNextAwakenStageTemplate();
    if (!stage) return { button: null, text: form.checkFullAwaken() ? '圓滿覺醒' : '覺醒技能滿級即可圓滿覺醒' };
    const level = form.getNextAwakenLevelTemplate();
    return {
      button: level ? this.awakenUpBtn : this.awakenBtn,
      costs: form.getNextAwakenCosts() ?? [],
      rise: [STAGE_NAMES[form.awakenStage], STAGE_NAMES[stage.stage]],
    };
  }

  private drawStep({ button, costs = [], rise, text }: Step): void {
    const writing = { font: 'title', size: 30, align: 'center' } as const;
    for (const one of [this.activateBtn, this.upgradeBtn, this.toAwaken, this.awakenUpBtn, this.awakenBtn]) {
      one.visible = one === button;
    }
    if (button) showRedDot(button, GameUtil.checkItemConsumeList(costs));
    this.costs.setData(costs);
    this.riseBox.visible = !!rise;
    writeIn(this.currText, rise?.[0], writing);
    writeIn(this.nextText, rise?.[1], { ...writing, color: onPaper.good });
    this.endText.width = button ? END_WIDTH.beside : END_WIDTH.alone;
    writeIn(this.endText, text, { ...writing, color: onPaper.warn });
  }

  private drawAwaken(form: WarriorFormState): void {
    const { graphics } = this.sealBox;
    const reached = form.getWarriorAwakenStageTemplate()?.attrPer ?? 0;
    const next = form.getNextAwakenStageTemplate();
    const pattern = next ? '本階覺醒：<#g>自身屬性+{0}%<#n>' : '天階覺醒：<#g>自身屬性+{0}%<#n>';
    const gain = Math.round((next ? next.attrPer - reached : reached) * 100);
    this.awakenItemView.setForm(form);
    this.layout();
    graphics.clear();
    for (let stage = 1; stage <= HEAVEN_STAGE; stage++) {
      drawPicture(graphics, sealUrl(stage, stage <= form.awakenStage), (stage - 1) * SEAL, 0, SEAL, SEAL);
    }
    writeIn(this.awakenText, GameResource.fill(pattern, gain), { on: 'dark', size: 24 });
    this.shenBox.visible = !!GameConfig.getWarriorAwakenStageTemplate(form.templateId, HEAVEN_STAGE)?.shenAdd;
    writeIn(this.shenText, '天階：<#y>初始神提升<#n>', { on: 'dark', size: 24 });
    this.drawAwakenSkills(form);
  }

  private drawAwakenSkills({ awakenSkillList }: WarriorFormState): void {
    const { awakenSkills } = this;
    for (const spare of awakenSkills.children.slice(awakenSkillList.length)) spare.destroy();
    for (const [i, skill] of awakenSkillList.entries()) {
      const box = awakenSkills.children[i] ?? this.addSkillBox(i);
      const [cell, name, note] = box.children as [AwakenSkillCell, Sprite, Sprite];
      const state = skill.isMaxLevel() ? '已滿級' : '點擊圖示升級';
      cell.dataSource = skill;
      writeIn(name, skill.getTemplate().name, { font: 'title', size: 26 });
      writeIn(note, skill.isActive() ? state : `${STAGE_NAMES[i + 1]}覺醒解鎖`, { color: onPaper.soft });
    }
  }

  private addSkillBox(index: number): Sprite {
    const line = (y: number) => new Sprite().size(204, 36).pos(102, y);
    const box = this.awakenSkills.addChild(new Sprite()).pos(index * SKILL_ROOM, 0);
    box.addChildren(new AwakenSkillCell(), line(8), line(46));
    return box;
  }
}
