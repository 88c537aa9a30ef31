/*
 * Reports a player's career records, answers whether one of his careers has reached a level, and
 * lets a switch set a level by hand.
 */
import { CareerType } from '@/model/meta/career/CareerData';
import type { Player } from '../../game/Player';
import { remote } from '../../game/remote';
import { careerOf, careerRecords, setCareerLevel } from './careers';

const reaches = (type: number) => (player: Player, level: number) => careerOf(player, type).level >= level;

export default remote({
  areas: (player) => ({ careerData: { careers: careerRecords(player) } }),

  requirements: {
    1501: reaches(CareerType.FISHER),
    1601: reaches(CareerType.HUNTER),
    1801: reaches(CareerType.FARMER),
  },

  switches: {
    '職業等級 (職業 級)': (player, value) => {
      // Anything but digits separates the numbers: "2 級 15" gives type 2 and level 15, "2" alone
      // level 1.
      const [type, level = 1] = value.split(/\D+/).filter(Boolean).map(Number);
      setCareerLevel(player, type, level);
    },
  },
});
