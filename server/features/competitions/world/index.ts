import './auditions';
import './knockOut';
import './seasons';
