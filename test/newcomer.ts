import { GuideView } from '@/core/ui';
import { clock, Point, phoneTime, pointer, type Sprite, Stage, setSources } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ClanListViewItem } from '@/modules/clan/enter/ClanListViewItem';
import { DeliveryGiftView } from '@/modules/common/deliveryGift/DeliveryGiftView';
import { DialogueActionView } from '@/modules/common/dialogue/DialogueActionView';
import { DialogueView } from '@/modules/common/dialogue/DialogueView';
import { FirstRechargeView } from '@/modules/common/firstrecharge/FirstRechargeView';
import { QuestsPathView } from '@/modules/common/surface/QuestsPathView';
import { FightSkillButtonView } from '@/modules/fight/core/FightSkillButtonView';
import { FightFormationView } from '@/modules/fight/formation/FightFormationView';
import { ShareFirstView } from '@/modules/major/share/ShareFirstView';
import { ShareNodeView } from '@/modules/major/share/ShareNodeView';
import type { Game } from './play';

const GUIDE_MOVE = 15002;
const GUIDE_FILL = 15003;

/** From where to where the first guide has the protagonist moved. */
const GUIDE_CELLS = [0, 4];

/** The answer when places are left free. */
const ALL_THE_SAME = '繼續挑戰';

/** Nobody has to take them. */
const OFFERS = [FirstRechargeView, DeliveryGiftView, ShareFirstView, ShareNodeView];

const LOOK_MS = 400;
/** What he sets out for takes a fraction of this, in the game's time. */
const LONGEST_MS = 900_000;
/** After so many looks at which nothing has happened, he taps his quest. */
const PATIENCE = 12;
/** How far down the stage the words of a talk stand. */
const WORDS = 0.8;
/** Beside the panels that close by such a tap. */
const BESIDE = [12, 640] as const;

const { questsData, dramaData, fightData } = GameData;

function drag(game: Game, ...[from, to]: Sprite[]) {
  const [start, end] = [from, to].map((sprite) => sprite.localToGlobal(new Point()));
  pointer.down(start.x, start.y - 50);
  game.wait(100);
  pointer.move(end.x, end.y);
  game.wait(100);
  pointer.up(end.x, end.y);
}

async function lineUp(game: Game, view: FightFormationView) {
  const guide = GuideView.current()?.id;
  const [from, to] = GUIDE_CELLS;
  if (game.text.includes(ALL_THE_SAME)) await game.tapIfFree(game.find(ALL_THE_SAME));
  else if (guide === GUIDE_MOVE) drag(game, view.attViewMap.get(from)!, view.attGridList[to]);
  else await game.tapIfFree(game.find(guide === GUIDE_FILL ? 'autoFormationBtn' : 'startBtn'));
}

/** Taps where the finger points. */
async function obey(game: Game) {
  if (!GuideView.current()) return false;
  const [tracker] = game.all(QuestsPathView);
  // Over the scene it points at no sprite, but at the quest's place.
  const target = GuideView.lastGuideTarget ?? tracker;
  return !!target && game.tapIfFree(target);
}

/** Applies to a clan that has room for him, and waits for its answer. */
async function seekClan(game: Game) {
  const rows = game.all(ClanListViewItem);
  if (rows.some(({ dataSource: clan }) => clan?.apply)) {
    // Its leader thinks about it by the clock on his wall.
    game.world.advance(LOOK_MS);
    return true;
  }
  // The last rows lie below the edge of the list.
  for (const { dataSource: clan, applyBtn } of rows.reverse()) {
    const hasRoom = !!clan && clan.members < clan.memberLimit && !clan.applyFc;
    if (hasRoom && (await game.tapIfFree(applyBtn))) return true;
  }
  return false;
}

/** Leaves a screen in which nothing is left to do. */
async function goBack(game: Game) {
  for (const name of ['backBtn', 'closeBtn', 'feature1001']) {
    if (game.shows(name) && (await game.tapIfFree(game.find(name)))) return true;
  }
  return false;
}

/** What a player does who knows nothing but what he sees. */
async function act(game: Game, isBored: boolean) {
  const [answer] = game.all(DialogueActionView);
  const [talk] = game.all(DialogueView);
  const [formation] = game.all(FightFormationView);
  const [skill] = game.all(FightSkillButtonView);
  const [tracker] = game.all(QuestsPathView);
  const offer = OFFERS.flatMap((kind): { closeBtn: Sprite }[] => game.all<Sprite & { closeBtn: Sprite }>(kind)).at(-1);
  if (offer && (await game.tapIfFree(offer.closeBtn))) return;
  if (formation) return lineUp(game, formation);
  if (!questsData.pathType && (await obey(game))) return;
  if (await seekClan(game)) return;
  const okBtn = game.shows('okBtn') && game.find('okBtn');
  for (const node of [okBtn, answer, talk?.skipBtn, fightData.fight?.isPaused() && skill, isBored && tracker]) {
    if (node && (await game.tapIfFree(node))) return;
  }
  if (isBored && (await goBack(game))) return;
  if (talk && !talk.skipBtn) await game.tapAt(360, Stage.height * WORDS);
  // 點擊任意處關閉, 點擊空白處關閉
  if (/點擊(任意|空白)處/.test(game.text)) await game.tapAt(...BESIDE);
}

/**
 * Plays until something is true. `look` sees every picture that the player sees. The phone's time goes with the game's, so that
 * a busy machine plays the same story: no pause between two taps is too short, and none too long.
 */
export async function playUntil(game: Game, isDone: () => unknown, look: () => unknown = () => {}) {
  const began = phoneTime() - clock.now;
  const end = clock.now + LONGEST_MS;
  setSources({ now: () => began + clock.now });
  let still = 0;
  while (!isDone()) {
    if (clock.now > end) throw new Error(`the story stands still at:\n${game.text}`);
    game.world.advance(0);
    await game.rest(LOOK_MS);
    await look();
    still = questsData.pathType || dramaData.drama || fightData.fight ? 0 : still + 1;
    await act(game, still % PATIENCE === PATIENCE - 1);
  }
}
