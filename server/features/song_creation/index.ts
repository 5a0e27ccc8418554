import './fights';
import './adaptation';
import './musicBox';
import './slots';
import './synthesis';
