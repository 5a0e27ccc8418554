import './battle';
import './companies';
import './joining';
import './posts';
import './salesWar';
