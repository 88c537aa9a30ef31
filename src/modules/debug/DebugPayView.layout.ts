import { button, input, popupFrame } from '@/component/layout';

export default popupFrame({ title: '儲值', width: 600, height: 380 }, [
  input({ var: 'cardInput', prompt: '請輸入卡號', x: 60, y: 80, width: 480, height: 60 }),
  input({ var: 'pwdInput', prompt: '請輸入密碼', type: 'password', x: 60, y: 160, width: 480, height: 60 }),
  button({ var: 'cancelBtn', label: '取消', kind: 'secondary', centerX: -126, bottom: 44 }),
  button({ var: 'confirmBtn', label: '確認', centerX: 126, bottom: 44 }),
]);
