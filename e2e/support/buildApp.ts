import { needWebApp } from '../../scripts/lib/webApp';

export default needWebApp;
