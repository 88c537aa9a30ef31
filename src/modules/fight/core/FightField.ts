import { FightWarriorView } from '@/component/fight/FightWarriorView';
import { FightLayout } from '@/conf/FightLayout';
import { type Point, Sprite } from '@/engine';
import type { FightCourse } from '@/model/meta/fight/FightCourse';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import { arrangeFighters, ORDER_USUAL } from './depthOrder';
import { FloatView } from './FloatView';

/** Something that moves on with each frame, until it leaves the field by itself. */
interface FieldEffect {
  readonly parent: unknown;
  update(): void;
  recover(): void;
}

/** The battlefield: who stands on it, and what plays around them. */
export class FightField extends Sprite {
  /** Darkens what lies behind the field. */
  readonly darkness = this.addChild(new Sprite());
  /** Fighters, with the clips between them. */
  readonly ground = this.addChild(new Sprite());
  /** Words and numbers, in a layer of their own, since they draw from the same few pictures. */
  readonly words = this.addChild(new Sprite());
  /** Who is on the field, by his id. Clones have ids below 0. */
  readonly fighters: Record<number, FightWarriorView> = {};
  /** The picture of a team skill, which passes over the whole screen. */
  picture: (Sprite & { update(frame: number): void }) | null = null;
  /** How often somebody has run out. Whoever runs next stands before those who have done so earlier. */
  runs = 0;

  private readonly effects: { effect: FieldEffect; order: number }[] = [];
  /** In which order the effects want the fighters to stand. */
  private order = ORDER_USUAL;

  /** A fighter comes, ready to fight. A figure that he still has there makes way. */
  enter(warrior: FightWarrior, { x, y }: Point): FightWarriorView {
    this.fighters[warrior.id]?.destroy();
    warrior.action = 'prepare';
    const fighter = this.ground.addChild(new FightWarriorView()).pos(x, y);
    fighter.setWarrior(warrior);
    if (warrior.isNpcMajor()) fighter.setFlags(FightWarriorView.FLAG_BARS | FightWarriorView.FLAG_NAME);
    this.fighters[warrior.id] = fighter;
    return fighter;
  }

  /** From now on nobody reaches him. His figure stays with the caller, who lets it go. */
  takeOut(id: number): FightWarriorView | undefined {
    const fighter = this.fighters[id];
    delete this.fighters[id];
    return fighter;
  }

  /** `order`: how the fighters stand while it plays. */
  addEffect(effect: FieldEffect, order = ORDER_USUAL): void {
    this.effects.push({ effect, order });
  }

  /** The stage has changed its height: everybody goes with his cell, and what plays over him with him. */
  sink(way: number): void {
    for (const { standPoint } of Object.values(this.fighters)) if (standPoint) standPoint.y += way;
    for (const sprite of [...this.ground.children, ...this.words.children]) {
      if (sprite instanceof FloatView) sprite.sink(way);
      else sprite.y += way;
    }
  }

  /** One frame for all that moves by itself. */
  update(): void {
    this.updateEffects();
    for (const id in this.fighters) this.fighters[id]!.update();
  }

  /** Puts the fighters into the order of their places. */
  adjustDepth(): void {
    arrangeFighters(Object.values(this.fighters), this.order);
  }

  /** Everybody as the course has left him, wherever he was on his way. */
  show(course: FightCourse): void {
    this.endEffects();
    this.darkness.visible = false;
    this.darkness.graphics.clear();
    const standing = [...course.attacker.warriorList, ...course.defender.warriorList];
    for (const { warrior } of Object.values(this.fighters)) {
      // Somebody may have left, and come again as another.
      if (!standing.includes(warrior!)) this.takeOut(warrior!.id)!.destroy();
    }
    for (const warrior of standing) {
      const fighter =
        this.fighters[warrior.id] ?? this.enter(warrior, FightLayout.getPosition(warrior.pos, warrior.side));
      fighter.visible = !course.fallen.has(warrior.id);
      fighter.standReady();
    }
    this.adjustDepth();
  }

  endEffects(): void {
    for (const { effect } of this.effects.splice(0)) effect.recover();
    this.order = ORDER_USUAL;
  }

  /** The earliest effect that asks for an order of the fighters gets it. */
  private updateEffects(): void {
    const { effects } = this;
    let wanted = ORDER_USUAL;
    for (let i = effects.length - 1; i >= 0; i--) {
      const { effect, order } = effects[i]!;
      if (effect.parent) {
        effect.update();
        wanted = order || wanted;
      } else {
        effects.splice(i, 1);
        effect.recover();
      }
    }
    if (wanted === this.order) return;
    this.order = wanted;
    this.adjustDepth();
  }
}
