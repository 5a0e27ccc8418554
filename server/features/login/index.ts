import './accounts';
import './clientData';
import './login';
import './orders';
import './serverClock';
