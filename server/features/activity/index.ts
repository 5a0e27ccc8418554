import './everyDay';
import './firstDays';
import './funds';
import './offers';
import './running';
import './wishes';
