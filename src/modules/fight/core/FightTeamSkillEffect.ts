import type { FightWarriorView } from '@/component/fight/FightWarriorView';
import { ink, seal } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { drawPicture, Sprite } from '@/engine';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { GameApp } from '@/view';

const BAND = 380;
const LINE = 6;
const COME = 6;
const GO = 5;
const TITLE_AFTER = 5;
const PORTRAIT = { width: 300, height: 356 };
/** Pictures drift on while they are looked at. */
const DRIFT = 1.4;

/** The picture of a team skill passes over the whole screen: a band with those who strike, then its name. */
export class FightTeamSkillEffect extends Sprite {
  static instance: FightTeamSkillEffect | null = null;

  private readonly band = this.addChild(new Sprite());
  private readonly people: Sprite[];
  private readonly title = this.addChild(new Sprite());

  static show(
    warriorIds: number[],
    warriorMap: Record<number, FightWarriorView>,
    skillId: number,
    time: number,
    duration: number,
  ): void {
    if (FightTeamSkillEffect.instance) return;
    const effect = new FightTeamSkillEffect(warriorIds, warriorMap, skillId, time, duration);
    FightTeamSkillEffect.instance = effect;
    GameApp.getInstance().topLayer.addChild(effect);
    effect.update(time);
  }

  private constructor(
    warriorIds: number[],
    warriorMap: Record<number, FightWarriorView>,
    readonly skillId: number,
    readonly regTime: number,
    readonly duration: number,
  ) {
    super();
    const { width, height } = ClientConfig;
    this.pos(0, height / 2 - 60);
    const { graphics } = this.band;
    graphics.drawRect(0, -BAND / 2, width, BAND, ink[900]);
    for (const y of [-BAND / 2, BAND / 2 - LINE]) graphics.drawRect(0, y, width, LINE, seal[500]);
    this.people = warriorIds.map((id) => this.addPortrait(warriorMap[id]?.warrior?.bodyAssets ?? 0));
    drawPicture(this.title.graphics, AssetsUtil.getTeamSkillTitleUrl(skillId), 0, 0);
    this.addChild(this.title);
  }

  update(currentTime: number): void {
    const frame = currentTime - this.regTime;
    if (frame >= this.duration - 1) {
      this.animationEnd();
      return;
    }
    const { width } = ClientConfig;
    const shown = Math.min(1, (frame + 1) / COME) * Math.min(1, (this.duration - frame) / GO);
    this.band.scaleY = shown;
    this.alpha = Math.min(1, shown * 1.4);
    const gap = width / this.people.length;
    this.people.forEach((person, i) => {
      const slide = Math.max(0, COME + i * 2 - frame) * 60;
      person.pos(gap * (i + 0.5) + (i % 2 ? slide : -slide) + frame * DRIFT, BAND / 2 - LINE);
    });
    const title = Math.min(1, Math.max(0, (frame - TITLE_AFTER) / 4));
    this.title.alpha = title;
    this.title.scale(2.4 - 0.8 * title);
    this.title.pivot(this.title.width / 2, this.title.height / 2);
    this.title.pos(width / 2, BAND / 2 - 36);
  }

  animationEnd(): void {
    if (FightTeamSkillEffect.instance === this) FightTeamSkillEffect.instance = null;
    this.destroy();
  }

  private addPortrait(bodyAssets: number): Sprite {
    const person = this.addChild(new Sprite());
    const { width, height } = PORTRAIT;
    drawPicture(person.graphics, AssetsUtil.getBodyUrl(bodyAssets), -width / 2, -height, width, height);
    return person;
  }
}
