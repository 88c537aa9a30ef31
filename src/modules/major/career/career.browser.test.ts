import { beforeEach, expect, it } from 'vitest';
import { COPPER } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { DialogueActionView } from '@/modules/common/dialogue/DialogueActionView';
import { DialogueView } from '@/modules/common/dialogue/DialogueView';
import { QuestsSeeInfoListItem } from '@/modules/common/review/QuestsSeeInfoListItem';
import { PromptView } from '@/modules/common/surface/PromptView';
import { cast, fight } from '../../../../test/fishing';
import { type Game, play } from '../../../../test/play';
import { FishGameContestView } from './fisher/game/contest/FishGameContestView';
import { FishGameBaseView } from './fisher/game/FishGameBaseView';
import { FishTeamListView } from './fisher/team/FishTeamListView';
import { HunterGameView } from './hunter/game/HunterGameView';
import { walkTo } from './walkTo';

/** The prompt beside the scene. */
const INVITED = 1009;
/** Talks go on by the phone's own time. */
const LONGEST_MS = 40_000;
const SIDE_STORY = '船塢底下的老住戶';
const RICE = 240200003;

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
});

const tap = (...names: string[]) => game.tapInTurn(...names);

/** Lets the role walk until he is there, and gives the answer to whoever speaks to him. */
async function walkUntil(isThere: () => unknown, answer = '') {
  const end = performance.now() + LONGEST_MS;
  while (!isThere() && performance.now() < end) {
    await game.rest(300);
    if (game.all(DialogueActionView).length) await game.tapIfFree(game.find(answer));
    else if (game.all(DialogueView).length) await game.tapAt(360, 1100);
  }
  expect(isThere()).toBeTruthy();
}

it('lead from the protagonist to the water, and from there to the buyer', async () => {
  await tap('feature1003', '職業', '漁夫', 'feature1003060102', '前往');
  await walkUntil(() => game.all(FishGameBaseView).length);
  await tap('bagBtn', 'saleBtn');
  expect(game.all(FishGameBaseView)).toEqual([]);
  await walkUntil(() => game.shows('sellBtn'), '賣魚');
  await tap('allBox', 'sellBtn');
  expect(GameData.itemData.getItemPack(20).itemCount).toBe(0);
});

it('lead the farmer to his field, where he reaps and sows', async () => {
  const before = GameData.itemData.getItemNum(RICE);
  await tap('feature1003', '職業', '農夫', 'feature1003060302', 'allReapBtn');
  await game.pass(3000);
  expect(GameData.itemData.getItemNum(RICE)).toBeGreaterThan(before);
  await tap('land1', 'seed6');
  expect(GameData.careerData.farmerInfo.farmLandMap[1].plant).toBe(6);
});

it('lead the hunter to his wood, and back out of it', async () => {
  await tap('feature1003', '職業', '獵人', '前往');
  await walkUntil(() => game.all(HunterGameView).length);
  await tap('openBtn');
  await game.pass(4000);
  expect(game.all(HunterGameView)[0].preyList.length).toBeGreaterThan(0);
});

it('bring the old one out of the dock for the man whom it owes a weight', async () => {
  const basket = () => GameData.itemData.getItemPack(20).itemCount;
  const [caught, copper] = [basket(), game.player.bag.count(COPPER)];
  await tap('劇情回顧', 'leftBtn', 'chapter1');
  await game.tap(game.all(QuestsSeeInfoListItem).find(({ nameLabel }) => nameLabel.text === SIDE_STORY)!.button);
  await walkUntil(() => game.all(FishGameBaseView).length, '我去釣牠上來');

  await cast(game);
  await game.tap('startBtn');
  fight(game);
  await game.pass(5000);
  expect(basket()).toBe(caught + 1);
  await game.tapAt(360, 60);
  await walkUntil(() => game.player.bag.count(COPPER) > copper);
});

it('bring a team to the water of the contest, by the water itself and by an invitation', async () => {
  await game.press('開啟活動', 'a1005');
  walkTo(10010034);
  await walkUntil(() => game.all(FishTeamListView).length);
  await game.press('收到組隊邀請');
  await tap('closeBtn');
  await game.tap(game.all(PromptView).find(({ dataSource }) => dataSource?.id === INVITED)!);
  await game.rest();
  await tap('同意');
  await walkUntil(() => game.all(FishGameContestView).length);
  expect(GameData.contestData.fishTeam?.playerNum).toBe(2);
  // Nobody walks away from his team.
  walkTo(10010034);
  await game.waitForText('請先離開隊伍');
  expect(GameData.questsData.pathType).toBeNull();
});
