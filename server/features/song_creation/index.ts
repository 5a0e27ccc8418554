import './slots';
import './synthesis';
