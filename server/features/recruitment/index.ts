import './draws';
import './chests';
import './themes';
