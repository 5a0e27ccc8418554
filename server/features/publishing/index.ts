import './events';
import './releases';
