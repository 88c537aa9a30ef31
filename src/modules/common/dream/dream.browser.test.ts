/*
 * Plays the dreams through in a whole game: letter, stages, dialogue, endings, awards, returns and
 * the preview. Each test starts from its own new game and drives it by tapping names and labels,
 * or by press, which jumps to an ending or a quest. Results are read from the text on screen, the
 * nodes shown and the game data.
 */
import { beforeEach, expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { JADE } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import { type Game, play } from '../../../../test/play';
import { sceneOf } from '../../../../test/sluice';
import { DramaTransitionView } from '../../pve/drama/DramaTransitionView';
import { DialogueActionView } from '../dialogue/DialogueActionView';
import { DialogueView } from '../dialogue/DialogueView';
import { DreamFinishAlertView } from './DreamFinishAlertView';
import { DreamStageNode } from './DreamStageNode';
import { QuestsDreamInfoPanelView } from './QuestsDreamInfoPanelView';

/**
 * Positions of the answers from top to bottom, as dreamOn sorts them by y; KEEP_VIGIL picks the
 * third.
 */
const [KEEP_OIL, LET_HER_GO, KEEP_VIGIL] = [0, 1, 2];
const SCALE_MAN = 10010002;
const FOURTH_WATCH = 30000044;
const LONG_MS = 120_000;

let game: Game;
beforeEach(async () => {
  game = await play('player', { whole: true });
  await game.pass(2000);
});

/**
 * A function, not a constant, so that each use reads the current data, also after a reconnect.
 */
const dream = () => GameData.questsDreamData.dreamInfoMap[1];
const jade = () => game.player.bag.count(JADE);
const stages = () => game.all(DreamStageNode).map(({ name }) => name);

async function tap(...names: string[]) {
  for (const name of names) {
    await game.tap(await game.waitFor(name));
    // Gives what the tap opened time to come up before the next name is looked for.
    await game.pass(600);
  }
}

/** He stands beside the one who asks him, and talks to him as soon as the drama is over. */
function standBeside(id: number) {
  const { x, y } = sceneOf(game).getRoleView(id)!;
  sceneOf(game).standParty({ x: x - 60, y });
}

/** Skips through whatever is said, and gives this answer where the dream branches. */
async function dreamOn(answer: number) {
  // Ends with the finish alert or after 600 looks. If no ending came, the caller's check of the
  // ending's name fails, instead of the loop running on forever.
  for (let look = 0; look < 600 && !game.all(DreamFinishAlertView).length; look++) {
    // Undefined while no choice is offered, and then the dialogue's skip button is used instead.
    const choice = game.all(DialogueActionView).sort((a, b) => a.y - b.y)[answer];
    const next = choice ?? game.all(DialogueView)[0]?.skipBtn;
    // A choice mustn't be offered while the transition still covers the scene.
    if (choice) expect(DramaTransitionView.isShow()).toBe(false);
    if (next) await game.tapIfFree(next);
    await game.pass(400);
  }
  await game.pass(4000);
}

it.each([
  ['油未失', KEEP_OIL, 50],
  ['船先開', LET_HER_GO, 50],
  ['燈下故人', KEEP_VIGIL, 100],
])(
  'plays from the letter to the ending %s, and pays for it',
  async (ending, answer, award) => {
    standBeside(SCALE_MAN);
    await tap('夢境', '入夢', '收起', 'stage102');
    expect(game.text).toContain('尚未解鎖該劇情');
    await tap('stage101', '開啟夢境');
    // Starting the dream has to take the panel away, or it would lie over the dialogue.
    expect(game.all(QuestsDreamInfoPanelView)).toEqual([]);
    await dreamOn(answer);
    expect(game.all(DreamFinishAlertView)[0]?.nameLabel.text).toBe(ending);
    // Read only now, so that the difference holds nothing but the award taken below.
    const before = jade();
    await tap('前往領取');
    await tap('領取');
    expect([jade() - before, game.text.includes('已領取')]).toEqual([award, true]);
  },
  LONG_MS,
);

it('shows the letter once a login, and keeps a dream shut that the story has not unlocked', async () => {
  await tap('夢境', 'dream2', '入夢');
  expect(game.text).toContain('前置任務未完成');
  await tap('dream1', '入夢', '收起', 'backBtn');
  await game.reconnect();
  // No dream is tapped first: the list stays through the reconnect and chooses dream1 again by its
  // id. The letter was folded away before, so it mustn't show a second time.
  await tap('入夢');
  expect([game.text.includes('夢箋'), stages()]).toEqual([false, ['stage101', 'stage102', 'stage103', 'stage104']]);
});

it('walks to the current quest, and asks before a return gives it up', async () => {
  await game.press('達成夢境結局', '102');
  await tap('返回');
  await game.press('夢境進行到', `${FOURTH_WATCH}`);
  await game.reconnect();
  await tap('夢境', '入夢', 'stage104');
  expect(game.text).toContain('通關任意結局後可回夢');
  await tap('closeBtn', 'stage102', '回夢');
  expect(dream().quest).toBe(FOURTH_WATCH);
  // Aimed before the yes, so that the return is refused. The quest then has to stay, and the last
  // tap still leads to FOURTH_WATCH with no stage left on screen.
  game.world.faults.aim('refuse', 'startDream');
  await tap('yesBtn', 'closeBtn', 'stage104');
  await game.tap('前往');
  expect([stages(), GameData.questsData.lastQuests?.templateId]).toEqual([[], FOURTH_WATCH]);
});

it('drops the quest of another branch on a return', async () => {
  await game.press('達成夢境結局', '103');
  await tap('返回');
  await game.press('夢境進行到', '30000020');
  await game.reconnect();
  await tap('夢境', '入夢', 'stage103', '回夢', 'yesBtn');
  // The return sets the dream to the new quest and must also take the other branch's quest out of
  // questsDic, not leave both.
  expect([dream().quest, GameData.questsData.questsDic?.[30000020]]).toEqual([30000030, undefined]);
});

it('pays for all endings, after which an ending only wants to be seen', async () => {
  // These three are all the endings. Taking the award for the whole set brings 200, and the three
  // single ones bring the total to 400.
  for (const stage of ['102', '103', '105']) await game.press('達成夢境結局', stage);
  const before = jade();
  await tap('前往領取', 'receiveBtn');
  expect(jade() - before).toBe(200);
  await game.press('達成夢境結局', '102');
  await tap('前往領取', '領取', '領取', '領取');
  await game.press('達成夢境結局', '102');
  await game.waitFor('我知道了');
  // The ending comes once more with nothing left to pay: the total stays at 400, and neither the
  // new-ending text nor the path button shows.
  expect([jade() - before, game.text.includes('新結局'), game.shows('pathBtn')]).toEqual([400, false, false]);
});

it('pays once for a look at a dream to come', async () => {
  const before = jade();
  await tap('夢境預覽', '磨坊主人', 'itemView');
  expect([jade() - before, GameData.featureData.getFeature(FeatureId.DREAM_PREVIEW).displayTipNum]).toEqual([20, 1]);
  expect(game.text).not.toContain('點擊獎勵即可領取');
});
