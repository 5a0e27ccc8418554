import './chat';
import './mail';
import './rankings';
