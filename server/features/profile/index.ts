import './company';
import './identity';
import './phone';
import './photos';
import './scale';
