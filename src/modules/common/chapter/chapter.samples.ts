import { Facade } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { QuestsChapter } from '@/model/meta/quests/QuestsChapter';
import { SDKManager } from '@/platform/SDKManager';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { ChapterInfoEnterCmd } from '../commands';
import { ChapterInfoViewMediator } from './ChapterInfoViewMediator';

const tab = (id: number) => (game: Game) => game.open(ChapterInfoEnterCmd, GameData.featureData.getFeature(id));

/** In an edition whose SDK shares. */
async function sharing(game: Game) {
  const { isShareOpen } = SDKManager;
  SDKManager.isShareOpen = () => true;
  const view: Sprite = await tab(10010402)(game);
  view.once('undisplay', null, () => Object.assign(SDKManager, { isShareOpen }));
}

/** Five steps are queued, one way and back. */
function leafThrough() {
  const { carousel } = Facade.getMediator(ChapterInfoViewMediator)!.view;
  const { chapterList } = GameData.questsSeeInfoData;
  const isFirstFrame = !chapterList[5].status;
  for (const chapter of chapterList) chapter.status ||= QuestsChapter.STATUS_OPEN;
  if (carousel.index === 0) carousel.goTo(5);
  else if (carousel.index === 5 || isFirstFrame) carousel.goTo(0);
}

const parked = { textOffStage: 'the outer scrolls hang half beside the stage' };

export default {
  carousel: { open: tab(10010401), heavy: leafThrough, allow: parked },
  page: { open: tab(10010401), taps: ['chapter3', 'chapter2', 'chapter1', 'chapter1'] },
  pageToCome: { open: tab(10010401), taps: ['chapter4', 700, 'nextBtn', 'nextBtn'] },
  awards: { open: tab(10010401), taps: ['章節獎勵'], allow: parked },
  picturesToShare: { open: sharing },
  pictures: { open: tab(10010402) },
  moments: { open: tab(10010403) },
  momentTaken: { open: tab(10010403), taps: ['領取', 3000] },
} satisfies Samples;
