import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { PveClearanceCmd, PveSceneNavigateCmd } from '../commands';
import { NpcOptionView } from './NpcOptionView';
import { NpcOptionViewMediator } from './NpcOptionViewMediator';

const [QUEST, ON_OFFER] = [10000110, 3];

function offerQuest({ app }: Game): void {
  const point = GameData.pveData.currScene!.pointList.find((point) => point.getTemplate().dialogues.length)!;
  point.questsStatusMap[QUEST] = ON_OFFER;
  Facade.registerMediator(new NpcOptionViewMediator(app.topLayer.addChild(new NpcOptionView(point))));
}

export default {
  navigate: { from: 'scene', open: PveSceneNavigateCmd },
  cleared: { from: 'scene', open: PveClearanceCmd, taps: [100] },
  options: { from: 'scene', open: offerQuest },
} satisfies Samples;
