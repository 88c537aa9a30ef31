import { afterEach, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { playGame } from '../../../../../world/playGame';
import { GameClubService } from './GameClubService';

const service = () => Facade.getService(GameClubService);
const dot = (feature: number) => GameData.featureData.getFeature(feature).displayTipNum;

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));
afterEach(() => {
  ClientConfig.debug = false;
  vi.restoreAllMocks();
});

it.each([
  ['an app', 'kvt_android', false, [], 0],
  ['an app that is debugged', 'kvt_android', true, [['syncGameClubData', '', '', '']], 0],
  ['a build with a club', 'zk_ly', false, [['syncGameClubData', 's', 'd', 'i'], ['entryGameClub']], 2],
])('asks for the game club and enters it in %s', async (_, loginType, debug, calls, dots) => {
  const game = await playGame('player', GameClubService, QuestsService);
  const succeed = ({ success }: any) => success({ signature: 's', encryptedData: 'd', iv: 'i' });
  vi.stubGlobal('wx', { getGameClubData: succeed, openGameClub: succeed });
  onTestFinished(() => void vi.unstubAllGlobals());
  Object.assign(ClientConfig, { loginType, debug });
  GameData.featureData.openFeatureList();
  service().getGameClubData();
  service().entryGameClub();
  expect(game.calls.map(([, ...call]) => call)).toEqual(calls);
  await game.settle();
  expect(dot(31013)).toBe(dots);
});
