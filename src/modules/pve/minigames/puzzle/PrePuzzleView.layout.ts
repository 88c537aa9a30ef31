import { preLoginPage } from '../preLoginPage';

export default preLoginPage('拼圖', 858, []);
