/*
 * Checks that logging in is enough to flag the story review: with no quest moved, the first
 * chapter and the review feature both show something new.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { QuestsChapter } from '@/model/meta/quests/QuestsChapter';
import { playGame } from '../../../../../world/playGame';
import { QuestsReviewService } from './QuestsReviewService';
import { QuestsService } from './QuestsService';

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));

it('marks the story review from the login on, before any quest has moved', async () => {
  await playGame('player', QuestsService, QuestsReviewService);
  const { questsSeeInfoData, featureData } = GameData;
  const [first] = questsSeeInfoData.chapterList;
  // The 8 equals FEATURE_FLAG_NEW, which the service keeps to itself.
  expect([first.hasFlag(QuestsChapter.FLAG_NEW), featureData.getFeature(FeatureId.REVIEW).hasFlag(8)]).toEqual([
    true,
    true,
  ]);
});
