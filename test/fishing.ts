import { clock, Point, phoneTime, pointer, setSources } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FishGameBaseView } from '@/modules/major/career/fisher/game/FishGameBaseView';
import type { Game } from './play';

/** Throws the line, and lets time pass until a fish bites. It lets go within a moment, which from now on only the game's clock uses up. */
export async function cast(game: Game): Promise<void> {
  const lead = phoneTime() - clock.now;
  setSources({ now: () => clock.now + lead });
  await game.tap('startBtn');
  await game.pass(1000);
  game.world.advance(GameData.careerData.fisherInfo.currentFishBiteTime - game.world.clock.now() + 50);
  await game.pass(60);
}

/** Keeps the hook in the green zone with his thumb, until the large fish is out of the water. */
export function fight(game: Game): void {
  const [view] = game.all(FishGameBaseView);
  const { struggle, startBtn } = view;
  const { x, y } = struggle.playBtn.localToGlobal(new Point(90, 90));
  for (let reel = struggle.reel; reel && struggle.reel === reel && !startBtn.visible; ) {
    const isLow = reel.currForceBar < reel.forceGreenBarPre + reel.zoneWidth / 2;
    if (isLow !== reel.isAdd) pointer[isLow ? 'down' : 'up'](x, y);
    game.wait(20);
    if (reel.currFishBar >= 1) pointer.up(x, y);
    if (reel.currFishBar >= 1) return;
  }
}
