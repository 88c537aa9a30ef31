/*
 * Builds the card and counts down beside it; a tap on the skill and the end of the count both lead
 * to onClose. The view does not run the callback itself: it holds it until the mediator takes it,
 * either for the flight to the slot or on removal. The slot is a function, so it is looked up when
 * the card closes, not when it opens.
 */
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { SkillView_106_96 } from '@/component/warrior/SkillView';
import { type Callback, type Rect, type Sprite, Stage } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { FightSkill } from '@/model/meta/fight/FightSkill';
import { GameResource } from '@/utils/GameResource';
import { SECOND } from '@/utils/spans';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import type { FightSkillLearnContext } from '../commands';
import type layout from './FightSkillLearnView.layout';

/**
 * In seconds, as onTimer runs once in each SECOND.
 */
const PATIENCE = 60;
const TAP_SKILL = 14401;

const SKILL_Y = 266;
const NAME = { y: 370, size: 24, color: '#B62AD4' };
const DESCRIPTION = { y: 400, size: 20, color: '#7b5948', width: 330, leading: 8 };
const TIMER = { y: 28, size: 24, color: onDark.soft };

/**
 * Merges with the class below, so that the named nodes of the layout (bg, infoSp, timerSp) are
 * typed as its fields.
 */
export interface FightSkillLearnView extends Named<typeof layout> {}

/** Presents the skill that the protagonist has just learnt. A tap on it closes the card. */
export class FightSkillLearnView extends AbstractPopup implements GuideClient {
  readonly skill: FightSkill;
  readonly slot: FightSkillLearnContext['slot'];
  /** Adds the skill to those of the fight. Whoever runs it takes it first. */
  callback: Callback;
  /**
   * The number that the next call of onTimer will show.
   */
  countDown = PATIENCE;
  readonly skillView = new SkillView_106_96();
  readonly skillDesc = TextUtil.createHtmlDivElement(DESCRIPTION.size, true, DESCRIPTION.color, 'center');

  constructor({ skill, callback, slot }: FightSkillLearnContext) {
    super();
    this.skill = skill;
    this.callback = callback;
    this.slot = slot;
    this.closeAnyWhere = false;
  }

  override createChildren(): void {
    // Has to come first: bg and the other nodes of the layout are used right after it.
    super.createChildren();
    const { bg, skillDesc, skillView } = this;
    bg.addChildren(skillView, skillDesc);
    skillDesc.style.width = DESCRIPTION.width;
    skillDesc.style.leading = DESCRIPTION.leading;
    // Centres the text: on a card 400 wide, x is (400 - 330) / 2 = 35.
    skillDesc.pos((bg.width - DESCRIPTION.width) / 2, DESCRIPTION.y);
    skillView.showType = true;
    // On phones a press is the tap that closes the card.
    skillView.showToolTip = Stage.isDesktop;
    skillView.pos((bg.width - skillView.width) / 2, SKILL_Y - skillView.height / 2);
    skillView.on('click', this, this.onClose);
    this.refresh();
    this.timerLoop(SECOND, this, this.onTimer);
    // The loop first fires after a second; this call shows the 60 at once.
    this.onTimer();
  }

  refresh(): void {
    const { bg, infoSp, skill, skillDesc, skillView } = this;
    skillView.dataSource = skill;
    const template = skill.getTemplate();
    // A skill without a template gets no name or text, but the countdown still runs and the card
    // can be closed.
    if (!template) return;
    const style = { font: 'title', size: NAME.size, color: NAME.color, align: 'center', valign: 'middle' } as const;
    // The graphics keep what was drawn, so without this a second refresh would write one name over
    // the other.
    infoSp.graphics.clear();
    infoSp.graphics.fillText(template.name, bg.width / 2, NAME.y, style);
    skillDesc.innerHTML = TextUtil.parse(template.getDesc(skill.level), null, TextUtil.colorBrightMap);
  }

  onTimer(): void {
    // The first call shows 60, the one after 59 seconds shows 1 and leaves 0, and the one after 60
    // seconds closes the card. The timer is cleared first, so it cannot close the card twice.
    if (this.countDown <= 0) {
      this.clearTimer(this, this.onTimer);
      this.onClose();
      return;
    }
    const { bg, timerSp } = this;
    // The number is lowered only after it has gone into the text.
    const text = GameResource.fill('點擊技能圖示關閉（{0}秒）', this.countDown--);
    const style = { font: 'body', size: TIMER.size, color: TIMER.color, align: 'center', valign: 'middle' } as const;
    timerSp.graphics.clear();
    // Drawn below the picture: 560 + 28 = 588, within the 600 of the card.
    timerSp.graphics.fillText(text, bg.width / 2, bg.height + TIMER.y, style);
  }

  /** For the one who runs it. */
  takeCallback(): Callback {
    const { callback } = this;
    // Whoever asks second gets null. This is what keeps the skill from being added twice, once by
    // the flight and once by the removal.
    this.callback = null;
    return callback;
  }

  getGuideList(): number[] {
    return [TAP_SKILL];
  }

  getGuideTarget(id: number): Sprite | null {
    // The guide points at the very thing that closes the card; other ids have no target here.
    return id === TAP_SKILL ? this.skillView : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }
}
