import { expect, it } from 'vitest';
import { Facade } from '@/core/mvc';
import { Apparel } from '@/model/meta/artifact/Apparel';
import { GameData } from '@/model/meta/GameData';
import { playGameIn } from '../../../../../world/playGame';
import { ApparelService } from './ApparelService';

it('takes a look off, though the answer leaves out the 0', async () => {
  const { settle } = await playGameIn({ terse: true }, 'player', ApparelService);
  const { apparelData, profile } = GameData;
  const service = Facade.getService(ApparelService);
  const weapon = apparelData.weaponList.find((one) => one.active && one.getTemplate())!;
  service.changeApparel(weapon.getTemplate()!, 1);
  await settle();
  expect(profile.weaponApparel).toBe(weapon.templateId);
  service.takeOff(Apparel.WEAPON);
  await settle();
  expect(profile.weaponApparel).toBe(0);
});
