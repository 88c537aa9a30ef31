// Never run: `tsc` fails as soon as one of the marked slips compiles.

import { AwardItem } from '@/conf/item/AwardItem';
import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { Facade, type Service } from '@/core/mvc';
import type { FeatureTable } from '@/model/meta/feature/FeatureTable';
import type { FightAction } from '@/model/meta/fight/FightAction';
import { GameData } from '@/model/meta/GameData';
import type { Mail } from '@/model/meta/mail/Mail';
import { ItemPathCmd, MailCmd, MailMsgCmd } from '@/modules/common/commands';
import type { Player } from '../world/game/Player';
import { remote } from '../world/game/remote';

export function notifications(service: Service) {
  service.onNotify('MAIL_DELETE_SUCC', ({ data }) => data satisfies number[]);
  // @ts-expect-error: misspelt
  Facade.notify('MAIL_DELETED', [1]);
  // @ts-expect-error: without its data
  service.notify('MAIL_DELETE_SUCC');
  // @ts-expect-error: it has no data
  service.notify('RECONNECTED', 1);
  // @ts-expect-error: other data
  service.onNotify('MAIL_DELETE_SUCC', ({ data }: { data: number }) => data);
}

export function commands(mail: Mail) {
  // @ts-expect-error: without its context
  MailMsgCmd.start();
  // @ts-expect-error: another context
  MailMsgCmd.start(mail.id);
  // @ts-expect-error: it has no context
  MailCmd.start(mail);
  // @ts-expect-error: not what `take` declares
  ItemPathCmd.start(1, 2);
}

export function answers(service: Service, player: Player) {
  // @ts-expect-error: no such code
  service.onRpc(-1, () => {});
  // @ts-expect-error: another payload
  service.onRpc(1714, (id: number) => id);
  // @ts-expect-error: another payload
  player.push(1714, 1);
  // @ts-expect-error: without its payload
  player.push(1714);
  // @ts-expect-error: a refusal with another payload
  player.refuse([1014, 1]);
  // @ts-expect-error: an area that comes with the role, as another record
  remote({ methods: {}, areas: () => ({ questsData: { quests: 1 } }) });
}

export function records(mail: Mail) {
  // @ts-expect-error: no such field
  GameData.globalInfo.setData({ wether: 1 });
  // @ts-expect-error: a field of another type
  GameData.globalInfo.setData({ openTime: 'today' });
  // @ts-expect-error: a method is no field
  GameData.globalInfo.setData({ update() {} });
  // @ts-expect-error: not the record that its override declares
  mail.setData({ id: mail.id });
}

// @ts-expect-error: an award is no price
export const price: ConsumeItem = AwardItem.createBy(1, 1);

export const actions: FightAction[] = [
  // @ts-expect-error: no such field
  { op: 3, warriorID: 1 },
  // @ts-expect-error: a field of another type
  { op: 3, delta: '-5' },
];

export const features: FeatureTable = {
  // @ts-expect-error: anybody may open a feature, with any context
  1: (_, id?: number) => id,
};
