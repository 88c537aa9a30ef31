import { expect, it } from 'vitest';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { DemonService } from '@/model/service/pve/pve/DemonService';
import { playGame } from '../../../../../world/playGame';
import { features } from './features';

it('shows the demon first whom the way there names', async () => {
  const game = await playGame('player', DemonService);
  const boss = GameData.demonData.bossList[1];
  const open = (id: number, target?: unknown) => {
    features[FeatureId.ARTIFACTS](GameData.featureData.getFeature(id), target);
    const context = game.opened.at(-1)![1] as { tabContext: { feature: { id: number } }; demonBoss: unknown };
    return [context.tabContext.feature.id, context.demonBoss];
  };
  expect([
    open(FeatureId.DEMONS, [`${boss.templateId}`]),
    open(FeatureId.DEMONS, []),
    open(FeatureId.ARTIFACTS),
  ]).toEqual([
    [FeatureId.DEMONS, boss],
    [FeatureId.DEMONS, null],
    [FeatureId.ARTIFACT_WEARING, null],
  ]);
});
