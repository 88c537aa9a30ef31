// What is offered by itself comes just when the player taps: none of his buttons may lie below it.
import { expect, it } from 'vitest';
import { FeatureButton } from '@/component/feature/FeatureButton';
import { isWithinReach } from '@/component/guide/reach';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { MazePropItemView } from '@/modules/pve/maze/scene/panels/MazePropItemView';
import { findSamples, HEIGHTS, showSample } from './sample';

it.each(['main/standing', 'level/cellar'])('offers to use something where %s has no button', async (name) => {
  const [sample] = await findSamples([name]);
  const game = await showSample(sample!);
  TipsView.showItemUseView(GameData.itemData.getItemPack(2).getItemList()[0]!, null);
  for (const height of [...HEIGHTS, HEIGHTS[0]!]) {
    game.resize(height);
    await game.pass(1500);
    expect(isWithinReach(await game.waitFor('useBtn'))).toBe(true);
    const buttons = [...game.all(FeatureButton), ...game.all(MazePropItemView)].filter((button) => button.isSeen);
    expect(buttons.length).toBeGreaterThan(5);
    expect(buttons.filter((button) => !isWithinReach(button))).toEqual([]);
  }
});
