import { button, input, node, popupFrame, well } from '@/component/layout';

export default popupFrame({ title: '改名', mark: '名', width: 600, height: 430 }, [
  well({ var: 'infoBg', x: 40, y: 70, width: 520, height: 170 }),
  node('Sprite', { var: 'freeText', x: 0, y: 0, mouseEnabled: false }),
  input({
    var: 'txtInput',
    x: 120,
    y: 152,
    width: 360,
    height: 60,
    align: 'center',
    fontSize: 28,
    prompt: '輸入新名字',
  }),
  button({ var: 'cancelBtn', kind: 'secondary', label: '取消', x: 60, bottom: 36 }),
  button({ var: 'renameBtn', label: '改名', x: 320, bottom: 36 }),
]);
