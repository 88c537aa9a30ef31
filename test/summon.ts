// Steps that the samples and tests of summoning share.
import { GameData } from '@/model/meta/GameData';
import { THOUSAND_BOX } from '@/model/meta/summon/ThousandLottery';
import { WarriorThousandLotteryCmd } from '@/modules/activity/commands';
import { WarriorRecruitView } from '@/modules/major/warrior/recruit/WarriorRecruitView';
import type { Game } from './play';
import type { Sample } from './sample';

const LOOK_MS = 300;
const MOST_LOOKS = 300;

/** A new player at the level at which summoning opens. */
export const beginner: Sample = {
  account: 'new',
  setUp({ player }) {
    player.changeProfile({ level: 4 });
    player.checkFeatures();
  },
};

export const wishFor = (formId: number) => ['feature500804', 'switchBtn', `wish${formId}`, 'confirmBtn'];

/** Watches until a node shows, and taps away each hero who presents himself. Tells how many have. */
export const until = (name: string) => async (game: Game) => {
  const heroes = new Set<WarriorRecruitView>();
  for (let look = 0; look < MOST_LOOKS; look++) {
    await game.pass(LOOK_MS);
    await game.settle();
    const [hero] = game.all(WarriorRecruitView);
    if (!hero && game.shows(name)) return heroes.size;
    if (!hero) continue;
    heroes.add(hero);
    await game.tapAt(360, 60);
  }
  throw new Error(`${name} never showed`);
};

export const heldBox = () => GameData.itemData.getItemListFromPacks([2], THOUSAND_BOX)[0];

export const openBox = (game: Game) => game.open(WarriorThousandLotteryCmd, heldBox());

/** Opens the player's box, and draws from it once. */
export async function drawBox(game: Game) {
  await openBox(game);
  await game.tap('lotteryBtn');
  await until('saveBtn')(game);
}
