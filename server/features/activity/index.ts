import './funds';
import './offers';
import './running';
