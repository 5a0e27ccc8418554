import './company';
import './identity';
import './photos';
import './scale';
import './titles';
