import type { RoleView } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { ProgressView } from '@/core/ui';
import type { Sprite } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { SpeedUtil } from '@/utils/SpeedUtil';

const TAKES_TIME = 1;

/** The hero works at a box for as long as such an action takes. False when it isn't one that takes time. */
export function workAtBox(collectAction: number, view: Sprite, then: () => void): boolean {
  const action = GameConfig.getCollectActionTemplate(collectAction);
  if (action?.type !== TAKES_TIME) return false;
  ProgressView.show(SpeedUtil.transformTime(action.target), then, view, action.id);
  return true;
}

/** The lid rises, with its noise and its glow. `owner` hears when it is open. */
export function openLid(
  figure: RoleView,
  { sound, effect }: { sound: number; effect: string },
  owner: object,
  then: () => void,
): void {
  const box = figure.roleData!;
  const noise = GameConfig.getSoundTemplate(sound);
  if (noise) SoundUtil.playSound(noise.url, noise.lightenMusic);
  if (effect) figure.addEffect(effect);
  figure.changeAction('run', box.dir, 'attack');
  box.once('ACTION_NEXT', owner, then);
}
