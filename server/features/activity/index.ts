import './everyDay';
import './funds';
import './offers';
import './running';
import './wishes';
