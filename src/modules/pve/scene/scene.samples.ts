/*
 * Gives three samples that start from the scene: the whole map, the message that a scene is
 * passed, and a person's list of options. The first two only run a command, while the last has to
 * arrange the meeting itself.
 */
import { Facade } from '@/core/mvc';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { PveClearanceCmd, PveSceneNavigateCmd } from '../commands';
import { PveSceneViewMediator } from './PveSceneViewMediator';

const [QUEST, ON_OFFER] = [10000110, 3];

/** The hero stands before somebody with more than one thing to talk about. */
async function offerQuest(game: Game): Promise<void> {
  const { view, people } = Facade.getMediator(PveSceneViewMediator)!;
  const point = view.scene!.pointList.find((point) => point.getTemplate().dialogues.length)!;
  // His dialogue and this quest on offer together make the list.
  point.questsStatusMap[QUEST] = ON_OFFER;
  view.standParty({ x: point.x - 90, y: point.y });
  // They turn first and rest, then he is addressed.
  people.turnToEachOther(point.id);
  await game.rest(200);
  people.address(point.id);
}

export default {
  navigate: { from: 'scene', open: PveSceneNavigateCmd },
  cleared: { from: 'scene', open: PveClearanceCmd, taps: [600] },
  options: { from: 'scene', open: offerQuest },
} satisfies Samples;
