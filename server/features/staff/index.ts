import './staff';
import './welfare';
