import { expect, it } from 'vitest';
import grid from '@/component/grid/CellGrid.layout';
import { addLayouts } from '@/engine';
import { guardsOf } from '@/model/meta/clan/ClanGuards';
import { ClanPos } from '@/model/meta/clan/ClanPos';
import { ClanMemberService } from '@/model/service/common/clan/ClanMemberService';
import { playGame } from '../../../../world/playGame';
import { ownClan } from '../members';
import { ClanGuardBagView } from './ClanGuardBagView';
import layout from './ClanGuardBagView.layout';

it('lets the player save from the moment on that he becomes an elder', async () => {
  const game = await playGame('player', ClanMemberService);
  await game.press('clan', '仙盟職位 (1-4)', `${ClanPos.MEMBER}`);
  addLayouts({ ClanGuardBagView: layout, CellGrid: grid });
  const view = new ClanGuardBagView(guardsOf(ownClan()));
  view.createChildren();
  const { saveBtn, limitLabel } = view;
  expect([saveBtn.visible, limitLabel.visible]).toEqual([false, true]);
  await game.press('clan', '仙盟職位 (1-4)', `${ClanPos.ELDER}`);
  expect([saveBtn.visible, limitLabel.visible]).toEqual([true, false]);
});
