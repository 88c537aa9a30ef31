import { button, list, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '獎勵預覽', mark: '蠱', height: 640 }, [
  well({ x: 34, y: 62, width: 604, height: 450 }),
  list({
    var: 'awardList',
    x: 48,
    y: 76,
    width: 576,
    height: 422,
    repeatX: 5,
    spaceX: 29,
    spaceY: 20,
    margin: '8,10,8,10',
  }),
  button({ var: 'okBtn', label: '確定', x: 226, y: 532 }),
]);
