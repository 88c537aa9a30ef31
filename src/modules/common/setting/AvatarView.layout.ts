import { decorationPage } from './decorationPage';

export default decorationPage();
