import './draws';
import './chests';
import './themes';
import './contracts';
import './recycling';
import './resets';
import './search';
import './tours';
