/*
 * Keeps the rewards of beaten enemies and what they set off. onKill adds morale and may drop an
 * award, which checkAward lets fall until it is taken or has left the stage. Morale is counted in
 * charges of the skill's attGap: drawSkill shows them on the ring, and useSkill spends one and
 * puts effects into skillList. checkSkillList moves these and lets them strike, and it clears
 * skilling once the list is empty, so it has to keep being called during a flight.
 */
import { PieRing } from '@/component';
import { ink, onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import type { AirwarEffectTemplate } from '@/conf/festival/AirwarEffectTemplate';
import { AirwarAwardTemplate } from '@/conf/festival/airwar';
import { GameConfig } from '@/conf/GameConfig';
import { Ease, Tween } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { ValueWeight } from '@/utils/ValueWeight';
import { AirWarAwardView } from './AirWarAwardView';
import { AirWarEffectView } from './AirWarEffectView';
import type { AirWarEnemyView } from './AirWarEnemyView';
import type { AirWarView } from './AirWarView';

/** The kinds of skills: one flash over the whole sky, or waves that rise through it. */
const [FLASH, WAVES] = [1, 2];
/** Degrees of the ring, and the star that runs along it. */
const FULL = 323.2;
/**
 * The star runs backwards from here by the whole ring, so it ends at 26.6 - 323.2 = -296.6
 * degrees.
 */
const STAR_START = 26.6;
const [RING_MS, STAR_MS] = [200, 1000];
const SOUNDS = { drop: 9214, skill: 9215, full: 9216 };

/** What beaten enemies bring: things that fall, and the morale that buys a skill. */
export class AirWarSpoils {
  /**
   * Morale not yet spent. If a skill costs 100, then 250 means two charges and a ring that is half
   * full.
   */
  roleMorale = 0;
  /** Charges that have been greeted. */
  currSkillNum = 0;
  /** A new one is being greeted. */
  tweening = false;
  /** A skill is at work: enemies hold their fire. */
  skilling = false;
  awardList: AirWarAwardView[] = [];
  skillList: AirWarEffectView[] = [];
  private readonly ring = new PieRing({
    skin: 'ui/smallgame/airwar/skill_ring.png',
    ground: 'ui/smallgame/airwar/skill_ring_bg.png',
    size: 148,
    start: 108.4,
    span: 323.2,
  });
  /**
   * No count of charges equals -1, so the next drawSkill paints the number even if it is 0.
   */
  private shownCharges = -1;

  constructor(private readonly view: AirWarView) {}

  createChildren(): void {
    this.view.skillProgress.addChild(this.ring);
  }

  /** The degrees of the ring that show. */
  get skillRotation(): number {
    return this.ring.share * FULL;
  }

  /**
   * The ring itself keeps a share, so 161.6 degrees are stored as 0.5.
   */
  set skillRotation(degrees: number) {
    this.ring.share = degrees / FULL;
  }

  /** Where the star is on the ring. */
  get skillStarRotation(): number {
    return this.view.starView.rotation;
  }

  set skillStarRotation(degrees: number) {
    this.view.starView.rotation = degrees;
  }

  /** What the hero's morale buys. */
  get skillTemplate(): AirwarEffectTemplate | null {
    return GameConfig.getAirwarEffectTemplate(this.view.pointTemplate?.skillEff ?? 0, 1);
  }

  onKill(enemy: AirWarEnemyView): void {
    this.roleMorale += enemy.enemyTemplate.morale;
    this.randomAward(enemy);
  }

  randomAward({ lucky, lineupTemplate, x, y }: AirWarEnemyView): void {
    const awards = lucky ? lineupTemplate.getAirwarAwardGroupTemplate()?.awards : null;
    if (!awards?.length) return;
    const template = GameConfig.getAirwarAwardTemplate(ValueWeight.random(awards).value);
    if (!template) return;
    const award = this.view.field.awardLayer.addChild(new AirWarAwardView(template, this.view.fire.attGroup));
    // The award is drawn from its left edge, while the enemy's x is its middle: for an enemy at
    // 300, an award 76 wide begins at 262.
    award.pos(x - award.width / 2, y);
    this.awardList.push(award);
  }

  checkAward(): void {
    // Runs over a copy, since hideAwardView takes awards out of the list during the loop.
    for (const award of [...this.awardList]) {
      // The template's speed is time per pixel, so a greater value falls more slowly: 20 ms at a
      // speed of 5 make 4 pixels.
      award.y += this.view.elapsedTime / award.awardTemplate.speed;
      if (award.y - award.height > ClientConfig.height) this.hideAwardView(award);
    }
  }

  /**
   * An award that neither heals nor shields is treated as a weapon. A different weapon replaces
   * the one in hand; the same one raises the level by one, or does nothing if no further level
   * exists.
   */
  takeAward(award: AirWarAwardView): void {
    const { type, param } = award.awardTemplate;
    this.hideAwardView(award);
    SoundUtil.playTemplate(SOUNDS.drop);
    if (type === AirwarAwardTemplate.HEAL) this.view.changeRoleHp(1);
    else if (type === AirwarAwardTemplate.SHIELD) this.view.protect(param);
    else if (param !== this.view.fire.attGroup) this.changeWeapon(param);
    else if (this.canRise()) this.view.fire.attLevel++;
  }

  /** The level stays. A weapon that he has had before has no volleys to make up for. */
  private changeWeapon(attGroup: number): void {
    this.view.fire.attGroup = attGroup;
    this.view.fire.roleCreateAttTimeMap = {};
  }

  /**
   * The award must still be in awardList: indexOf would give -1 for another one, and splice would
   * then remove the last award instead.
   */
  hideAwardView(award: AirWarAwardView): void {
    this.awardList.splice(this.awardList.indexOf(award), 1);
    award.destroy();
  }

  /** Whether the weapon has a further level. */
  private canRise(): boolean {
    const { effects = [] } = GameConfig.getAirwarEffectGroupTemplate(this.view.fire.attGroup) ?? {};
    return effects.some((type) => GameConfig.getAirwarEffectTemplate(type, this.view.fire.attLevel + 1));
  }

  /**
   * For a skill, attGap is its price in morale, not a time between volleys. What is left over
   * stays: 250 at a price of 100 leaves 150.
   */
  useSkill(): void {
    const { skillTemplate: skill } = this;
    const { gameTime } = this.view;
    if (this.view.gameOver || this.view.gameStop || this.skilling || !skill || this.roleMorale < skill.attGap) return;
    this.skilling = true;
    this.roleMorale = Math.max(0, this.roleMorale - skill.attGap);
    const [kind, count, gap] = skill.getParams();
    const [middle, height] = [ClientConfig.width / 2, ClientConfig.height];
    if (kind === FLASH) this.addSkill(skill, gameTime, middle, height / 2);
    if (kind === WAVES) {
      // All waves are created at once, but each starts a gap after the one before: with a gap of
      // 500 they start at 0, 500 and 1000 from now. They wait below the foot of the stage by half
      // the height of their area.
      for (let i = 0; i < count; i++) this.addSkill(skill, gameTime + gap * i, middle, height + skill.attArea[1] / 2);
    }
    SoundUtil.playTemplate(SOUNDS.skill);
    this.view.refreshInfoView();
  }

  checkSkillList(): void {
    const { skillList } = this;
    const { gameTime } = this.view;
    // Tested before the loop, so skilling ends one call after the last effect was removed. Waves
    // that haven't started yet are in the list too and keep it on.
    if (!skillList.length) this.skilling = false;
    for (const skill of [...skillList]) {
      if (gameTime < skill.startTime) continue;
      const { isWave, effectTemplate } = skill;
      const { attArea, speed } = effectTemplate;
      // A flash is over when its animation has played out and effectView has become null. A wave
      // repeats its animation, so its height decides: it goes once it is more than half its area
      // above the top.
      if (!skill.effectView || (isWave && skill.y < -attArea[1] / 2)) {
        skillList.splice(skillList.indexOf(skill), 1);
        skill.destroy();
        continue;
      }
      // A flash reaches the whole sky, because every height is greater than negative infinity. A
      // wave reaches all that lies below its own middle.
      this.strike(skill, isWave ? skill.y : Number.NEGATIVE_INFINITY);
      if (isWave) skill.y -= this.view.elapsedTime / speed;
    }
  }

  /** The ring shows the part of the next charge; a new charge runs round it once. */
  drawSkill(): void {
    const { skillTemplate: skill, roleMorale } = this;
    const { skillBtn, skillView } = this.view;
    skillBtn.visible = !!skill;
    if (!skill) return;
    const share = roleMorale / skill.attGap;
    const charges = Math.floor(share);
    // Spending a charge lowers this too, so that earning it again is greeted again.
    this.currSkillNum = Math.min(this.currSkillNum, charges);
    // The ring is left alone while the star runs; the end of that run calls drawSkill again.
    // Charges won together are therefore greeted one after the other: going from 0 to 2.5 means
    // two rounds, and then the ring settles at 0.5.
    if (!this.tweening) {
      if (charges > this.currSkillNum) this.greetCharge();
      else this.ring.tweenTo(share - charges, RING_MS);
    }
    if (charges === this.shownCharges) return;
    this.shownCharges = charges;
    skillBtn.gray = !charges;
    skillView.graphics.clear();
    skillView.graphics.fillText(String(charges), 0, 0, {
      font: 'title',
      size: 30,
      color: onDark.text,
      stroke: ink[900],
      align: 'center',
      valign: 'middle',
    });
  }

  resetSkill(): void {
    this.roleMorale = this.currSkillNum = 0;
    this.skilling = false;
    this.shownCharges = -1;
    // Stops a greeting that is still running, or its end would call drawSkill after the reset.
    // What that end would have tidied up is done by the next call.
    Tween.clearAll(this.view.starView);
    this.checkSkillProgressEnd();
    this.skillRotation = 0;
  }

  /**
   * splice(0) empties each list and hands over its views in one step. Morale and charges stay as
   * they are; resetSkill sets those back.
   */
  clear(): void {
    for (const view of [...this.awardList.splice(0), ...this.skillList.splice(0)]) view.destroy();
  }

  private addSkill(effectTemplate: AirwarEffectTemplate, startTime: number, x: number, y: number): void {
    const isWave = effectTemplate.getParams()[0] === WAVES;
    // These fields must be set before play, which reads the template's skill and scale and repeats
    // the animation only for a wave.
    const skill = Object.assign(new AirWarEffectView(), { effectTemplate, startTime, isWave });
    this.view.field.skillLayer.addChild(skill).pos(x, y);
    skill.play();
    this.skillList.push(skill);
  }

  /** Takes away the bullets below this height, and hurts each enemy there once. */
  private strike({ effectTemplate, enemyList }: AirWarEffectView, top: number): void {
    this.view.fire.clearAttList((att) => att.isOfEnemy && att.y > top);
    // enemyList belongs to this one effect, so an enemy is hurt once by each wave: three waves can
    // hurt it three times. The filter makes a new array, so the loop doesn't depend on changes to
    // the waves' own list.
    for (const enemy of this.view.waves.enemyList.filter((one) => one.y > top && !enemyList.includes(one))) {
      enemyList.push(enemy);
      this.view.waves.enemyHurt(enemy, effectTemplate.harm, effectTemplate.hurtEff, 0, enemy.middleY);
    }
  }

  /**
   * Counts the charge before the star starts, so that the drawSkill at the end of the run doesn't
   * greet the same one again.
   */
  private greetCharge(): void {
    this.tweening = true;
    this.currSkillNum++;
    this.skillRotation = FULL;
    this.view.starView.visible = true;
    this.skillStarRotation = STAR_START;
    SoundUtil.playTemplate(SOUNDS.full);
    const [to, ms] = [{ rotation: STAR_START - FULL }, SpeedUtil.transformTime(STAR_MS)];
    Tween.to(this.view.starView, to, ms, Ease.sineInOut, () => {
      this.checkSkillProgressEnd();
      this.drawSkill();
    });
  }

  private checkSkillProgressEnd(): void {
    this.tweening = false;
    this.view.starView.visible = false;
  }
}
