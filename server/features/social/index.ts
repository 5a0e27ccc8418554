import './artists';
import './chat';
import './friends';
import './mail';
import './rankings';
