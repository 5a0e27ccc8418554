import './companies';
import './joining';
import './posts';
