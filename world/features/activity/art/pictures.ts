import { thingIn } from '../../../art/named';
import { pictures } from '../../../art/pictures';
import { headPainting } from './headPainting';

export default pictures({
  files: {
    'ui/bg/head/foreshow.jpg': () => headPainting('foreshow', 'scroll', '告示'),
    'ui/bg/head/tower_exchange.jpg': () => headPainting('tower_exchange', 'ticket', '塔市'),
    'ui/bg/head/permit.jpg': () => headPainting('permit', 'scroll', '歷練'),
    'ui/bg/head/bank.jpg': () => headPainting('bank', 'coin', '錢莊'),
    'ui/bg/head/seven_days.jpg': () => headPainting('seven_days', 'box', '聚賢'),
    'ui/bg/head/*.jpg': (name) => headPainting(name, thingIn(name)),
  },
});
