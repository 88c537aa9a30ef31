import { remote } from '../../game/remote';
import { careerRecords, setCareerLevel } from './careers';

export default remote({
  areas: (player) => ({ careerData: { careers: careerRecords(player) } }),

  switches: {
    '職業等級 (職業 級)': (player, value) => {
      const [type, level = 1] = value.split(/\D+/).filter(Boolean).map(Number);
      setCareerLevel(player, type, level);
    },
  },
});
