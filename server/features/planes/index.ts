import './hangar';
import './flights';
