/*
 * Describes the states in which the dream screens are sampled, each by what opens it and the steps
 * that follow. Steps run in order and mix names to tap, numbers and functions on the game, so an
 * ending is reached before the screen that shows it is opened.
 */
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { DreamContext } from '@/model/meta/quests/DreamContext';
import { DreamFinishContext } from '@/model/meta/quests/DreamFinishContext';
import { QuestsDreamService } from '@/model/service/common/quests/QuestsDreamService';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { DreamFinishAlertCmd, DreamInfoPreviewCmd, QuestsDreamInfoCmd, QuestsDreamInfoPanelCmd } from '../commands';

const DREAM = 1;

/** The switches raise a notice for each quest; these have passed before the screen opens. */
const played = (name: string, ids: number[]) => async (game: Game) => {
  for (const id of ids) await game.press(name, `${id}`);
  // Waits longer with each id, 12,000 for three, so that the notices don't lie over the sample.
  await game.pass(4000 * ids.length);
};
const reached = (...endings: number[]) => played('達成夢境結局', endings);
const list = (game: Game) => game.open(QuestsDreamInfoCmd);
const panel = (game: Game) => game.open(QuestsDreamInfoPanelCmd, new DreamContext(DREAM));
/**
 * Reads the dream only when the step runs, as the game's data has to be loaded by then.
 */
const alert = (first: boolean) => (game: Game) =>
  game.open(DreamFinishAlertCmd, new DreamFinishContext(GameData.questsDreamData.dreamInfoMap[DREAM], first));

async function takenBefore(game: Game) {
  Facade.getService(QuestsDreamService).receiveDreamAward(1);
  // The award has to be settled before the alert is built, or it would show the state from before
  // the taking.
  await game.rest();
  await alert(false)(game);
}

/**
 * With satisfies the table is checked against Samples and still keeps its own keys as its type.
 */
export default {
  list: { open: list },
  closed: { taps: [reached(102), list, 'dream3'] },
  letter: { open: panel, allow: { height: 'the letter comes once' } },
  firstStage: { open: panel, taps: ['收起', 'stage101'] },
  stages: { open: panel, taps: ['收起'] },
  allStages: { taps: [reached(102, 105), panel] },
  underWay: { taps: [played('夢境進行到', [30000044]), panel, 'stage104'] },
  cleared: { taps: [reached(105), panel, 'stage104'], heavy: true },
  ending: { taps: [reached(102), alert(true), 1600] },
  endingAgain: { taps: [reached(102), takenBefore, 3000] },
  awards: { taps: [reached(102), list, '結局獎勵'] },
  allAwards: { taps: [reached(102, 103, 105), list, '結局獎勵'] },
  preview: { open: DreamInfoPreviewCmd },
  previewInfo: { open: DreamInfoPreviewCmd, taps: ['磨坊主人'] },
} satisfies Samples;
