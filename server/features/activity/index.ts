import './offers';
import './running';
