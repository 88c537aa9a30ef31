import { expect, it } from 'vitest';
import { GuideView } from '@/core/ui';
import { Point, pointer, type Sprite, Stage } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { DialogueActionView } from '@/modules/common/dialogue/DialogueActionView';
import { DialogueView } from '@/modules/common/dialogue/DialogueView';
import { QuestsPathView } from '@/modules/common/surface/QuestsPathView';
import { FightSkillButtonView } from '@/modules/fight/core/FightSkillButtonView';
import { FightFormationView } from '@/modules/fight/formation/FightFormationView';
import { type Game, play } from './play';

/** Quests that take longer than a look. */
const LONG_WALKS = [10000030, 10000050, 10000110];
const LAST_DRAMA = 10000110;
const GUIDE_MOVE = 15002;
const GUIDE_FILL = 15003;
/** From where to where the first guide has the protagonist moved. */
const GUIDE_CELLS = [0, 4];

const LOOK_MS = 400;
/** Who skips all talk is through in some 250. */
const MOST_LOOKS = 1500;
/** After so many looks at which nothing has happened, he taps his quest. */
const PATIENCE = 12;
/** Where nothing but a screen's "tap to go on" lies. */
const ANYWHERE = [360, 1210] as const;

const { questsData, dramaData, fightData, uiStatus } = GameData;

function drag(game: Game, ...[from, to]: Sprite[]) {
  const [start, end] = [from, to].map((sprite) => sprite.localToGlobal(new Point()));
  pointer.down(start.x, start.y - 50);
  game.wait(100);
  pointer.move(end.x, end.y - 50);
  game.wait(100);
  pointer.up(end.x, end.y - 50);
}

async function lineUp(game: Game, view: FightFormationView) {
  const guide = GuideView.current()?.id;
  const [from, to] = GUIDE_CELLS;
  if (guide === GUIDE_MOVE) drag(game, view.attViewMap.get(from)!, view.attGridList[to]);
  else await game.tapIfFree(game.find(guide === GUIDE_FILL ? 'autoFormationBtn' : 'startBtn'));
}

/** What a player does who knows nothing but what he sees. */
async function act(game: Game, isBored: boolean) {
  const [answer] = game.all(DialogueActionView);
  const [talk] = game.all(DialogueView);
  const [formation] = game.all(FightFormationView);
  const [skill] = game.all(FightSkillButtonView);
  const [tracker] = game.all(QuestsPathView);
  if (formation) return lineUp(game, formation);
  const okBtn = game.shows('okBtn') && game.find('okBtn');
  for (const node of [okBtn, answer, talk?.skipBtn, fightData.fight?.isPaused() && skill, isBored && tracker]) {
    if (node && (await game.tapIfFree(node))) return;
  }
  const hit = Stage.root.findHit(...ANYWHERE);
  if (hit && !questsData.pathType && !game.app.mainView?.contains(hit)) await game.tapAt(...ANYWHERE);
}

it('lets a new player play the first chapter with nothing but his finger, and always shows him his quest', async () => {
  const game = await play('new', { login: true });
  await game.until(() => game.shows('nameInput') && game.find('nameInput').text);
  const tracked = new Set<number>();
  let still = 0;
  for (let i = 0; !dramaData.finished[LAST_DRAMA]; i++) {
    if (i > MOST_LOOKS) throw new Error(`the story stands still at:\n${game.text}`);
    await game.rest(LOOK_MS);
    const { majorQuests } = questsData;
    if (majorQuests && !majorQuests.isFinished() && uiStatus.surfaceFlag.visible && uiStatus.questsFlag.visible) {
      const [tracker] = game.all(QuestsPathView);
      expect(tracker?.questParent?.getTemplateId()).toBe(majorQuests.templateId);
      tracked.add(majorQuests.templateId);
    }
    still = questsData.pathType || dramaData.drama || fightData.fight ? 0 : still + 1;
    await act(game, still % PATIENCE === PATIENCE - 1);
  }
  expect([...tracked]).toEqual(expect.arrayContaining(LONG_WALKS));
}, 600_000);
