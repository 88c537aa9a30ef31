import { afterEach, expect, it, vi } from 'vitest';
import { Service } from '@/core/mvc';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { SDKManager } from './SDKManager';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

it('reports the role as text, blank before there is one', () => {
  const sent: any[] = [];
  vi.stubGlobal('sdkRoleInfo', (record: unknown) => sent.push(record));
  Object.assign(GameData.profile, { id: 0 });
  GameData.inited = false;
  SDKManager.selectServer();
  Object.assign(GameData.profile, { id: 7, name: '阿衡', level: 12, vip: 3 });
  SDKManager.levelUp();
  expect(sent.map(({ type, roleId, roleName, roleLevel }) => [type, roleId, roleName, roleLevel])).toEqual([
    ['selectServer', '', '', ''],
    ['levelUp', '7', '阿衡', '12'],
  ]);
});

it('shares only where the phone can, and tells of success alone', () => {
  expect(SDKManager.isShareOpen()).toBe(false);
  let answer = (_done: () => void, _failed: (message: string) => void) => {};
  vi.stubGlobal('getSdk', () => ({ share: (_: string, done: any, failed: any) => answer(done, failed) }));
  expect(SDKManager.isShareOpen()).toBe(true);
  const shared = vi.fn();
  answer = (_, failed) => failed('no');
  SDKManager.share(shared, { title: '', imageUrl: '' });
  expect(shared).not.toHaveBeenCalled();
  answer = (done) => done();
  vi.spyOn(Service, 'isHeard').mockReturnValue(true);
  GameData.reconnect = false;
  SDKManager.share(shared, { title: '', imageUrl: '' });
  clock.advance(100);
  expect(shared).toHaveBeenCalledOnce();
});
