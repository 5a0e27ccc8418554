import './mail';
