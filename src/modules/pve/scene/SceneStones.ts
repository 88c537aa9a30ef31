import { GameConfig } from '@/conf/GameConfig';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { Facade } from '@/core/mvc';
import { TICK_MS } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { DialogueContext } from '@/model/meta/pve/DialogueContext';
import { DialogueCmd } from '@/modules/common/commands';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { PveSceneBreakStoneCmd } from '../commands';
import { ScenePart } from './ScenePart';

/** From the blow until the statue gives way. */
const CRACK_MS = 100;

declare module '@/core/mvc' {
  interface Notifications {
    /** The hammer was held for long enough, or not; each with the statue. */
    PVE_SCENE_BREAK_STONE: PvePointTemplate;
    PVE_SCENE_NO_BREAK: PvePointTemplate;
  }
}

/** The ball of strength that grows in the hero's hands. */
export const chargeOf = (dir: number) => `pve_stone_break_dir_${dir}`;

/** Statues that have to be broken before anything can be gathered. */
export class SceneStones extends ScenePart {
  /** From the hammer's coming until the hero is free again. */
  private isLocked = false;

  override listNotify(): void {
    this.hear('PVE_SCENE_BREAK_STONE', (template) => this.onStartCollect(template));
    this.hear('PVE_SCENE_NO_BREAK', (template) => this.breakStoneRemind(template));
  }

  /** The scene's data have come anew. */
  breakOff(): void {
    const isOffered = Facade.getMediators().some(({ command }) => command instanceof PveSceneBreakStoneCmd);
    if (!isOffered) this.releaseHero();
  }

  /** What has to be broken first says so. What lies in pieces already has only to be gathered. */
  approach(template: PvePointTemplate): void {
    const point = this.view.getPoint(template.id)?.point;
    if (point?.action === 'dead') this.screen.gathering.gather(template);
    else if (point) this.offer(template);
  }

  /** One of the statue's dialogues, which offer the blow. */
  private offer({ id, dialogues }: PvePointTemplate, index = 0): void {
    const end = (context: DialogueContext) => this.finishCollectionDialogue(id, context);
    const role = this.view.scene!.pointMap[id];
    this.hold();
    DialogueCmd.start(DialogueContext.create([dialogues[index] ?? dialogues[0]], end, { role }));
  }

  private finishCollectionDialogue(pointId: number, { params }: DialogueContext): void {
    if (this.isGone) return;
    if (params?.type !== 'openSwitch') {
      this.releaseHero();
      return;
    }
    this.isLocked = true;
    this.hold();
    PveSceneBreakStoneCmd.start({ mapView: this.view, pointId });
  }

  private onStartCollect(template: PvePointTemplate): void {
    if (!this.isLocked) return;
    const { key = 0, speed = 1 } = GameConfig.getEffectTemplate('pve_stone_prepare_finished') ?? {};
    GameData.pveData.breakStoneFail = false;
    this.view.role!.addEffect(`pve_stone_prepare_dir_${this.hero!.dir}`);
    this.after((key * speed + 1) * TICK_MS, () =>
      this.commonBreakStone(() => {
        this.view.getPoint(template.id)?.addEffect('pve_stone_prepare_hurt');
        this.after(SpeedUtil.transformTime(CRACK_MS), () => this.stoneBreak(template));
      }),
    );
  }

  private breakStoneRemind(template: PvePointTemplate): void {
    if (!this.isLocked) return;
    GameData.pveData.breakStoneFail = true;
    this.commonBreakStone(() => {
      const { total = 0, speed = 1 } = this.view.getPoint(template.id)?.addEffect('strengthen_succ').effect ?? {};
      this.after(SpeedUtil.transformTime(total * speed * TICK_MS), () => this.offer(template, 1));
    });
  }

  /** The hero strikes. */
  private commonBreakStone(lands: () => void): void {
    const [role, hero] = [this.view.role!, this.hero!];
    const action = role.body?.actionMap.breakattack ? 'breakattack' : 'attack';
    const { key = 0, speed = 1 } = role.body?.actionMap[action] ?? {};
    role.removeEffect(chargeOf(hero.dir));
    role.changeAction(action, hero.dir, 'stand');
    hero.once('ACTION_NEXT', this, this.returnWeapon);
    this.after(key * speed * TICK_MS, lands);
  }

  private stoneBreak(template: PvePointTemplate): void {
    const statue = this.view.getPoint(template.id);
    const { total = 0, speed = 1 } = statue?.body?.actionMap.dead ?? {};
    statue?.changeAction('dead');
    this.after((total * speed + 1) * TICK_MS, () => {
      this.screen.gathering.gather(template);
      this.releaseHero();
    });
  }

  private returnWeapon(): void {
    const { pveData } = GameData;
    if (pveData.oldWeapon && this.hero) this.hero.weaponAssets = pveData.oldWeapon;
    pveData.oldWeapon = 0;
  }

  /** Whatever he was about to break stays whole, and he has his weapon back. */
  releaseHero(): void {
    const { role } = this.view;
    if (this.isLocked && role) {
      role.removeEffect(chargeOf(this.hero!.dir));
      role.changeAction('stand');
    }
    this.isLocked = false;
    this.returnWeapon();
    this.free();
  }
}
