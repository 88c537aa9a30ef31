import type { TrainRoomRecord } from '@/model/meta/career/TrainRoom';
import { HOUR } from '@/utils/spans';
import { area } from '../../game/area';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import { needRow, row, rowsOf } from '../../sheets';
import { progress } from '../quests/quests';
import { fragmentOf, PROTAGONIST } from '../warrior/heroes';
import { ownWarriors } from '../warrior/warriors';
import { innOf } from './inn';

const OPENED = 30011;
const BEGUN = 30012;
const ENDED = 30013;

const FEATURE = 100216;
const FRAGMENTS = 8;

const trainingOf = area('training', () => ({
  rooms: rowsOf('train').map(({ id }) => ({ templateId: id!, unlock: false, formId: 0, endTime: 0 })),
}));
type Room = ReturnType<typeof trainingOf>['rooms'][number];

const fruitsOf = (formId: number) => {
  const { warriorId = 0 } = needRow('warriorForm', formId);
  return { id: fragmentOf({ id: formId, warriorId }), num: FRAGMENTS };
};
const record = (room: Room): TrainRoomRecord => ({ ...room, award: room.formId ? fruitsOf(room.formId) : null });

function roomOf(player: Player, id: number): Room {
  if (!player.hasFeature(FEATURE)) player.refuse('練功房尚未開啟');
  return trainingOf(player).rooms.find(({ templateId }) => templateId === id) ?? player.refuse('房間不存在');
}

function begin(player: Player, room: Room, formId: number) {
  const { trainTime = 0 } = needRow('train', room.templateId);
  Object.assign(room, { formId, endTime: player.world.clock.now() + trainTime * HOUR });
}

export default remote({
  methods: {
    openRoom: takes([int], (player, id) => {
      const room = roomOf(player, id);
      const { level = 0, consumeList = [] } = needRow('train', id);
      if (room.unlock || innOf(player).inn.level < level) player.refuse('該房間無法解鎖');
      player.bag.take(consumeList);
      room.unlock = true;
      player.push(OPENED, id);
    }),

    addWarrior: takes([int, int], (player, id, formId) => {
      const room = roomOf(player, id);
      const isOwn = ownWarriors(player).some((warrior) => warrior.formId === formId);
      if (!room.unlock || room.formId) player.refuse('當前房間已有夥伴在練功');
      if (!isOwn || !row('warriorForm', formId)?.train) player.refuse('當前選擇的夥伴形態無法練功');
      if (trainingOf(player).rooms.some((other) => other.formId === formId)) player.refuse('當前夥伴已在練功');
      begin(player, room, formId);
      player.push(BEGUN, record(room));
      progress(player, 'train');
    }),

    receiveAward: takes([int], (player, id) => {
      const room = roomOf(player, id);
      if (!room.formId || room.endTime > player.world.clock.now()) player.refuse('練功時間未到');
      const awardList = [fruitsOf(room.formId)];
      Object.assign(room, { formId: 0, endTime: 0 });
      player.bag.give(awardList, true);
      player.push(ENDED, { templateId: id, awardList });
    }),
  },

  areas: (player) => ({ trainData: { rooms: trainingOf(player).rooms.map(record) } }),

  once: {
    training(player) {
      if (!player.practised) return;
      const { rooms } = trainingOf(player);
      const pupils = ownWarriors(player).filter(
        ({ templateId, formId }) => templateId !== PROTAGONIST && row('warriorForm', formId!)?.train,
      );
      for (const room of rooms.slice(0, 3)) room.unlock = true;
      for (const [i, { formId }] of pupils.slice(0, 2).entries()) begin(player, rooms[i], formId!);
      rooms[0].endTime = player.world.clock.now();
    },
  },

  switches: {
    練功全部完成(player) {
      for (const room of trainingOf(player).rooms) {
        if (!room.formId) continue;
        room.endTime = player.world.clock.now();
        player.push(BEGUN, record(room));
      }
    },
  },
});
