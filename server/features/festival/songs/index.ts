import './challenges';
import './musicBoxes';
import './blessings';
