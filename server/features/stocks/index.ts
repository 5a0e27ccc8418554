import './listing';
import './market';
import './value';
