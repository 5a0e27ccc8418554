import './garage';
