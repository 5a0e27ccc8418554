import './staff';
import './seats';
import './growth';
import './recruiting';
import './welfare';
